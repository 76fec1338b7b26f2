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
          <Text kind="name" tone="quiet">
            {activity_name}
          </Text>
          <View style={styles.row}>
            <Text kind="body" style={styles.message}>
              Message : {message}
            </Text>
            <Text kind="detail">{UnixToDate(created_at)}</Text>
          </View>
          {!!document_name && (
            <View style={styles.attachment}>
              <AppImage url={document_name} style={styles.picture} />
              <SubmitButton title="Download" width="100%" onPr={() => download(document_name)} />
            </View>
          )}
        </Card>
      </ScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  content: { padding: Space.large },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Space.medium },
  message: { flex: 1 },
  attachment: { alignSelf: 'center', width: '70%', marginTop: Space.small },
  picture: { height: h(40), borderRadius: Radius.medium },
})
