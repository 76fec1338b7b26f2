/*
 * Shows one day's attendance on a card: the status, the date, and the times of coming and going.
 * The caller gives the day and its status, while the times are asked from the service here. So the
 * status and date can stand there already while a loader holds the place of the times.
 */
import { StyleSheet, View } from 'react-native'
import type { DayStatus } from '@/components/attendance/dayMarks'
import { AppShadowView } from '@/components/base/AppShadowView'
import { useRecord } from '@/components/blocks/useRecord'
import { attendanceColors } from '@/components/dates/attendanceLook'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { inkOf } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'

/**
 * Typed by DayStatus, so a new status does not compile until it has its colours here.
 */
const looks: Record<DayStatus, { backgroundColor: string; color: string }> = {
  Present: { backgroundColor: attendanceColors.present, color: 'black' },
  Absent: { backgroundColor: attendanceColors.absent, color: 'white' },
  Holiday: { backgroundColor: '#D3D3D3', color: 'black' },
}

interface Props {
  /** Any of the day's seconds. */
  day: number
  /**
   * Without a status the coloured label is left out and the date comes first.
   */
  status?: DayStatus
  /** More than the day itself is still on its way. */
  busy?: boolean
}

/** When the person came and went on a day. */
export function DayDetail({ day, status, busy }: Props) {
  // The day is both what is asked for and the key of the record, so the two must stay the same
  // value.
  const times = useRecord<{ in_time?: string; out_time?: string }[]>(
    () => Services.myStaffAttendanceDetail({ date: day }),
    { key: day },
  )
  // Only the first entry is shown. An empty answer leaves it undefined, and both times then read
  // "--", as does a time that is an empty string.
  const [first] = times.data ?? []
  // `busy` is tested first, so the loader also covers a failure until the caller is done.
  return (
    <AppShadowView style={styles.card}>
      {status && <Text style={[styles.status, looks[status]]}>{status}</Text>}
      <Text style={[styles.date, { color: inkOf() }]}>{UnixToDate(day, 'dat')}</Text>
      {busy || times.state === 'loading' ? (
        <BottomLoader />
      ) : times.state === 'failed' ? (
        <Text>{times.failure}</Text>
      ) : (
        <View style={styles.times}>
          <Text style={styles.time}>In Time : {first?.in_time || '--'}</Text>
          <Text style={styles.time}>Out Time : {first?.out_time || '--'}</Text>
        </View>
      )}
    </AppShadowView>
  )
}

const styles = StyleSheet.create({
  card: { alignItems: 'flex-start', gap: h(1), minHeight: h(15), padding: h(2) },
  status: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: h(1),
    overflow: 'hidden',
    fontFamily: Fonts.Medium,
    fontSize: textH(1.6),
  },
  date: { fontFamily: Fonts.Medium, fontSize: textH(2.1) },
  times: { gap: 4 },
  time: { fontSize: textH(1.8) },
})
