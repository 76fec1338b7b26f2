/*
 * Draws one student as a card whose lines, buttons and gestures depend on the directory's tab. The
 * tab picks an entry of details for PersonRow, while the card itself decides which presses are
 * possible. Handlers are read from the shared ref when a press happens, so the memo can skip rows
 * whose own props are unchanged.
 */
import { memo, type RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { joinFilled } from '@/components/blocks/isFilled'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { StatusButton } from '../StatusButton'
import type { StudentRow } from './student'
import type { Tab } from './useDirectory'

type Act = (student: StudentRow) => void

interface Props {
  student: StudentRow
  tab: Tab
  isMarked: boolean
  /** Only while students are chosen. */
  isTicked?: boolean
  /**
   * Comes from the update right of the open tab, and counts on the List tab alone.
   */
  hasStatusButton: boolean
  /** The same for all rows at all times, so that a tick draws one row anew and not a thousand. */
  on: RefObject<Record<'press' | 'mark' | 'unmark' | 'changeStatus', Act>>
}

/** A student in any of the directory's lists. */
export const StudentLine = memo(({ student, tab, isMarked, isTicked, hasStatusButton, on }: Props) => {
  const { name, avatar, username, email, phone, status, class_name, section_name, left_on } = student
  const place = joinFilled([class_name, section_name])
  // Undefined and false differ here: undefined means that nobody is choosing, false that the
  // student is not ticked yet. A caller must not pass false outside the choosing mode, or an empty
  // box appears and the long press goes away.
  const isChoosing = isTicked !== undefined
  // The three entries are built at each draw, whichever tab is open, so UnixToDate also runs on
  // left_on for a row of the List tab.
  const details = {
    List: { lines: [username, place] },
    ExStudent: {
      lines: [email, place],
      besideName: <Text kind="caption">{UnixToDate(left_on, 'dat')}</Text>,
    },
    History: {
      lines: [username, place, phone],
      end: <StatusButton status={status} />,
    },
  }
  // On the List tab the status button can be pressed and sits in the card's end; in the history it
  // just shows the status. A long press is off while choosing, so the row menu can't open over the
  // ticks.
  return (
    <RowCard
      isMarked={isMarked}
      end={
        tab === 'List' &&
        hasStatusButton && <StatusButton status={status} onPress={() => on.current.changeStatus(student)} />
      }
      onPress={tab === 'History' ? undefined : () => on.current.press(student)}
      onLongPress={tab === 'ExStudent' || isChoosing ? undefined : () => on.current.mark(student)}
      onUnmark={() => on.current.unmark(student)}
    >
      <View style={styles.line}>
        {isChoosing && <TickBox checked={isTicked} />}
        <PersonRow name={name} picture={avatar} style={styles.person} {...details[tab]} />
      </View>
    </RowCard>
  )
})

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  person: { flex: 1 },
})
