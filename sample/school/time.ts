/** Unix seconds of a moment some days from today, at an hour of the local day. */
export function day(offset: number, hour = 0, minute = 0) {
  const date = new Date()
  date.setHours(hour, minute, 0, 0)
  date.setDate(date.getDate() + offset)
  return Math.floor(date.getTime() / 1000)
}

export const now = () => Math.floor(Date.now() / 1000)

/** Unix seconds of a date; months count from 1, as people write them. */
export const dateOf = (year: number, month: number, date: number) =>
  Math.floor(new Date(year, month - 1, date).getTime() / 1000)

/** The local day of a moment, as YYYY-MM-DD. */
export function dayText(seconds: number) {
  const date = new Date(seconds * 1000)
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map(part => String(part).padStart(2, '0'))
    .join('-')
}

/** The start of a moment's local day. */
export const midnightOf = (seconds: number) => new Date(seconds * 1000).setHours(0, 0, 0, 0) / 1000

/** The days of a period, at most a year of them. */
export function daysIn([from, to]: number[]) {
  const days: Date[] = []
  const date = new Date(midnightOf(from) * 1000)
  while (days.length < 366 && date.getTime() / 1000 <= to) {
    days.push(new Date(date))
    date.setDate(date.getDate() + 1)
  }
  return days
}

export const sameDay = (one: number, other: number) => dayText(one) === dayText(other)
export const daysUntil = (seconds: number) => Math.round((seconds - day(0)) / 86_400)

/** The year in which the running school year began, in April. */
export function schoolYear() {
  const today = new Date()
  return today.getFullYear() - (today.getMonth() < 3 ? 1 : 0)
}

/** Like `day`, for what has happened by nine in the morning: until that hour the days count from yesterday. */
export const bygone = (offset: number, hour: number, minute = 0) =>
  day(now() < day(0, 9) ? offset - 1 : offset, hour, minute)

/** The last time that the clock showed this hour: today, or else yesterday. */
export const lastAt = (hour: number, minute = 0) => day(day(0, hour, minute) > now() ? -1 : 0, hour, minute)

/** The school rests on Sundays, but never today: whenever somebody tries it, there is a day to go through. */
export const isDayOfRest = (seconds: number) =>
  new Date(seconds * 1000).getDay() === 0 && !sameDay(seconds, now())
