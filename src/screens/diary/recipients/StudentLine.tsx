/*
 * Draws one student's line in a recipient tree, in one of two forms. StudentChoice is for
 * choosing: it holds no state, shows the tick it is given and reports a press upwards, and the new
 * set of chosen ids comes back as `isChosen`. StudentSeen is for reading: it takes no press and
 * shows the status text on a coloured tag. The first takes the name from `student_name`, the
 * second from `name`.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { PersonRow } from '@/components/blocks/PersonRow'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import type { ListedStudent } from './branches'
import type { Ticks } from './useTree'

interface ChoiceProps {
  student: ListedStudent
  isChosen: boolean
  /**
   * Gets the id and the opposite of `isChosen`; a student without an id is not reported. It must
   * stay the same function between draws, or `memo` would draw every line again.
   */
  onTick: Ticks['selectSpecificStudent']
}

/** A student to tick; the whole line takes the press. */
export const StudentChoice = memo(
  ({ student: { id, student_name, avatar }, isChosen, onTick }: ChoiceProps) => (
    <Press
      name={student_name ?? undefined}
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      style={styles.line}
      onPress={() => id != null && onTick(id, !isChosen)}
    >
      <PersonRow
        size="small"
        name={student_name}
        picture={avatar}
        lines={[id]}
        end={<TickBox checked={isChosen} />}
      />
    </Press>
  ),
)

/** A student who has got the entry, and whether the family has opened it. */
export const StudentSeen = ({ student, isSeen }: { student: ListedStudent; isSeen: boolean }) => (
  <PersonRow
    size="small"
    name={student.name}
    picture={student.avatar}
    lines={[student.id]}
    style={styles.line}
    end={
      <View style={[styles.tag, { backgroundColor: isSeen ? Colors.seenColor : Colors.unseenColor }]}>
        <Text kind="label" tone="white">
          {student.view_status}
        </Text>
      </View>
    }
  />
)

const styles = StyleSheet.create({
  line: {
    paddingVertical: Space.small,
    paddingLeft: 2 * Space.large,
    paddingRight: Space.large,
    borderTopWidth: 1,
    borderTopColor: Colors.lineColor,
  },
  tag: {
    minHeight: 24,
    paddingHorizontal: Space.medium,
    paddingVertical: Space.tiny,
    borderRadius: Radius.round,
  },
})
