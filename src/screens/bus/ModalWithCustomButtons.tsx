import { StyleSheet, View } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Guard } from '@/components/dialogs/Guard'
import { Text } from '@/components/Text'
import { w } from '@/shared/frame'
import { Space } from '@/shared/space'

interface Props {
  title?: string
  Description?: string
  button1name: string
  button2name: string
  closeMoadal(): void
  /** Without an action of its own, the first button is the way out, and quiet. */
  onButton1Press?: () => void
  onButton2Press(): void
}

/** A question with two answers, for as long as its owner draws it. */
export const ModalWithCustomButtons = ({ title, Description, closeMoadal, ...buttons }: Props) => (
  <Dialog style={styles.card} onClose={closeMoadal}>
    <View style={styles.texts}>
      {!!title && (
        <Text kind="heading" align="center">
          {title}
        </Text>
      )}
      {!!Description && (
        <Text kind="detail" align="center">
          {Description}
        </Text>
      )}
    </View>
    <View style={styles.buttons}>
      {buttons.onButton1Press ? (
        <SubmitButton flex={1} title={buttons.button1name} onPr={buttons.onButton1Press} />
      ) : (
        <QuietButton flex={1} title={buttons.button1name} onPr={closeMoadal} />
      )}
      <SubmitButton flex={1} title={buttons.button2name} onPr={buttons.onButton2Press} />
    </View>
    <Press name="Close" style={styles.close} onPress={closeMoadal}>
      <Glyph name="close" />
    </Press>
    {/* The second tap on what opened the question would answer it unread. */}
    <Guard />
  </Dialog>
)

const styles = StyleSheet.create({
  card: { width: w(85) },
  texts: { gap: Space.small, marginTop: Space.small, marginHorizontal: Space.huge },
  buttons: { flexDirection: 'row', gap: Space.medium },
  close: { position: 'absolute', top: 0, right: 0, padding: Space.medium },
})
