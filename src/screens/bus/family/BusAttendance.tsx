/*
 * Shows a month to choose a day from, and below it a card for each ride in the records. The chosen
 * day and the records both belong to the owner: a press goes out through `onDay`, and the page
 * changes when new props come back. The loader and the failure can stand below cards that are
 * already there, while the empty notice waits until there are no records, no loading and no
 * failure.
 */
import { StyleSheet, View } from 'react-native'
import { Facts } from '@/components/blocks/Facts'
import { Retry } from '@/components/blocks/Retry'
import { RowCard } from '@/components/blocks/RowCard'
import type { Options } from '@/components/blocks/useOptions'
import { type DayRecord, MonthGrid } from '@/components/dates/MonthGrid'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { monthTitle, UnixToDate } from '@/shared/dates'
import { Radius, Space } from '@/shared/space'
import type { Time } from '../records'
import { clock } from '../stops'

export interface BusAttendanceRecord {
  route_type?: string
  attendance_date?: Time
  pickup_time?: Time
  drop_time?: Time
}

interface Props {
  day: DayRecord
  records: Options<BusAttendanceRecord>
  onDay(day: DayRecord): void
}

/** When the child got on and off, day by day. */
export function BusAttendance({ day: chosen, records, onDay }: Props) {
  // Compares the whole date and not the number of the day, or the 5th would be marked in each
  // month that is turned to.
  const renderDay = ({ day, dateString }: DayRecord) => {
    const isChosen = dateString === chosen.dateString
    return (
      <View style={[styles.day, isChosen && { backgroundColor: Colors.themeColor }]}>
        <Text kind="label" tone={isChosen ? 'onSchool' : 'plain'}>
          {day}
        </Text>
      </View>
    )
  }
  return (
    <>
      <RowCard style={styles.calendar}>
        <MonthGrid title={monthTitle} renderDay={renderDay} onDay={onDay} />
      </RowCard>
      {records.map((record, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the records have no id
        <Ride key={place} {...record} />
      ))}
      {records.loading && <BottomLoader />}
      {!!records.failure && <Retry reason={records.failure} onPress={() => records.retry?.()} />}
      {records.length === 0 && !records.loading && !records.failure && <EmptyComponent />}
    </>
  )
}

function Ride({ route_type, attendance_date, pickup_time, drop_time }: BusAttendanceRecord) {
  // Any `route_type` but exactly 'Pickup', a missing one included, reads as a drop journey. The
  // times keep their order in both: `pickup_time` is when the child got on, at the stop or at
  // school.
  const [title, from, to] =
    route_type === 'Pickup'
      ? ['Pick up journey', 'Pick up from stop : ', 'Drop at school : ']
      : ['Drop journey', 'Pick up from school : ', 'Drop at stop : ']
  return (
    <RowCard style={styles.ride}>
      <Text kind="name">{`${title} (${UnixToDate(attendance_date, 'dat')})`}</Text>
      <Facts
        layout="end"
        lines={[
          [from, clock(pickup_time)],
          [to, clock(drop_time)],
        ]}
      />
    </RowCard>
  )
}

const styles = StyleSheet.create({
  calendar: { padding: Space.small },
  day: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center', borderRadius: Radius.round },
  ride: { gap: Space.small },
})
