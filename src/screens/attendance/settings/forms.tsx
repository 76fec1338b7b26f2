/*
 * Binds the two settings forms to their routes: without an id they add a setting, with the route's
 * id they change one.
 */
import type { StaffScreen } from '@/app/routes'
import { HolidayForm } from './HolidayForm'
import { HourRuleForm } from './HourRuleForm'

export const AddHoliday = ({ navigation }: StaffScreen<'AddHoliday'>) => (
  <HolidayForm goBack={navigation.goBack} />
)

export const Hoursetting = ({ navigation }: StaffScreen<'Hoursetting'>) => (
  <HourRuleForm goBack={navigation.goBack} />
)

export function EditAttendanceSettings({ navigation, route }: StaffScreen<'EditAttendanceSettings'>) {
  // The id alone doesn't tell a holiday from a rule, so the flag must match the item.
  const Form = route.params.tab ? HolidayForm : HourRuleForm
  return <Form id={route.params.item.id} goBack={navigation.goBack} />
}
