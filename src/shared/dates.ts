import { strings } from './strings'

// The service speaks in seconds since 1970; everything shown is in the phone's own time zone.

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']
const monthKeys = [
  'Jan',
  'Feb',
  'Mar',
  'Apr',
  'May',
  'Jun',
  'July',
  'Aug',
  'Sep',
  'Oct',
  'Nov',
  'Dec',
] as const

/** The hour without a leading zero, the minutes in two digits, "AM" or "PM". */
type ClockParts = [hour: number, minutes: string, marker: string]
/** A date, milliseconds, or an ISO text: a phone reads no other as a date. */
type DateValue = Date | number | string

export const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

export const twoDigits = (value: number) => String(value).padStart(2, '0')

const partsOf = (date: Date) => {
  const clock: ClockParts = [
    date.getHours() % 12 || 12,
    twoDigits(date.getMinutes()),
    date.getHours() < 12 ? 'AM' : 'PM',
  ]
  return {
    day: twoDigits(date.getDate()),
    month: twoDigits(date.getMonth() + 1),
    word: months[date.getMonth()],
    weekday: weekdays[date.getDay()],
    year: date.getFullYear(),
    clock,
    time: `${clock[0]}:${clock[1]} ${clock[2]}`,
  }
}
type Parts = ReturnType<typeof partsOf>

const styles = {
  dat: ({ day, word, year }: Parts) => `${day} ${word}, ${year}`,
  long: ({ weekday, day, word, year }: Parts) => `${weekday}, ${Number(day)} ${word}, ${year}`,
  cus: ({ day, word }: Parts) => `${day} ${word}`,
  slash: ({ day, word, year, time }: Parts) => `${day} ${word}, ${year} | ${time}`,
  dateonly: ({ day }: Parts) => day,
  monthonly: ({ word }: Parts) => word,
  time: ({ time }: Parts) => time,
  diary: ({ day, word, time }: Parts) => `${time}, ${day} ${word}`,
  daydate: ({ day, word, time }: Parts) => `${time}, ${day} ${word}`,
  passable: ({ day, month, year }: Parts) => `${year}-${month}-${day}`,
  withSlash: ({ day, month, year }: Parts) => `${day}/${month}/${year}`,
  insta: ({ day, word, year, time }: Parts) => `${time}, ${day} ${word} ${year}`,
  withDash: ({ day, month, year }: Parts) => `${year}-${Number(month)}-${day}`,
  passablex: ({ day, month, year }: Parts) => `${year}-${day}-${month}`,
}
type DateStyle = keyof typeof styles
const styleOf = (style: string | undefined) =>
  Object.hasOwn(styles, style ?? '') ? styles[style as DateStyle] : undefined

/**
 * A time of the service as a text in the named style; without one, or with an unknown one, "05 Mar, 2:07 PM".
 * "AMPM" gives the parts of its clock. A missing or impossible time reads "--".
 */
export function UnixToDate(stamp: unknown, style: 'AMPM'): ClockParts | '--'
export function UnixToDate(stamp: unknown, style?: DateStyle): string
export function UnixToDate(stamp: unknown, style?: string): string | ClockParts {
  const date = new Date(Number(stamp) * 1000)
  // West of Greenwich the first hours of 1970 lie in 1969.
  const years = [date.getFullYear(), date.getUTCFullYear()]
  if (years.some(year => !year || year === 1970)) return '--'
  const parts = partsOf(date)
  if (style === 'AMPM') return parts.clock
  return styleOf(style)?.(parts) ?? `${parts.day} ${parts.word}, ${parts.time}`
}

const pickedStyles = ['dat', 'dateonly', 'monthonly', 'time', 'passable'] as const

/** The same for a date that a picker or a calendar gives; without a style "05 Mar, 2024". */
export function UnixToDateX(value: DateValue, style: 'AMPM'): ClockParts
export function UnixToDateX(value: DateValue, style: 'yearonly'): number
export function UnixToDateX(value: DateValue, style?: (typeof pickedStyles)[number]): string
export function UnixToDateX(value: DateValue, style?: string): string | number | ClockParts {
  const parts = partsOf(new Date(value))
  if (style === 'AMPM') return parts.clock
  if (style === 'yearonly') return parts.year
  return styles[pickedStyles.find(each => each === style) ?? 'dat'](parts)
}

/**
 * The seconds of a date, or of now. With the style "date" it takes a time such as "9:05 PM" or "21:05" apart, as
 * daycare entries carry it; another text has no parts.
 */
