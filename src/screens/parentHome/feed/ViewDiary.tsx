import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Card } from '@/components/blocks/Card'
import { Page } from '@/components/blocks/Page'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { useDownload } from '@/components/files/useDownload'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'

export interface DiaryEntry {
  activity_name?: string
  message?: string
  created_at?: number
  /** The address of the picture that belongs to it. */
  document_name?: string
}

/** One entry of the diary, with its picture. */
export function ViewDiary({ navigation, route }: ParentScreen<'ViewDiary'>) {
  const { activity_name, message, created_at, document_name } = route.params.data
  const download = useDownload('Image downloaded successfully')
  return (
    <Page>
      <HeaderWithCart isBack title="Diary Details" onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <Card gap={Space.small}>
          <View style={styles.row}>
            <Text kind="name" style={styles.name}>
              {activity_name}
            </Text>
            <Text kind="detail">{UnixToDate(created_at)}</Text>
          </View>
          <Text kind="body">Message : {message}</Text>
          {!!document_name && (
            <View style={styles.attachment}>
              <AppImage url={document_name} style={styles.picture} />
              <SubmitButton title="Download" onPr={() => download(document_name)} />
            </View>
          )}
        </Card>
      </ScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  content: { padding: Space.large },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  name: { flex: 1 },
  attachment: { gap: Space.small, marginTop: Space.small },
  picture: { height: h(40), borderRadius: Radius.medium },
})
