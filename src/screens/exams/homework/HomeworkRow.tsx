/*
 * Sorts a homework into one of four groups by its status and draws its row accordingly. The group
 * decides the badge, whether the row can be pressed, and how name and subject are formatted.
 * `groupOf` is exported so that a list can place rows under headings by the same rule that the row
 * itself uses.
 */
import { StyleSheet, View } from 'react-native'
import { RowCard } from '@/components/blocks/RowCard'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import type { RowMarks } from '@/components/blocks/useRowMenu'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'

export interface HomeworkRecord {
  id: Id
  name?: string
  subject?: string
  schedule_date?: number | null
  end_date?: number | null
  status?: string
}

/**
 * Maps each group to the look of its badge. Its keys also type the values of the map below, so a
 * group without a look does not compile.
 */
const looks = { Active: 'good', Upcoming: 'waiting', Completed: 'neutral', Expired: 'bad' } as const
/**
 * The key type is `unknown`, so a missing status can be looked up as well.
 */
const groups = new Map<unknown, keyof typeof looks>([
  ['Published', 'Active'],
  ['Scheduled', 'Upcoming'],
  ['Expired', 'Expired'],
])

/**
 * Any status not in the map, a missing one included, counts as Completed: 'Published' gives
 * Active, while undefined gives Completed.
 */
export const groupOf = ({ status }: HomeworkRecord) => groups.get(status) ?? 'Completed'

interface Props extends RowMarks {
  homework: HomeworkRecord
  onPress(): void
}

/** One that has not begun has nothing to open yet. */
export function HomeworkRow({ homework, onPress, ...marks }: Props) {
  const { name, subject } = homework
  const group = groupOf(homework)
  // An upcoming homework gets neither a press handler nor a badge; the other three groups get
  // both.
  const hasBegun = group !== 'Upcoming'
  return (
    <RowCard {...marks} onPress={hasBegun ? onPress : undefined}>
      <View style={styles.first}>
        <Text kind="name" style={styles.name}>
          {group === 'Active' ? nameFormater(name) : name}
        </Text>
        {hasBegun && <StatusBadge text={group} status={looks[group]} />}
      </View>
      <Text kind="detail">{group === 'Completed' ? subject : nameFormater(subject)}</Text>
      <Text kind="detail">{`Start Date : ${UnixToDate(homework.schedule_date, 'dat')}`}</Text>
      <Text kind="detail">{`End Date : ${UnixToDate(homework.end_date, 'dat')}`}</Text>
    </RowCard>
  )
}

const styles = StyleSheet.create({
  first: { flexDirection: 'row', gap: Space.small },
  name: { flex: 1 },
})
