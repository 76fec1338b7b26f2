import { dateToUnix, UnixToDate } from '@/shared/dates'

/** Today at a time that the service writes as "HH:mm:ss". */
export function todayAt(time: string) {
  const [hours, minutes] = time.split(':').map(Number)
  return new Date(new Date().setHours(hours, minutes, 0, 0))
}

/** "1:05 PM" */
export const twelveHours = (time?: string | null) => UnixToDate(time ? dateToUnix(todayAt(time)) : 0, 'time')
