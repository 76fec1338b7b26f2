/*
 * Shows one day of the person's own attendance: its status, its date and the times of coming and
 * going. The status is handed in by the caller, while the times are asked from the service here.
 * Until they arrive a loader takes their place, and after a failure a button to try again.
 */
import { StyleSheet, View } from 'react-native'
import type { DayStatus } from '@/components/attendance/dayMarks'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Retry } from '@/components/blocks/Retry'
import { useRecord } from '@/components/blocks/useRecord'
import { attendanceColors } from '@/components/dates/attendanceLook'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'

/**
 * Present and Holiday have dark text, Absent white. A new DayStatus won't compile until it has a
 * look here.
 */
const looks: Record<DayStatus, { backgroundColor: string; color: string }> = {
  Present: { backgroundColor: attendanceColors.present, color: Colors.blackColor },
  Absent: { backgroundColor: attendanceColors.absent, color: Colors.white },
  Holiday: { backgroundColor: Colors.offColor, color: Colors.blackColor },
}

interface Props {
  /** Any of the day's seconds. */
  day: number
  /**
   * Left out for a day without a known status; the label is then not drawn at all.
   */
  status?: DayStatus
  /** More than the day itself is still on its way. */
  busy?: boolean
}

/** When the person came and went on a day. */
export function DayDetail({ day, status, busy }: Props) {
  // The key ties the answer to the day, so that another day doesn't show these times.
  const times = useRecord<{ in_time?: string; out_time?: string }[]>(
    () => Services.myStaffAttendanceDetail({ date: day }),
    { key: day },
  )
  // The service answers with a list, of which the first entry counts. An empty list leaves first
  // undefined, and both times then read '--'.
  const [first] = times.data ?? []
  return (
    <AppShadowView style={styles.card}>
      {status && (
        <Text kind="label" style={[styles.status, looks[status]]}>
          {status}
        </Text>
      )}
      <Text kind="name" tone="school">
        {UnixToDate(day, 'dat')}
      </Text>
      {busy || times.state === 'loading' ? (
        <BottomLoader />
      ) : times.state === 'failed' ? (
        <Retry reason={times.failure} onPress={times.reload} />
      ) : (
        <View style={styles.times}>
          <Text kind="body">In Time : {first?.in_time || '--'}</Text>
          <Text kind="body">Out Time : {first?.out_time || '--'}</Text>
        </View>
      )}
    </AppShadowView>
  )
}

const styles = StyleSheet.create({
  card: { alignItems: 'flex-start', gap: Space.small, minHeight: h(15), padding: Space.large },
  status: {
    paddingHorizontal: Space.medium,
    paddingVertical: Space.tiny,
    borderRadius: Radius.small,
    overflow: 'hidden',
  },
  times: { gap: Space.tiny },
})
