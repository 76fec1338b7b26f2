/*
 * Draws the sample month that the meal screens share, choosing the look of each day from its date
 * string.
 */
import { PeriodDay } from '@/components/dates/AppCalender'
import type { DayMarks } from '@/components/dates/attendanceLook'
import { MonthGrid } from '@/components/dates/MonthGrid'
import { Colors } from '@/shared/colors'

/**
 * Zero-padded year-month-day strings sort like the dates they stand for, so plain < and > compare
 * them correctly. Both ends count as open days.
 */
const [min, max] = ['2012-05-10', '2021-05-30']
/**
 * toDateString gives "Mon Feb 01 2021"; characters 4 to 6 are "Feb", so the title reads "Feb
 * 2021".
 */
const monthName = (month: Date) => `${month.toDateString().slice(4, 7)} ${month.getFullYear()}`

/** February 2021, with one school week marked. */
export function MealMonth() {
  const end = { color: Colors.themeColor }
  const inside = { color: Colors.dateBack, textColor: Colors.borderColorFifth }
  const closed = { textColor: Colors.offColor }
  const marks: DayMarks = {
    '2021-02-15': { ...end, startingDay: true },
    '2021-02-16': inside,
    '2021-02-17': inside,
    '2021-02-18': inside,
    '2021-02-19': { ...end, endingDay: true },
  }
  // Months count from 0 in Date, so 1 is February. A day with no entry in marks gets undefined.
  return (
    <MonthGrid
      {...{ min, max }}
      month={new Date(2021, 1, 1)}
      title={monthName}
      renderDay={day => (
        <PeriodDay
          day={day}
          mark={day.dateString < min || day.dateString > max ? closed : marks[day.dateString]}
        />
      )}
    />
  )
}
