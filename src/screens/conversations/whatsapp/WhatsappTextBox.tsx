/*
 * Collects a text or a picked file and passes it to the owner through onPress. Both go through
 * send, which asks first while "Note" is chosen. The text lives with the owner; the chosen tab and
 * the open row of choices are state here. Picking is left to useAttachments, whose preview drives
 * the modal for pictures. The time left governs only the text: without it the field gives way to a
 * faded template row, while files can still be attached.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { SelectedImageModal } from '@/components/files/SelectedImageModal'
import { IconPress } from '@/components/headers/IconPress'
import { Text, TextInput } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { inkFor, TextKinds } from '@/shared/textKinds'
import { inactive } from './parts'
import { type Attachment, useAttachments } from './useAttachments'

/**
 * The "as const" keeps each kind a literal that pick accepts; a plain string would not compile.
 * The kind is also the React key, so it has to be unique.
 */
const choices = [
  { kind: 'document', label: 'Document', icon: 'template' },
  { kind: 'image', label: 'Image', icon: 'Gallery' },
  { kind: 'audio', label: 'Audio', icon: 'Headset' },
] as const

interface Props {
  /** Free text may still be sent. Files may always be. */
  timeLeft: boolean
  /** The owner holds the text, so that it can give back one that was not sent. */
  value: string
  /**
   * The field is controlled: the owner has to hand each change back as the value.
   */
  onChangeText(text: string): void
  onFocus(): void
  /** Gets the text, or no text and a file. */
  onPress(text?: string, file?: Attachment): void
}

/** The foot of a WhatsApp conversation. Templates have no work yet, and a note is sent like a reply. */
export function WhatsappTextBox({ timeLeft, value, onChangeText, onFocus, onPress }: Props) {
  // This only decides whether send asks first. The owner isn't told which tab was chosen.
  const [isNote, setIsNote] = useState(false)
  // Picking a file doesn't close the row; the pin opens and closes it. A second file can thus be
  // picked without pressing the pin again.
  const [showsChoices, setShowsChoices] = useState(false)
  // The rest parameter passes a text or a file on unchanged. In a note nothing reaches the owner
  // before "Send" is pressed in the dialog. "Cancel" has no handler: a text stays in its field
  // because the owner never heard of it, while a picked file is dropped.
  const send: Props['onPress'] = (...message) =>
    isNote
      ? alert('Note', 'The contact gets it on WhatsApp, like a reply.', [
          { text: 'Cancel' },
          { text: 'Send', onPress: () => onPress(...message) },
        ])
      : onPress(...message)
  // The owner tells a file from a text by the second argument, so the first is left undefined. For
  // a document or a sound, the tab that was chosen when the picking began decides whether to ask.
  const { pick, preview } = useAttachments(file => send(undefined, file))
  // The send button stays in place and checks when it is pressed: without time left, or with a
  // blank text, nothing happens. The trim serves the check alone, so " Yes, it is. " is passed on
  // with its blanks.
  return (
    <>
      <SelectedImageModal {...preview} />
      {showsChoices && (
        <View style={styles.choices}>
          {choices.map(({ kind, label, icon }) => (
            <Press key={kind} style={styles.choice} onPress={() => pick(kind)}>
              <AppSvgIcon name={icon} fill={inkOf()} />
              <Text kind="label">{label}</Text>
            </Press>
          ))}
        </View>
      )}
      <AppShadowView style={styles.card}>
        {timeLeft ? (
          <TextInput
            multiline
            accessibilityLabel="Message"
            placeholder="Type Your Message..."
            value={value}
            onChangeText={onChangeText}
            onFocus={onFocus}
            style={styles.input}
          />
        ) : (
          <View style={[styles.line, styles.template, inactive]}>
            <AppSvgIcon name="template" />
            <Text kind="body">Select Template</Text>
          </View>
        )}
        <View style={styles.line}>
          <View accessibilityRole="tablist" style={styles.tabs}>
            {['Reply', 'Note'].map(tab => {
              // While isNote is false, "Reply" compares false with false and is chosen, and "Note"
              // compares false with true and is not.
              const isChosen = isNote === (tab === 'Note')
              return (
                <Press
                  key={tab}
                  accessibilityRole="tab"
                  aria-selected={isChosen}
                  style={[styles.tab, isChosen && { borderColor: inkOf() }]}
                  onPress={() => setIsNote(!isNote)}
                >
                  <Text kind="label" tone={isChosen ? 'school' : 'quiet'}>
                    {tab}
                  </Text>
                </Press>
              )
            })}
          </View>
          <IconPress name="Attach a file" style={styles.clip} onPress={() => setShowsChoices(!showsChoices)}>
            <AppSvgIcon name="Pin" fill={inkOf()} />
          </IconPress>
          <Press
            style={[styles.line, styles.send, { backgroundColor: Colors.themeColor }, !timeLeft && inactive]}
            onPress={() => timeLeft && value.trim() && send(value)}
          >
            <AppSvgIcon name="sendIconWhatsapp" customsize size={20} fill={inkFor('onSchool')} />
            <Text kind="label" tone="onSchool">
              Send
            </Text>
          </Press>
        </View>
      </AppShadowView>
    </>
  )
}

/**
 * An unchosen tab has a transparent border of the same width, so choosing it moves nothing, and
 * the padding of 3 at the top balances that border. The input grows with its lines from 44 to 150.
 */
const styles = StyleSheet.create({
  choices: { flexDirection: 'row', justifyContent: 'space-evenly', backgroundColor: Colors.backColor },
  choice: { alignItems: 'center', gap: Space.tiny, padding: Space.medium },
  card: { gap: Space.small, margin: Space.small, padding: Space.medium },
  input: { ...TextKinds.body, minHeight: 44, maxHeight: 150, paddingVertical: Space.medium },
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  template: {
    padding: Space.medium,
    borderRadius: Radius.small,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  tabs: { flex: 1, flexDirection: 'row', gap: Space.medium },
  tab: {
    minHeight: 44,
    justifyContent: 'center',
    paddingTop: 3,
    borderBottomWidth: 3,
    borderColor: 'transparent',
  },
  clip: { transform: [{ rotate: '-40deg' }] },
  send: { minHeight: 44, paddingHorizontal: Space.large, borderRadius: Radius.round },
})
