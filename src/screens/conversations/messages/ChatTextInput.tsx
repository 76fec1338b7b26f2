import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { LIMIT_15MB } from '@/components/blocks/AttachmentField'
import { DocumentPickerModal, type PickedFile } from '@/components/files/DocumentPickerModal'
import { TextInput } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { inkFor, TextKinds } from '@/shared/textKinds'

interface Props {
  /** The owner holds the text, so that it can give back one that was not sent. */
  value: string
  onChangeText(text: string): void
  onFocus?: () => void
  setAttatchment?: (file: PickedFile) => void
  onSend(): void
  isSending?: boolean
  /** Leaves out the attachment button. */
  showAtt?: boolean
}

/** The row at the foot of a conversation: a field that grows with its text, the paper clip, and Send. */
export function ChatTextInput({
  value,
  onChangeText,
  onFocus,
  setAttatchment,
  onSend,
  isSending,
  showAtt,
}: Props) {
  const [showModal, setShowModal] = useState(false)
  const _onPicked = (picked: PickedFile | PickedFile[]) => {
    const [file] = [picked].flat()
    setShowModal(false)
    if ((file.size ?? 0) > LIMIT_15MB.bytes) alert(LIMIT_15MB.text)
    else setAttatchment?.(file)
  }
  const ink = inkFor('onSchool')

  return (
    <View style={styles.row}>
      <AppShadowView style={styles.field}>
        <TextInput
          multiline
          accessibilityLabel="Message"
          placeholder="Type here..."
          value={value}
          onChangeText={onChangeText}
          onFocus={() => onFocus?.()}
          style={styles.input}
        />
        {!showAtt && (
          <Press name="Attach a file" style={styles.clip} onPress={() => setShowModal(true)}>
            <AppSvgIcon name="Pin" fill={Colors.grey} />
          </Press>
        )}
      </AppShadowView>
      <Press
        name="Send"
        disabled={isSending}
        style={[styles.send, { backgroundColor: Colors.themeColor }]}
        onPress={() => onSend()}
      >
        {isSending ? (
          <ActivityIndicator color={ink} />
        ) : (
          <AppSvgIcon name="Play" customsize size={30} fill={ink} />
        )}
      </Press>
      {showModal && (
        <DocumentPickerModal
          isChoosFile
          mediaType="any"
          type="any"
          onPicked={_onPicked}
          onClose={() => setShowModal(false)}
        />
      )}
    </View>
  )
}

const side = 52
const middle = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: Space.small,
    paddingHorizontal: Space.medium,
    paddingVertical: Space.small,
  },
  field: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: side, borderRadius: side / 2 },
  input: {
    ...TextKinds.body,
    flex: 1,
    minWidth: 0,
    maxHeight: h(20),
    paddingHorizontal: Space.large,
    paddingTop: Space.medium,
    paddingBottom: Space.medium,
  },
  clip: { ...middle, alignSelf: 'flex-end', width: side, height: side },
  send: { ...middle, width: side, height: side, borderRadius: Radius.round },
})
