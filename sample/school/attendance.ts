import type { Holiday } from './calendar'
import { day, dayText, isDayOfRest, midnightOf, now } from './time'

export type Attendance =
  'Present' | 'Present-late' | 'Half day' | 'Absent' | 'Weekly holiday' | 'Holiday' | 'Not Taken'

interface Mark {
  value?: Attendance
  in?: number
  out?: number
}

/** Who was there when: the past is drawn from the person's and the day's number, today from the marks made. */
export class Register {
  private readonly marks = new Map<string, Mark>()

  constructor(private readonly holidays: Holiday[]) {}

  mark(personId: number, status: 'in' | 'out', at: number) {
    this.set(personId, at, { ...this.marks.get(`${personId} ${dayText(at)}`), [status]: at })
  }

  set(personId: number, at: number, mark: Mark) {
    this.marks.set(`${personId} ${dayText(at)}`, mark)
  }

  timesOf(personId: number, at: number): Mark {
    const mark = this.marks.get(`${personId} ${dayText(at)}`)
    if (mark) return mark
    const value = this.of(personId, at)
    if (value !== 'Present' && value !== 'Present-late' && value !== 'Half day') return {}
    const midnight = midnightOf(at)
    const late = value === 'Present-late' ? 35 : 0
    const fromMinute = 8 * 60 + 5 + ((personId + Math.floor(midnight / 86_400)) % 20) + late
    const toMinute = value === 'Half day' ? 12 * 60 + 30 : 15 * 60 + 10
    return { in: midnight + fromMinute * 60, out: midnight + toMinute * 60 }
  }

  of(personId: number, at: number): Attendance {
    const mark = this.marks.get(`${personId} ${dayText(at)}`)
    if (mark?.value) return mark.value
    if (mark?.in) return 'Present'
    const midnight = midnightOf(at)
    if (isDayOfRest(midnight)) return 'Weekly holiday'
    if (
      this.holidays.some(
        ({ type, startDate, endDate }) => type !== '2' && startDate <= midnight && midnight <= endDate,
      )
    )
      return 'Holiday'
    if (midnight >= day(0)) return 'Not Taken'
    const draw = (personId * 31 + Math.floor(midnight / 86_400) * 17) % 47
    if (draw < 2) return 'Absent'
    if (draw === 2) return 'Half day'
    return draw < 5 ? 'Present-late' : 'Present'
  }

  /** The days from one to another, the future left out. */
  days(personId: number, from: number, to: number) {
    const last = Math.min(to, now())
    const days: { at: number; value: Attendance }[] = []
    for (
      const date = new Date(midnightOf(from) * 1000);
      date.getTime() / 1000 <= last;
      date.setDate(date.getDate() + 1)
    ) {
      const at = date.getTime() / 1000
      days.push({ at, value: this.of(personId, at) })
    }
    return days
  }

  summary(personId: number, from: number, to: number) {
    const values = this.days(personId, from, to).map(({ value }) => value)
    const count = (...wanted: Attendance[]) => values.filter(value => wanted.includes(value)).length
    return {
      presentDays: count('Present', 'Present-late', 'Half day'),
      absentDays: count('Absent'),
      holidays: count('Weekly holiday', 'Holiday'),
      halfdayDays: count('Half day'),
      latedays: count('Present-late'),
      workingDays: values.length - count('Weekly holiday', 'Holiday'),
      totalDays: values.length,
    }
  }
}
