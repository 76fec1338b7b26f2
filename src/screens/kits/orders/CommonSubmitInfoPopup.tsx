import { StyleSheet } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { SheetHead } from '@/components/base/SheetHead'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TextInput } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'

interface Props {
  visible: boolean
  title: string
  placeholder: string
  value: string
  onChangetext(text: string): void
  closePopup(): void
  onSubmit(): unknown
}

/** Asks for a few lines of text, which its caller keeps and checks. */
export function CommonSubmitInfoPopup(props: Props) {
  const { visible, title, placeholder, value, onChangetext, closePopup, onSubmit } = props
  if (!visible) return null
  return (
    <Dialog onClose={closePopup} style={styles.dialog}>
      <SheetHead title={title} onClose={closePopup} />
      <TextInput
        multiline
        accessibilityLabel={title}
        {...{ placeholder, value }}
        onChangeText={onChangetext}
        style={styles.input}
      />
      <SubmitButton title="Submit" onPr={onSubmit} />
    </Dialog>
  )
}

const styles = StyleSheet.create({
  dialog: { width: w(95), gap: Space.small },
  input: {
    ...TextKinds.body,
    height: h(16),
    padding: Space.medium,
    borderWidth: 1,
    borderColor: Colors.borderLineColor,
    borderRadius: Radius.medium,
    textAlignVertical: 'top',
  },
})
