import type { StaffScreen } from '@/app/routes'
import { Services } from '@/services'
import { WeekPage } from './WeekPage'

export const ViewMySchedule = ({ navigation }: StaffScreen<'ViewMySchedule'>) => (
  <WeekPage onBack={navigation.goBack} load={Services.timeTableCalendarDataStaff} />
)
