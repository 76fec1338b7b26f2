import { strings } from '@/shared/strings'
import type { UserRecord } from '@/store/records'

/** What an account is to the school. */
export function roleOf({ userType, designation_name }: UserRecord) {
  if (userType === 'lv_staff') return designation_name || strings.staff
  return userType === 'lv_parent' || userType === 'lv_student' ? strings.student : strings.admin
}
