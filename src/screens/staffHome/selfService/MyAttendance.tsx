/*
 * Shows the attendance of the person signed in, month by month, and lets that person mark in or
 * out by a scanned code. The chosen month decides what myStaffAttendance is asked for, and its
 * answer feeds the chart, the marks of the calendar and the list of absences. The chosen day is a
 * state of its own and goes to DayDetail, which fetches the times itself. The buttons for marking
 * depend on a setting of the school, which is loaded apart from the month.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AbsencePreview } from '@/components/attendance/AbsencePreview'
import { AttendanceParentChart } from '@/components/attendance/AttendanceParentChart'
import { codeParts } from '@/components/attendance/codeParts'
import { dayMarks, statusOf } from '@/components/attendance/dayMarks'
import { type Mark, MarkButtons } from '@/components/attendance/MarkButtons'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useAction } from '@/components/blocks/useAction'
import { useRecord } from '@/components/blocks/useRecord'
import { useReturn } from '@/components/blocks/useReturn'
import { Lable } from '@/components/buttons/Lable'
import { AppCalender } from '@/components/dates/AppCalender'
import { useDownload } from '@/components/files/useDownload'
import { Header } from '@/components/headers/Header'
import { CenterLoader } from '@/components/lists/CenterLoader'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { dateToUnix, getMonthStartEndTimeStamps, UnixToDate } from '@/shared/dates'
import { h } from '@/shared/frame'
import { listOf } from '@/shared/replies'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import { type AttendanceMonth, chartOf } from './attendanceMonth'
import { DayDetail } from './DayDetail'
import { QrcodePopop } from './QrcodePopop'

/**
 * The status of an absence is the index in this list: '1' gives Accepted. An index outside it,
 * such as 2, is shown as Rejected.
 */
const requestStatus = ['Pending', 'Accepted']

export function MyAttendance({ navigation }: StaffScreen<'MyAttendance'>) {
  const userId = useStore(state => state.UserReducer.userData.user_id)
  // Milliseconds, as the calendar's timestamps are, whereas day below has passed through
  // dateToUnix. Mixing the two up would ask for the wrong dates.
  const [shownMonth, setShownMonth] = useState(() => Date.now())
  const [day, setDay] = useState(() => dateToUnix())
  // Each press on a day asks for its times anew: a mark may have changed them.
  const [presses, setPresses] = useState(0)
  const [showsOwnCode, setShowsOwnCode] = useState(false)
  const settings = useRecord<{ staff_mark_attendance?: string }>(Services.attendanceStaffSettingShowAdmin)
  // Both ends of the range come from shownMonth, which is the key as well, so a new month means a
  // new request. The figures of the month before may stay meanwhile, and isOld tells that they are
  // such.
  const month = useRecord<AttendanceMonth>(
    () =>
      Services.myStaffAttendance({
        start_date: getMonthStartEndTimeStamps('Start', shownMonth),
        end_date: getMonthStartEndTimeStamps('End', shownMonth),
      }),
    { key: shownMonth, when: 'focus', keep: true },
  )
  const { run } = useAction()
  const download = useDownload()
  // Called without an argument, dateToUnix takes the present moment. It is worked out at each
  // call, so a screen left open overnight moves on to the new day.
  const showToday = () => setDay(dateToUnix())
  useReturn(showToday)

  // Handles a code from MarkButtons. One that codeParts can't take apart is answered at once,
  // without an action being run.
  const mark = (mark_status: Mark, code: string) => {
    const parts = codeParts(code)
    if (!parts) return alert('Invalid Qr Code')
    // Just a code of two parts is sent, with the second as the school. Any other count is rejected
    // inside the action, so that it ends the same way as a refusal by the service.
    const send = () =>
      parts.length === 2
        ? Services.updateStaffAttendanceMarkInOutAdmin({
            staff_id: userId,
            date: dateToUnix(),
            mark_status,
            school_id: parts[1],
          })
        : Promise.reject('Invalid QR Code')
    run(send, { wait: 1000, say: ({ message }) => message })
  }

  // The chart's place is the one spot that offers a retry, so it also covers the settings, whose
  // failure isn't shown.
  const retry = () => {
    month.reload()
    // Without the settings nobody is offered to mark in.
    if (settings.state === 'failed') settings.reload()
  }

  // Before the first answer, or after a failed one, there is an empty record and so a calendar
  // without marks.
  const marks = dayMarks(month.data?.calenderData ?? {})
  // Hides the marking buttons too, so they appear together with the calendar.
  const isFirstLoad = month.state === 'loading'
  return (
    <Page>
      <Header
        isBack
        title="My Attendance"
        onBack={navigation.goBack}
        isRight
        rightIcon="Add"
        onRightPress={() => navigation.navigate('StudentLeaveForm')}
        myQr
        showMyQr={() => setShowsOwnCode(true)}
      />
      {isFirstLoad ? (
        <CenterLoader />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          {month.state === 'failed' ? (
            <Retry reason={month.failure} onPress={retry} />
          ) : (
            <View style={month.isOld && styles.old}>
              <AttendanceParentChart title={strings.overall_att} {...chartOf(month.data?.chatData ?? {})} />
            </View>
          )}
          <AppShadowView style={styles.calendar}>
            <AppCalender
              markingType="custom"
              markedDates={marks}
              currentDate={new Date(shownMonth)}
              onMonthChange={({ timestamp }) => {
                setShownMonth(timestamp)
                // The chosen day doesn't follow the month: after turning to another one, the
                // details are those of today.
                showToday()
              }}
              onDayPress={({ timestamp }) => {
                // From the calendar's milliseconds to the unit that DayDetail and UnixToDate are
                // given.
                setDay(dateToUnix(timestamp))
                // The count is the key of DayDetail, so going from 3 to 4 makes React mount a new
                // one. Setting the same day again would change no state and ask for nothing.
                setPresses(presses + 1)
              }}
            />
          </AppShadowView>
          <Lable Lable="Attendance Detail" />
          <DayDetail
            key={presses}
            day={day}
            status={statusOf(marks[UnixToDate(day, 'passable')]?.val)}
            busy={month.isOld && month.state === 'ready'}
          />
          {month.data && (
            <AbsencePreview
              absences={listOf(month.data.absentData)}
              tagOf={({ status }) => requestStatus[Number(status)] ?? 'Rejected'}
              onOpen={item => navigation.navigate('ViewAbsenteeHistory', { item: { ...item } })}
              onDownload={download}
              onAll={() => navigation.navigate('AbsentHistory')}
            />
          )}
        </ScrollView>
      )}
      {settings.data?.staff_mark_attendance === 'yes' && !isFirstLoad && <MarkButtons onCode={mark} />}
      {showsOwnCode && <QrcodePopop closeModal={() => setShowsOwnCode(false)} />}
    </Page>
  )
}

const styles = StyleSheet.create({
  content: { gap: Space.large, padding: Space.large, paddingBottom: h(6) },
  // The figures of the month before, until those of the chosen one are there.
  old: { opacity: 0.35 },
  calendar: { padding: Space.small, borderRadius: Radius.card },
})
