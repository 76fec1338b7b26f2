/*
 * Lists one group's birthdays page by page, with a filter by two days. `useAccess` turns the
 * group's right into the access that the list asks for, and `useFilter` holds the chosen days. The
 * sheet edits the filter's draft, while the list takes the filter as a whole. The component
 * expects a single group for its lifetime: `BirthdayReminder` gives it a key for that.
 */
import { StyleSheet, View } from 'react-native'
import { DateField } from '@/components/blocks/DateField'
import { FilterButton } from '@/components/blocks/FilterButton'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useFilter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { formatDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Group } from './groups'

/**
 * Each field may be missing, so the row supplies its own fallbacks.
 */
interface BirthdayRecord {
  image?: string
  name?: string
  class_name?: string
  section_name?: string
  /**
   * Seconds since the start of 1970, as a number or as text.
   */
  birthday?: number | string
}

/** `date` is the day that was picked last. */
const anyDay: Record<'start_date' | 'end_date' | 'date', number | ''> = {
  start_date: '',
  end_date: '',
  date: '',
}

/** Other times of the service leave out 1970, in which somebody's father may be born. */
function birthdateOf({ birthday }: BirthdayRecord) {
  // A missing birthday gives NaN and an empty one 0; both are falsy and end as '--'. A date before
  // 1970 is negative, so it passes: -86400 is the last day of 1969 in UTC.
  const born = new Date(Number(birthday) * 1000)
  return born.getTime() ? formatDate(born) : '--'
}

/** The birthdays of one group, between two days where the user has chosen them. */
export function Birthdays({ group }: { group: Group }) {
  // Father and mother carry the same right as the students, so all three tabs open or stay shut
  // together.
  const access = useAccess(group.right)
  const filter = useFilter(anyDay)
  // Two children bring the same father, so an id tells no rows apart.
  const people = usePagedList<BirthdayRecord>(Services[group.list], { filter, access, id: null })
  // A section appears only beside a class: without a class name the whole line is `false`. In the
  // sheet, `startOfDay` and `endOfDay` widen the picked days to whole ones, and each pick also
  // goes into `date`.
  return (
    <>
      <PagedList
        list={people}
        joined
        header={
          <View style={styles.filter}>
            <FilterButton {...filter.button} />
          </View>
        }
        renderRow={person => (
          <RowCard>
            <PersonRow
              name={`${person.name ?? ''}`.trim()}
              picture={person.image}
              lines={[isFilled(person.class_name) && joinFilled([person.class_name, person.section_name])]}
            >
              <Text kind="detail">
                Birthdate :{' '}
                <Text kind="label" tone="school">
                  {birthdateOf(person)}
                </Text>
              </Text>
            </PersonRow>
          </RowCard>
        )}
      />
      <FilterSheet filter={filter}>
        <DateField
          label={strings.start_date}
          placeholder={strings.start_date}
          startOfDay
          value={filter.draft.start_date}
          onChange={date => filter.set({ start_date: date, date })}
        />
        <DateField
          label={strings.end_date}
          placeholder={strings.end_date}
          endOfDay
          value={filter.draft.end_date}
          onChange={date => filter.set({ end_date: date, date })}
        />
      </FilterSheet>
    </>
  )
}

const styles = StyleSheet.create({ filter: { marginBottom: Space.small } })
