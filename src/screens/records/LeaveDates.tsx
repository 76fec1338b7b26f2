import { useState } from 'react'
import { DT } from '@/components/dates/DT'
import { StartEndDateComponent } from '@/components/dates/StartEndDateComponent'
import { dateToUnix, UnixToDateX } from '@/shared/dates'
import { strings } from '@/shared/strings'

/** Seconds since 1970, as the service keeps its dates. */
interface Dates {
  start_date?: number
  end_date?: number
}

const midnight = (seconds?: number) => {
  const day = seconds ? new Date(seconds * 1000) : new Date()
  day.setHours(0, 0, 0, 0)
  return day
}
const textOf = (seconds?: number) => (seconds ? UnixToDateX(seconds * 1000) : strings.select_date)

/** The first and the last day of a leave, from today on. The last never lies before the first. */
export function LeaveDates({ dates, onChange }: { dates: Dates; onChange(dates: Dates): void }) {
  const { start_date, end_date } = dates
  const [picked, setPicked] = useState<keyof Dates>()

  const pick = (date: Date) => {
    const seconds = dateToUnix(date)
    // A picked day carries a time of day too: on the same day the end may still be the earlier one.
    if (picked === 'end_date') return onChange({ end_date: Math.max(seconds, start_date ?? 0) })
    const keepsEnd = end_date && midnight(end_date) >= midnight(seconds)
    onChange({ start_date: seconds, end_date: keepsEnd ? Math.max(end_date, seconds) : undefined })
  }
  return (
    <>
      <StartEndDateComponent
        start={strings.leave_start_date}
        end={strings.leave_end_date}
        S={textOf(start_date)}
        E={textOf(end_date)}
        startF={() => setPicked('start_date')}
        endF={() => setPicked('end_date')}
      />
      {picked && (
        <DT
          mode="date"
          date={new Date((dates[picked] ?? start_date ?? end_date ?? dateToUnix()) * 1000)}
          minimumDate={midnight(picked === 'end_date' ? start_date : undefined)}
          hideCal={() => setPicked(undefined)}
          _onChange={(_event, date) => pick(date)}
        />
      )}
    </>
  )
}
