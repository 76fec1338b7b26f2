import { useRecord } from '@/components/blocks/useRecord'
import { Services } from '@/services'

type Setting = 'staff_mark_attendance' | 'in_out_status'

/** Whether the school has switched this on. Until it has said so, it hasn't. */
export function useAttendanceSetting(name: Setting) {
  const { data } = useRecord<Partial<Record<Setting, string>>>(() =>
    Services.attendanceStaffSettingShowAdmin(),
  )
  return data?.[name] === 'yes'
}
