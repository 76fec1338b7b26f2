/*
 * A dialog with the details of one album or video: a title with a close button, a few labelled
 * facts, and a table of classes with their sections. It holds no state and has no visible flag, so
 * showing and hiding it is up to its owner, through closeModal. Facts and table scroll together,
 * while the title stays in place.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Facts } from '@/components/blocks/Facts'
import { joinFilled } from '@/components/blocks/isFilled'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { listOf } from '@/shared/replies'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'

/**
 * Every field may be missing. Blank facts show as a dash, and without classData the table is just
 * its head.
 */
export interface Info {
  title?: string
  added_by?: string
  /**
   * Preferred over date when it reads as a number other than zero. The text "1700000000" becomes
   * that number; a missing value, 0 or a text such as "12 May" gives NaN or 0, and date is used
   * instead.
   */
  date_added?: number | string
  date?: number | string
  description?: string
  /**
   * One table row per class, with its section names joined by commas: sections A and B of one
   * class read "A, B".
   */
  classData?: { class_name?: string; section?: { section_name?: string }[] }[]
}

/** Who has added an album or a video, when, and for whom. */
export function InfoModal({ info, closeModal }: { info: Info; closeModal(): void }) {
  return (
    <Dialog>
      <View style={styles.head}>
        <Text kind="heading" align="center" accessibilityRole="header" style={styles.title}>
          {info.title}
        </Text>
        <Press name="Close" hitSlop={12} onPress={closeModal}>
          <Glyph name="close" />
        </Press>
      </View>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
        <Facts
          blank="-"
          lines={[
            ['Added by : ', info.added_by],
            ['Created date : ', UnixToDate(Number(info.date_added) || info.date, 'dat')],
            ['Discription : ', info.description],
          ]}
        />
        <View style={styles.table}>
          <Line isHead cells={[strings.class, 'Sections']} />
          {listOf(info.classData).map(({ class_name, section }, position) => (
            <Line
              // biome-ignore lint/suspicious/noArrayIndexKey: the classes come without ids
              key={position}
              cells={[
                class_name,
                joinFilled(
                  listOf(section).map(each => each.section_name),
                  ', ',
                ),
              ]}
            />
          ))}
        </View>
      </ScrollView>
    </Dialog>
  )
}

/**
 * Takes exactly two cells; further ones would be dropped by the destructuring. The head has a
 * background and no top border, as the table's own frame already draws that edge.
 */
const Line = ({ cells: [first, second], isHead }: { cells: (string | undefined)[]; isHead?: boolean }) => (
  <View style={[styles.line, isHead ? styles.headLine : styles.below]}>
    <Text kind={isHead ? 'label' : 'body'} style={styles.cell}>
      {first}
    </Text>
    <Text kind={isHead ? 'label' : 'body'} style={[styles.cell, styles.beside]}>
      {second}
    </Text>
  </View>
)

/**
 * A constant of this name lets the styles below use the shorthand, so the frame and the inner
 * lines share one colour.
 */
const borderColor = Colors.lineColor
/**
 * The title's left margin makes up for the close button on the right, which would otherwise push
 * the centred text aside. The table hides its overflow so that the head's background follows the
 * rounded corners.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1, marginLeft: Space.huge },
  scroll: { flexGrow: 0 },
  body: { gap: Space.large },
  table: { overflow: 'hidden', borderWidth: 1, borderColor, borderRadius: Radius.small },
  line: { flexDirection: 'row' },
  headLine: { backgroundColor: Colors.backColor },
  below: { borderTopWidth: 1, borderColor },
  cell: { flex: 1, paddingHorizontal: Space.medium, paddingVertical: Space.small },
  beside: { borderLeftWidth: 1, borderColor },
})
