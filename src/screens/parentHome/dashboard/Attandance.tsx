/*
 * Shows a child's attendance for a month or a year as a pie with a legend. attendanceOf turns the
 * service's record into three coloured entries, and these serve both the pie and the legend. The
 * component holds neither the data nor the period: a choice in the menu goes out through onFilter,
 * and the caller has to pass back the new period and its entries.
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
import { textH } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { ParentDashboardRecord } from './dashboardRecord'

export type Period = 'Month' | 'Year'
/**
 * The const assertion keeps each id typed as 'Month' or 'Year' instead of string, so the picked id
 * can go to onFilter without a cast.
 */
const periods = (['Month', 'Year'] as const).map(label => ({ id: label, label }))

export interface AttendanceEntry extends LegendRow {
  value: number
  color: string
}

/**
 * Takes numbers and text alike and drops fractions: '22.5' gives 22. A missing value becomes the
 * text 'undefined', parses to NaN and ends as 0.
 */
const whole = (days?: number | string) => Number.parseInt(String(days), 10) || 0

/** The child's days of a period; none where the service has told nothing about it. */
export function attendanceOf(days?: ParentDashboardRecord['studentAttendance']['month']): AttendanceEntry[] {
  // Only a missing record gives an empty list. A record whose counts are all zero still gives
  // three entries, so the card draws the chart and not its message.
  if (!days) return []
  // Falls back to the plain theme colour when pSBC yields nothing, since every entry must have a
  // colour.
  const lighter = (share: number) => pSBC(share, Colors.themeColor, undefined, true) ?? Colors.themeColor
  return [
    { label: strings.present, value: whole(days.presentDays), color: Colors.themeColor },
    { label: strings.absent, value: whole(days.absentDays), color: lighter(0.4) },
    { label: strings.holidays, value: whole(days.holidays), color: lighter(0.75) },
  ]
}

interface Props {
  /**
   * Present, absent and holidays in this order when built by attendanceOf; an empty list brings up
   * the message.
   */
  studentData: AttendanceEntry[]
  period: Period
  onFilter(period: Period): void
  /** Opens the calendar of all days. */
  Go(): void
}

/** How often the child was there. */
export function Attandance({ studentData, period, onFilter, Go }: Props) {
  // The menu is opened by a call on this handle, not by a prop; the optional call does nothing
  // while no DropDown is mounted.
  const menu = useRef<DropDownHandle>(null)
  const isEmpty = studentData.length === 0
  // With no entries the period button is missing under 'Month' but stays under 'Year'.
  return (
    <AppShadowView style={styles.card}>
      <View style={styles.head}>
        <Press hitSlop={10} onPress={Go}>
          <Text kind="heading">{strings.attendacne}</Text>
        </Press>
        {/* Who has chosen a period without days needs the way back. */}
        {(!isEmpty || period !== 'Month') && (
          <Press name={`Period: ${period}`} style={styles.period} onPress={() => menu.current?.showMenu()}>
            <Text kind="detail" tone="plain">
              {period}
            </Text>
            <DropDown ref={menu} data={periods} year={period} _onItemPress={({ id }) => onFilter(id)} />
          </Press>
        )}
      </View>
      {isEmpty ? (
        <Text kind="detail" align="center" style={styles.nothing}>
          No attendance data available
        </Text>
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

/**
 * The head has the same minimum height as the period button, so it doesn't shrink when the button
 * is absent. In the row, the legend wraps below the pie where the two don't fit side by side.
 */
const styles = StyleSheet.create({
  card: { gap: Space.large, marginHorizontal: Space.large, padding: Space.large, borderRadius: Radius.card },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 36 },
  period: {
    minWidth: '30%',
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.small,
    paddingHorizontal: Space.medium,
    borderWidth: 1,
    borderColor: Colors.borderLineColor,
    borderRadius: Radius.medium,
  },
  nothing: { paddingVertical: Space.huge },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: Space.huge,
    rowGap: Space.large,
  },
  legend: { flexGrow: 1, maxWidth: '100%' },
})
