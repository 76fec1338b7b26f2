import type { ParentScreen } from '@/app/routes'
import { WeekPage } from '@/components/dates/WeekPage'
import { createWeekdays } from '@/components/dates/week'
import { Services } from '@/services'

/** The periods of the child's class. The service knows the class by the account. */
export const TimeTable = ({ navigation }: ParentScreen<'TimeTable'>) => (
  <WeekPage firstDays={createWeekdays} load={Services.timeTableDataAdminMobile} onBack={navigation.goBack} />
)
