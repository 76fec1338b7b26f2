/*
 * Shows the week of one routine, flattening the service's entries into the list of periods that
 * WeekPage takes.
 */
import type { StaffScreen } from '@/app/routes'
import { rowsOf } from '@/components/blocks/pages'
import { WeekPage } from '@/components/dates/WeekPage'
import type { TimetablePeriod } from '@/components/dates/week'
import { Services } from '@/services'

interface Entry {
  time_data?: TimetablePeriod[] | null
}

export const ViewTimeTable = ({ navigation, route }: StaffScreen<'ViewTimeTable'>) => (
  <WeekPage
    onBack={navigation.goBack}
    load={async days => {
      const reply = await Services.timeTableCalendarDataAdmin<Entry[]>({ id: route.params.id, ...days })
      // Entries with 3 periods, null and 2 periods give one list of 5.
      return { ...reply, data: rowsOf(reply).flatMap(({ time_data }) => time_data ?? []) }
    }}
  />
)
