/*
 * Collects a remark, a file or both for one child and hands them to `onSend`. What is entered
 * lives in this component's own state, and sending neither clears nor closes it: the owner decides
 * when it goes, and only a new mount starts it empty.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SheetHead } from '@/components/base/SheetHead'
import { TextField } from '@/components/blocks/TextField'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { FilePreviewComponent } from '@/components/files/FilePreviewComponent'
import { alert } from '@/platform/dialogs'
import { type PickedDocument, selectSingleDocument } from '@/shared/files'
import { Space } from '@/shared/space'

export interface Verification {
  remark: string
  /**
   * The empty text means no file, so the field is there in either case.
   */
  homework_file: PickedDocument | ''
}

interface Props {
  name?: string
  onSend(verification: Verification): void
  onClose(): void
}

/**
 * Compared with the reason of a rejection, so it must match that text to the letter, or a file
 * that is too large is dropped without a word.
 */
const tooLarge = 'Files should not be larger than 10MB!'

/** A remark and a file for one child. */
export function VerificationForm({ name, onSend, onClose }: Props) {
  const [remark, setRemark] = useState('')
  const [file, setFile] = useState<PickedDocument>()
  // Any other rejection means that the user has turned back.
  const pick = () => selectSingleDocument().then(setFile, reason => reason === tooLarge && alert(tooLarge))
  // One of the two is enough: the remark "Untidy" without a file goes out with `homework_file:
  // ''`.
  const send = () =>
    remark || file
      ? onSend({ remark, homework_file: file ?? '' })
      : alert('Please fill atleast one of them!!')
  return (
    <View style={styles.form}>
      <SheetHead title={name || 'Verify'} onClose={onClose} />
      <TextField
        multiline
        label="Remark"
        placeholder="Enter Remark"
        value={remark}
        onChangeText={setRemark}
      />
      {file ? (
        <FilePreviewComponent file={file} onRemove={() => setFile(undefined)} />
      ) : (
        <QuietButton title="Add Attachment" marginVertical={0} onPr={pick} />
      )}
      <SubmitButton title="Send" marginTop={0} onPr={send} />
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: Space.large } })
