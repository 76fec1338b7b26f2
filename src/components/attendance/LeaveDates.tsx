import { useState } from 'react'
import { DT } from '@/components/dates/DT'
import { StartEndDateComponent } from '@/components/dates/StartEndDateComponent'
import { dateToUnix, startOfDay, UnixToDateX } from '@/shared/dates'
import { strings } from '@/shared/strings'

/** Seconds since 1970, as the service keeps its dates. */
interface Dates {
  start_date?: number
  end_date?: number
}

/** The caption of each box, and what it shows until its day is picked. */
export type DateWords = Record<'start' | 'end', { caption: string; prompt: string }>

interface Props {
  dates: Dates
  onChange(dates: Dates): void
  words?: DateWords
}

const staffWords = (): DateWords => ({
  start: { caption: strings.leave_start_date, prompt: strings.select_date },
  end: { caption: strings.leave_end_date, prompt: strings.select_date },
})

const midnight = (seconds?: number) => startOfDay(seconds ? seconds * 1000 : undefined)
const textOf = (seconds: number | undefined, prompt: string) =>
  seconds ? UnixToDateX(seconds * 1000) : prompt

/** The first and the last day of a leave, from today on. The last never lies before the first. */
export function LeaveDates({ dates, onChange, words = staffWords() }: Props) {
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
        required
        start={words.start.caption}
        end={words.end.caption}
        S={textOf(start_date, words.start.prompt)}
        E={textOf(end_date, words.end.prompt)}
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
