/*
 * Shows a week of the staff timetable by handing the service's loader to WeekPage.
 */
import type { StaffScreen } from '@/app/routes'
import { WeekPage } from '@/components/dates/WeekPage'
import { Services } from '@/services'

export const ViewMySchedule = ({ navigation }: StaffScreen<'ViewMySchedule'>) => (
  <WeekPage onBack={navigation.goBack} load={Services.timeTableCalendarDataStaff} />
)
