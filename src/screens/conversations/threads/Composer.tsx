import { StyleSheet, View } from 'react-native'
import { FilePreviewComponent } from '@/components/files/FilePreviewComponent'
import { alert } from '@/platform/dialogs'
import { failureText, isUnanswered } from '@/services'
import { accessMessage } from '@/shared/rights'
import { Space } from '@/shared/space'
import { ChatTextInput } from '../messages/ChatTextInput'
import { type Draft, useDraft } from '../messages/useDraft'

interface Props {
  /** Said in place of sending a message without a text. */
  whenBlank: string
  deliver(draft: Draft): Promise<void>
  onFocus(): void
}

/** A warning stays until it has been read. */
const tellFailure = (reason: unknown) => (isUnanswered(reason) ? alert : accessMessage)(failureText(reason))

/** The foot of a thread. It keeps what is being written to itself, so that typing draws no message anew. */
export function Composer({ whenBlank, deliver, onFocus }: Props) {
  const draft = useDraft()
  const onSendMessge = () =>
    draft.isBlank
      ? alert(whenBlank)
      : draft.send(deliver, { loader: false, wait: 0, creates: true, fail: tellFailure })
  return (
    <>
      {draft.file && (
        <View style={styles.file}>
          <FilePreviewComponent file={draft.file} onRemove={() => draft.setFile()} />
        </View>
      )}
      <ChatTextInput
        value={draft.text}
        onChangeText={draft.setText}
        setAttatchment={draft.setFile}
        onFocus={onFocus}
        onSend={onSendMessge}
        isSending={draft.isSending}
      />
    </>
  )
}

const styles = StyleSheet.create({ file: { marginHorizontal: Space.medium } })
