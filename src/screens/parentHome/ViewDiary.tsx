/*
 * Shows a single diary entry with its activity, message, time and, where there is one, its picture
 * with a download button. The entry arrives complete in the route's params, so the screen loads no
 * record of its own.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Page } from '@/components/blocks/Page'
import { useDownload } from '@/components/blocks/useDownload'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'

/**
 * Whoever navigates to ViewDiary passes this shape as params.data. Every field is optional, so the
 * screen has to cope with gaps.
 */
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
  // The text is handed over once here; the function that comes back takes the picture's address
  // when the button is pressed.
  const download = useDownload('Image downloaded successfully')
  // The double negation turns an empty or missing document_name into false. Without it an empty
  // string would itself be a child of the card, and React Native allows text only inside a Text.
  return (
    <Page>
      <HeaderWithCart isBack title="Diary Details" onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <AppShadowView style={styles.card}>
          <Text style={styles.activity}>{activity_name}</Text>
          <View style={styles.row}>
            <Text style={styles.message}>Message : {message}</Text>
            <Text style={styles.time}>{UnixToDate(created_at)}</Text>
          </View>
          {!!document_name && (
            <View style={styles.attachment}>
              <AppImage url={document_name} style={styles.picture} />
              <SubmitButton title="Download" width="100%" onPr={() => download(document_name)} />
            </View>
          )}
        </AppShadowView>
      </ScrollView>
    </Page>
  )
}

/**
 * Message and time differ in font size but share a lineHeight, which keeps their first lines
 * level. The message takes the width that the time leaves. The button's 100% refers to the
 * attachment, so it spans 70% of the card's inner width, like the picture above it.
 */
const styles = StyleSheet.create({
  content: { padding: h(2) },
  card: { gap: h(1), padding: h(2) },
  activity: { color: Colors.TextColorFirst, fontFamily: Fonts.Medium, fontSize: textH(2) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: h(1.5) },
  message: { flex: 1, fontSize: textH(1.9), lineHeight: textH(2.7) },
  time: { color: Colors.TextColorFirst, fontSize: textH(1.6), lineHeight: textH(2.7) },
  attachment: { alignSelf: 'center', width: '70%', marginTop: h(1) },
  picture: { height: h(40), borderRadius: h(1.5) },
})
