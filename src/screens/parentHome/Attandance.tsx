/*
 * Turns the service's count of a child's days into chart entries and draws them as a pie with a
 * legend. `attendanceOf` makes the entries, and the card `Attandance` gets them through
 * `studentData`. The chosen period belongs to the caller: the menu reports a choice through
 * `onFilter`, and new entries must come back as props. An empty list means that there is no data,
 * and the card then shows a line of text.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { Legend, type LegendRow } from '@/components/home/Legend'
import { Pie } from '@/components/home/Pie'
import { DropDown, type DropDownHandle } from '@/components/menus/DropDown'
import { Text } from '@/components/Text'
import { Colors, pSBC } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { strings } from '@/shared/strings'
import type { ParentDashboardRecord } from './dashboardRecord'

export type Period = 'Month' | 'Year'
/**
 * `as const` keeps the labels as literal types, so the ids match `Period` and a picked one can go
 * to `onFilter` without a cast.
 */
const periods = (['Month', 'Year'] as const).map(label => ({ id: label, label }))

export interface AttendanceEntry extends LegendRow {
  value: number
  color: string
}

/**
 * Accepts numbers and text and drops any fraction: `'18'` gives 18 and `12.5` gives 12. A missing
 * value is read as the text `undefined`, parses to NaN and becomes 0, so the pie never gets a NaN.
 */
const whole = (days?: number | string) => Number.parseInt(String(days), 10) || 0

/** The child's days of a period; none where the service has told nothing about it. */
export function attendanceOf(days?: ParentDashboardRecord['studentAttendance']['month']): AttendanceEntry[] {
  // Only a missing record gives the empty list. One whose counts are all 0 still gives its entries
  // and is drawn as a chart.
  if (!days) return []
  // Falls back to the plain theme colour where `pSBC` gives nothing, since an entry must have a
  // colour.
  const lighter = (share: number) => pSBC(share, Colors.themeColor) ?? Colors.themeColor
  // For `{ presentDays: '18', absentDays: 2 }` the values are 18, 2 and 0. The rising shares, 0.15
  // and 0.35, set the slices apart within one colour.
  return [
    { label: strings.present, value: whole(days.presentDays), color: Colors.themeColor },
    { label: strings.absent, value: whole(days.absentDays), color: lighter(0.15) },
    { label: strings.holidays, value: whole(days.holidays), color: lighter(0.35) },
  ]
}

interface Props {
  studentData: AttendanceEntry[]
  period: Period
  onFilter(period: Period): void
  /** Opens the calendar of all days. */
  Go(): void
}

/** How often the child was there. */
export function Attandance({ studentData, period, onFilter, Go }: Props) {
  // The menu is opened through this handle, not through a prop. It stays null while the period
  // button isn't drawn, hence the `?.` at the call.
  const menu = useRef<DropDownHandle>(null)
  // Decides between the chart and the text, and also hides the period button when the month has no
  // entries.
  const isEmpty = studentData.length === 0
  return (
    <AppShadowView style={styles.card}>
      <View style={styles.head}>
        <Press hitSlop={10} onPress={Go}>
          <Text style={styles.title}>{strings.attendacne}</Text>
        </Press>
        {/* Who has chosen a period without days needs the way back. */}
        {(!isEmpty || period !== 'Month') && (
          <Press name={`Period: ${period}`} style={styles.period} onPress={() => menu.current?.showMenu()}>
            <Text style={styles.periodText}>{period}</Text>
            <DropDown ref={menu} data={periods} year={period} _onItemPress={({ id }) => onFilter(id)} />
          </Press>
        )}
      </View>
      {isEmpty ? (
        <Text style={styles.nothing}>No attendance data available</Text>
      ) : (
        <View style={styles.row}>
          <Pie slices={studentData} size={textH(13)} />
          <View style={styles.legend}>
            <Legend rows={studentData} />
          </View>
        </View>
      )}
    </AppShadowView>
  )
}

const styles = StyleSheet.create({
  card: { gap: h(2), marginHorizontal: h(2), padding: h(2), borderRadius: 20 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 36 },
  title: { fontFamily: Fonts.Bold, fontSize: textH(2.2) },
  period: {
    minWidth: '30%',
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: '#DFDFDF',
    borderRadius: 10,
  },
  periodText: { fontSize: textH(1.7) },
  nothing: { paddingVertical: h(3), color: Colors.TextColorFirst, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: h(3) },
  legend: { flex: 1 },
})
