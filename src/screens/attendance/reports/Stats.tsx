/*
 * Fetches one record that holds two shares, students and staff, and draws a chart for each. The
 * stored-record hook supplies the data together with a loading or failed state, while the charts
 * depend on the data alone. chartOf turns a share into the pie's numbers and the legend's entries,
 * which must stay in the same order.
 */
import { ScrollView, StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AttendanceChart } from '@/components/attendance/AttendanceChart'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useStored } from '@/components/blocks/useRecord'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Services } from '@/services'
import { Colors, pSBC } from '@/shared/colors'
import { Space } from '@/shared/space'

/**
 * A count may come as a number, as text or not at all, so it has to be converted before it is
 * added up.
 */
type Share = Partial<Record<'present' | 'absent', number | string | null>> | null
type Figures = Partial<Record<'studentAttendance' | 'staffAttendance', Share>>

/** How many students and how many of the staff are there. */
export function Stats({ navigation }: StaffScreen<'Stats'>) {
  const { data, state, failure, reload } = useStored<Figures>(Services.getStudentOverallAttendanceStatsAdmin)
  return (
    <Page>
      <SimpleHeader isBack title="Stats" onBack={navigation.goBack} />
      {state === 'loading' && <BottomLoader />}
      {state === 'failed' && <Retry reason={failure} onPress={reload} />}
      {data && (
        <ScrollView contentContainerStyle={styles.charts}>
          <AttendanceChart title="Student Attendance" {...chartOf(data.studentAttendance)} />
          <AttendanceChart title="Staff Attendance" {...chartOf(data.staffAttendance)} />
        </ScrollView>
      )}
    </Page>
  )
}

function chartOf(share?: Share) {
  // '30' becomes 30, and a missing, null or unreadable count becomes 0. Without the conversion
  // '30' + '10' would join to '3010'. The legend below keeps the count as it came and shows '-'
  // only where there is none, so a real 0 still reads as 0.
  const [present, absent] = [share?.present, share?.absent].map(count => Number(count) || 0)
  // Uses the plain theme colour when pSBC gives no result.
  const lighter = (by: number) => pSBC(by, Colors.themeColor) ?? Colors.themeColor
  return {
    // The service counts no holidays; their colour fills a pie that would be empty.
    days: [present, absent, present + absent === 0 ? 1 : 0],
    chartData: [
      { title: 'Present', color: Colors.themeColor, Amount: share?.present ?? '-' },
      { title: 'Absent', color: lighter(0.35), Amount: share?.absent ?? '-' },
      { title: 'Holidays', color: lighter(0.75), Amount: 0 },
    ],
  }
}

const styles = StyleSheet.create({ charts: { gap: Space.large, padding: Space.large } })
