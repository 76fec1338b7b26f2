/*
 * Sample states of the date components, each filled with made-up data. The data hangs on the
 * current month: `dayOf` turns a day number into a date, and `text` turns that into the
 * "YYYY-MM-DD" key under which marks are stored. Callbacks do nothing, except in `Card`, which
 * must keep its own state to open and close.
 */
import { useState } from 'react'
import { Modal } from 'react-native'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { dateToUnix } from '@/shared/dates'
import { StatusColors } from '@/shared/status'
import { AppCalender } from './AppCalender'
import { AppDatetimePicker } from './AppDatetimePicker'
import type { DayMarks } from './attendanceLook'
import { Calender } from './Calender'
import { MarkedMonth } from './MarkedMonth'
import { dayRecord } from './MonthGrid'
import { StartEndDateComponent } from './StartEndDateComponent'
import { WeeklyCalendar } from './WeeklyCalendar'

/**
 * Read once, when the module loads, so the states share one month and the time table's periods lie
 * on one day.
 */
const today = new Date()
/**
 * Local midnight of a day in this month. The numbers used here stay at 17 or below, so they exist
 * in February too and don't roll over into the next month.
 */
const dayOf = (day: number) => new Date(today.getFullYear(), today.getMonth(), day)
const text = (day: number) => dayRecord(dayOf(day)).dateString
const nothing = () => {}

/**
 * Positions 0 to 5 become the days 3 to 8: the first colour lands on the 3rd, the last on the 8th.
 */
const attendance: DayMarks = Object.fromEntries(
  ['#A8E6CF', '#FFF9B0', '#FFD3B6', '#B3E5FC', '#FF8B94', '#B7C3F3'].map((backgroundColor, position) => [
    text(position + 3),
    { customStyles: { container: { backgroundColor } } },
  ]),
)

/**
 * Both buttons of the card end in `setOpen(false)`; without that the modal would stay over the
 * page.
 */
function Card() {
  const [open, setOpen] = useState(false)
  return (
    <>
      <SubmitButton title="Open the date card" onPr={() => setOpen(true)} />
      <Modal transparent visible={open}>
        <Calender Cancle={() => setOpen(false)} Continue={() => setOpen(false)} />
      </Modal>
    </>
  )
}

export const showcase = {
  title: 'Dates',
  states: {
    'a date to pick': () => (
      <AppDatetimePicker label="Birthday" placeholder="DD/MM/YYYY" maximumDate={today} onChange={nothing} />
    ),
    'a time already picked': () => (
      <AppDatetimePicker label="Pick-up" mode="time" defaultValue={Date.now()} onChange={nothing} />
    ),
    'a time span': () => (
      <StartEndDateComponent
        start="Start Date"
        end="End Date"
        S="01 Mar, 2026"
        E="31 Mar, 2026"
        startF={nothing}
        endF={nothing}
        showSearch
        _getPacksParent={nothing}
      />
    ),
    // The 12th and 13th carry flags instead of a colour. `attendanceLook` splits such days: half
    // and late for the 12th, present and late for the 13th.
    attendance: () => (
      <AppCalender
        onDayPress={nothing}
        markedDates={{ ...attendance, [text(12)]: { halfLate: true }, [text(13)]: { presentLate: true } }}
      />
    ),
    'marked periods': () => (
      <AppCalender
        markingType="period"
        markedDates={{
          [text(9)]: { startingDay: true, color: '#EDE7FE' },
          [text(10)]: { color: '#EDE7FE' },
          [text(11)]: { endingDay: true, color: '#EDE7FE' },
          [text(16)]: { startingDay: true, endingDay: true, color: '#FF8B94', textColor: 'white' },
        }}
      />
    ),
    // One event over four days, and one that starts and ends on the 17th.
    events: () => (
      <AppCalender
        loginType="student"
        data={[
          { start_date: dateToUnix(dayOf(5)), end_date: dateToUnix(dayOf(8)) },
          { start_date: dateToUnix(dayOf(17)), end_date: dateToUnix(dayOf(17)) },
        ]}
      />
    ),
    'a time table': () => (
      <WeeklyCalendar
        events={[
          ['09:00', '09:45', 'Period 1', 'Mathematics', '1'],
          ['09:45', '10:30', 'Period 2', 'Free Period', '1'],
          ['10:30', '11:00', 'Lunch Break', '', '0'],
          ['11:00', '11:45', 'Period 3', 'Environmental Studies and Local History', '1'],
        ].map(([start, end, period_name, note, routine_type]) => ({
          start: `${dayRecord(today).dateString} ${start}:00`,
          duration: `${dayRecord(today).dateString} ${end}:00`,
          period_name,
          note,
          routine_type,
        }))}
      />
    ),
    'today on a card': () => <Card />,
    'coloured days': () => (
      <MarkedMonth month={dayOf(1)} colorOf={({ day }) => (day % 9 ? undefined : StatusColors.bad.fill)} />
    ),
  },
}
