/*
 * Shows one month of attendance as a chart, a marked calendar and a preview of absence requests.
 * The month on show is the state that drives the page: turning the calendar changes it, which asks
 * the service for that month, and all three parts draw from the one answer. A separate setting
 * decides whether the buttons for marking in and out appear; a scanned code from them goes through
 * mark to the service. Turning the month, marking and downloading do not wait for one another.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { type Absence, AbsencePreview } from '@/components/attendance/AbsencePreview'
import { AttendanceParentChart } from '@/components/attendance/AttendanceParentChart'
import { codeParts } from '@/components/attendance/codeParts'
import { dayMarks } from '@/components/attendance/dayMarks'
import { type Mark, MarkButtons } from '@/components/attendance/MarkButtons'
import { AppShadowView } from '@/components/base/AppShadowView'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useAction } from '@/components/blocks/useAction'
import { useRecord } from '@/components/blocks/useRecord'
import { AddButton } from '@/components/buttons/AddButton'
import { AppCalender } from '@/components/dates/AppCalender'
import { attendanceColors } from '@/components/dates/attendanceLook'
import { useDownload } from '@/components/files/useDownload'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Loader } from '@/components/overlays/Loader'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { dateToUnix, getMonthStartEndTimeStamps } from '@/shared/dates'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'

/**
 * The answer for one month. Each part may be missing or null, so the page falls back to zero
 * counts, an unmarked calendar or an empty list.
 */
interface Month {
  chatData?: Partial<Record<'presentDays' | 'absentDays' | 'holidays' | 'totalDays', number | string>> | null
  /** The word for each day, by its date. */
  calenderData?: Record<string, string> | null
  absentData?: Absence[] | null
}

/** The child's attendance month by month, with the absence requests. Where the school allows it, students mark in and out. */
export function AttandanceX({ navigation }: ParentScreen<'AttandanceX'>) {
  const student_id = useStore(state => state.UserReducer.userData.student_id)
  // In milliseconds, and any moment within the month will do, since the bounds are worked out from
  // it. The initialiser is a function, so the clock is read once and not on each render.
  const [shownMonth, setShownMonth] = useState(() => Date.now())
  const settings = useRecord<{ student_mark_attendance?: string }>(Services.attendanceStaffSettingShowAdmin)
  // The key ties the answer to the month, so a failed load does not leave another month's figures
  // on show. Coming back to the screen loads the same month again, which picks up a request just
  // sent from the leave form. For April 2026 the bounds are midnight on the 1st and on the 30th.
  const month = useRecord<Month>(
    () =>
      Services.getAttendanceHomescreentParent({
        start_date: getMonthStartEndTimeStamps('Start', shownMonth),
        end_date: getMonthStartEndTimeStamps('End', shownMonth),
      }),
    { key: shownMonth, when: 'focus' },
  )
  const { run } = useAction()
  const download = useDownload()
  // The row of marks keeps clear of the phone's own bar for both.
  const { bottom } = useInsets()

  // Finds the school in a scanned code and records the mark for the signed-in student at the
  // present time.
  const mark = (mark_status: Mark, code: string) => {
    const parts = codeParts(code) ?? []
    // With two parts the school is the second, otherwise it is the last but one: ["alpha", "7"],
    // ["a", "7", "b"] and ["a", "b", "7", "c"] all give "7". A single part or none has no last but
    // one, so the result is undefined.
    const school_id = parts.length === 2 ? parts[1] : parts.at(-2)
    // Catches an unreadable code, one with too few parts and one whose school part is empty,
    // before anything is sent.
    if (!school_id) return alert('Invalid QR Code')
    run(
      () => Services.attendanceUpdateInOutAdmin({ student_id, date: dateToUnix(), mark_status, school_id }),
      {
        wait: 1000,
        // The service's own words are shown, so a refusal for another school needs no text here.
        say: ({ message }) => message,
      },
    )
  }

  const isLoading = month.state === 'loading'
  const mayMark = settings.data?.student_mark_attendance === 'yes'
  // Up to three requests carry the "By" prefix; from four on it is dropped. The preview itself
  // waits for month.reply, so an empty list is not shown before the service has answered.
  const absences = month.data?.absentData ?? []
  // A failed month replaces only the chart with a retry. The calendar stays, so that the user can
  // still turn to another month.
  return (
    <Page>
      <HeaderWithCart isBack title={strings.attendacne} onBack={navigation.goBack} />
      <View style={styles.month}>
        <ScrollView style={isLoading && styles.waiting} contentContainerStyle={styles.content}>
          {month.state === 'failed' ? (
            <Retry reason={month.failure} onPress={month.reload} />
          ) : (
            <AttendanceParentChart title={strings.overall_att} {...chartOf(month.data?.chatData)} />
          )}
          <AppShadowView style={styles.calendar}>
            <AppCalender
              markingType="custom"
              markedDates={dayMarks(month.data?.calenderData ?? {}, Colors.themeColor)}
              currentDate={new Date(shownMonth)}
              onMonthChange={({ timestamp }) => setShownMonth(timestamp)}
            />
          </AppShadowView>
          {month.reply && (
            <AbsencePreview
              absences={absences}
              beforeName={absences.length <= 3 ? `${strings.by} : ` : ''}
              onOpen={item => navigation.navigate('ViewAbsenteeHistory', { item })}
              onDownload={download}
              onAll={() => navigation.navigate('AbsentHistory')}
            />
          )}
        </ScrollView>
        <Loader visible={isLoading} backgroundColor="transparent" />
        <View style={[styles.floating, mayMark && { bottom: -bottom }]}>
          <AddButton go={() => navigation.navigate('Leave')} />
        </View>
      </View>
      {mayMark && <MarkButtons onCode={mark} />}
    </Page>
  )
}

/**
 * Turns the counts into the legend's rows and the chart's values. A missing, null or unreadable
 * count becomes 0: presentDays "18" with nothing else gives the amounts 18, 0, 0 and 0.
 */
function chartOf(counts: Month['chatData']) {
  const rows = [
    ['Present', attendanceColors.present, counts?.presentDays],
    ['Absent', attendanceColors.absent, counts?.absentDays],
    ['Holidays', attendanceColors.holiday, counts?.holidays],
    ['Working Days', Colors.white, counts?.totalDays],
  ] as const
  const chartData = rows.map(([title, color, count]) => ({ title, color, Amount: Number(count) || 0 }))
  // Leaves out the last row, because the total is no share of its own. The total must therefore
  // stay last in the rows above.
  const days = chartData
    .slice(0, -1)
    .map(({ title, color, Amount }) => ({ key: title, value: Amount, svg: { fill: color } }))
  return { chartData, days }
}

/**
 * The bottom padding is at least 90, so that the last card can be scrolled clear of the floating
 * button. That button's layer covers the whole month, and box-none lets touches on its empty area
 * through to the page below.
 */
const styles = StyleSheet.create({
  month: { flex: 1 },
  content: { gap: Space.large, padding: Space.large, paddingBottom: Math.max(h(15), 90) },
  // Out of sight and still laid out, so that the page stays where it was scrolled to.
  waiting: { opacity: 0 },
  calendar: { padding: Space.small, borderRadius: Radius.card },
  // Within reach also while the loader covers the month.
  floating: { ...StyleSheet.absoluteFill, zIndex: 1001, pointerEvents: 'box-none' },
})
