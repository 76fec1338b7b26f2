/*
 * Draws a diary entry as captioned lines on a card, with a button for its document if it has one.
 * The entry's values go into `Facts` as pairs of caption and value, some of them wrapped in
 * elements of their own. The card fetches nothing: a press on the document hands its address to
 * the caller's `onDownload`.
 */
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Card } from '@/components/blocks/Card'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { FileButton } from '@/components/buttons/FileButton'
import { AppText } from '@/components/html/AppText'
import { Text } from '@/components/Text'
import { _getFileName } from '@/shared/files'
import { Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'

/** Every value is a text that the service has prepared. */
export interface ShownEntry {
  /**
   * Also decides a caption: for 'Naps' the option is headed as a sleep duration.
   */
  activity_name?: string | null
  /** "1" school, "2" daycare. */
  activity_for?: string | number | null
  activity_option?: string | null
  sleep_time?: string | null
  wakeup_time?: string | null
  created_at?: string | null
  time_of_update?: string | null
  message?: string | null
  /**
   * The number 0 is turned into false, so it gives no line.
   */
  food_percentage?: string | number | null
  document_name?: string | null
}

/** On a narrow phone a long caption wraps, and its colon must not stand alone. */
const unbroken = (caption: string) => caption.replace(' :', '\u00a0:')

/** What an entry says. A field without a value has no line. */
export function EntryCard({ entry, onDownload }: { entry: ShownEntry; onDownload(url: string): void }) {
  const { activity_name, message, food_percentage, document_name } = entry
  // Values shown by an element of their own are tested with `isFilled` first. An element counts as
  // a value even around an empty text, so without the test an entry lacking a publishing time
  // would still get a line with a clock. The elements have keys because they sit in arrays. The
  // file button shows a shortened name but passes on the whole `document_name`.
  return (
    <Card gap={Space.large}>
      <Facts
        lines={[
          ['Activity Name : ', activity_name],
          [activity_name === 'Naps' ? 'Sleep duration : ' : 'Activity option : ', entry.activity_option],
          ['Sleep time : ', entry.sleep_time],
          ['Wakeup time : ', entry.wakeup_time],
          isFilled(entry.created_at) && ['Published at : ', <Moment key="moment" text={entry.created_at} />],
          [unbroken('Time of update : '), entry.time_of_update],
          isFilled(message) && [
            'Message : ',
            <AppText key="message" style={TextKinds.label}>
              {message}
            </AppText>,
          ],
          [unbroken('Food percentage : '), food_percentage !== 0 && food_percentage],
        ]}
      />
      {isFilled(document_name) && (
        <FileButton title={_getFileName(document_name)} onPress={() => onDownload(document_name)} />
      )}
    </Card>
  )
}

/**
 * The clock and its text in one row. The text may shrink, so a long one wraps beside the clock
 * instead of running off the card.
 */
const Moment = ({ text }: { text: string }) => (
  <View style={styles.moment}>
    <Glyph name="clock" size={18} />
    <Text kind="label" style={styles.text}>
      {text}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  moment: { flexDirection: 'row', alignItems: 'center', gap: Space.tiny },
  text: { flexShrink: 1, alignSelf: 'baseline' },
})