export function dateToUnix(time: string, style: 'date'): ClockParts | undefined
export function dateToUnix(value?: DateValue | null): number
export function dateToUnix(value?: DateValue | null, style?: string): number | ClockParts | undefined {
  if (style === 'date') return clockOf(String(value))
  return Math.floor(new Date(value ?? Date.now()).getTime() / 1000)
}

function clockOf(time: string): ClockParts | undefined {
  const { hour, minutes } = hourAndMinutes(time.toUpperCase().replace(/\s*([AP]M)$/, ' $1'))
  if (Number.isNaN(hour + minutes)) return undefined
  return [hour % 12 || 12, twoDigits(minutes), hour < 12 ? 'AM' : 'PM']
}

/** Reads "9:05 PM", "12:30 AM" and "14:30" as hours and minutes of the day. */
function hourAndMinutes(time: string) {
  const [clock, marker] = time.split(' ')
  const [hour, minutes = Number.NaN] = clock.split(':').map(Number)
  if (marker === 'PM' && hour !== 12) return { hour: hour + 12, minutes }
  return { hour: marker === 'AM' && hour === 12 ? 0 : hour, minutes }
}

/** The seconds of a stamp's day at a time of day. */
export function mergeDateAndTime(stamp: number | string, time: string) {
  const date = new Date(Number(stamp) * 1000)
  const { hour, minutes } = hourAndMinutes(time)
  date.setHours(hour, minutes, 0, 0)
  return dateToUnix(date)
}

export const getDisplayDate = (value: DateValue) => styles.withSlash(partsOf(new Date(value)))

/** "Today", "Yesterday" or the date. */
export function getFormattedDate(value: DateValue) {
  const day = UnixToDateX(value)
  const today = startOfDay()
  if (day === UnixToDateX(today)) return 'Today'
  if (day === UnixToDateX(new Date(today).setDate(today.getDate() - 1))) return 'Yesterday'
  return UnixToDate(dateToUnix(value), 'dat')
}

/** The first or the last day of a month at 00:00, in the text form that list requests carry. */
export function getMonthStartEndTimeStamps(bound: string, value: DateValue = Date.now()) {
  const date = new Date(value)
  const first = date.getMonth() + (bound === 'Start' ? 0 : 1)
  return String(dateToUnix(new Date(date.getFullYear(), first, bound === 'Start' ? 1 : 0)))
}

/** 00:00 of a date's day, or of today. */
export const startOfDay = (value: DateValue = Date.now()) => new Date(new Date(value).setHours(0, 0, 0, 0))

/** The last second of a date's day, or of today. */
export const endOfDay = (value: DateValue = Date.now()) => new Date(new Date(value).setHours(23, 59, 59, 0))

/** The first and the last second of a month, as the calendars ask for it. January is 1. */
export const boundsOf = ({ year, month }: { year: number; month: number }) => ({
  start_date: dateToUnix(new Date(year, month - 1)),
  end_date: dateToUnix(new Date(year, month)) - 1,
})

export function formatTime24(value: DateValue) {
  const date = new Date(value)
  return [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':')
}

/** The month's name in the language in use, from "01" to "12". */
export function getTransaltedMonthName(month: string): string | undefined {
  const position = monthKeys.findIndex((_, index) => twoDigits(index + 1) === month)
  return position < 0 ? undefined : strings[monthKeys[position]]
}

/** What stands above a month's days: "Mar 2026", in the language in use. */
export const monthTitle = (month: Date) => `${strings[monthKeys[month.getMonth()]]} ${month.getFullYear()}`

export const formatDate = (date: DateValue) => UnixToDateX(date, 'dat')
export const formatAMPMAll = (date: DateValue) => UnixToDateX(date, 'time')

/** The days left until an end, a begun one included. */
export const datediff = (now: number, end: number) => Math.ceil((end - now) / 86400000)

/** The ten days before a stamp's day at a time of day, the earliest first. */
export function getPrevious10DaysTimestamps(stamp: number | string, hour: number, minute: number) {
  const day = new Date(Number(stamp) * 1000)
  return Array.from({ length: 10 }, (_, index) =>
    dateToUnix(new Date(day.getFullYear(), day.getMonth(), day.getDate() - 10 + index, hour, minute)),
  )
}

/** The months as rows of a menu, in the language in use. */
export const monthsWithID = monthKeys.map((key, index) => ({
  id: index + 1,
  get name() {
    return strings[key]
  },
}))
