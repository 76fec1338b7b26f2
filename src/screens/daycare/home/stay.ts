import { isFilled } from '@/components/blocks/isFilled'
import { twoDigits, UnixToDate } from '@/shared/dates'
import { isOn } from '@/shared/flags'
import type { DaycareHistoryRecord } from './HistoryRow'

/** When a child came, or went. The parts of its time stay the texts that the service sent. */
export interface Moment {
  /** Seconds, or empty. */
  date: number | string
  hour: string
  minute: string
  suffix: string
}

export type Side = 'In' | 'Out'
type Stay = Record<Side, Moment>

/** What is wrong, by field. `time` tells of the two times compared. */
export type Messages = Partial<Record<'date' | 'hour' | 'minute' | 'time', string>>

function momentOf(date: Moment['date'] | undefined, time: string | undefined): Moment {
  const [clock, suffix = ''] = (isFilled(time) ? `${time}` : '').split(' ')
  const [hour, minute = ''] = clock.split(':')
  return { date: isFilled(date) && isOn(date) ? date : '', hour, minute, suffix }
}

export const stayOf = (record: DaycareHistoryRecord): Stay => ({
  In: momentOf(record.in_date, record.in_time),
  Out: momentOf(record.out_date, record.out_time),
})

export const clockOf = (picked: Date) => ({
  hour: twoDigits(picked.getHours() % 12 || 12),
  minute: twoDigits(picked.getMinutes()),
  suffix: picked.getHours() < 12 ? 'am' : 'pm',
})

/** On the 24-hour clock. */
function hourOf({ hour, suffix }: Moment) {
  const number = Number.parseInt(hour, 10)
  const half = suffix.toLowerCase()
  if (half === 'pm') return number === 12 ? 12 : number + 12
  return half === 'am' && number === 12 ? 0 : number
}

const minuteOf = ({ minute }: Moment) => Number.parseInt(minute, 10)
const minutesOf = (moment: Moment) => hourOf(moment) * 60 + minuteOf(moment)

/** "YYYY-MM-DD", where the stamp is a date. */
export function dayOf({ date }: Moment) {
  const day = UnixToDate(date, 'passable')
  return day === '--' ? undefined : day
}

/** Where the time picker opens: at the moment itself, as far as it is known. */
export function pickerStartOf(moment: Moment) {
  if (Number.isNaN(minutesOf(moment))) return new Date()
  const start = dayOf(moment) ? new Date(Number(moment.date) * 1000) : new Date()
  start.setHours(hourOf(moment), minuteOf(moment))
  return start
}

const required = { date: 'In Date is required', hour: 'In Hour is required', minute: 'In Minute is required' }
const requiredTogether = {
  date: 'Out Date is required if any Out field is filled',
  hour: 'Out Hour is required if any Out field is filled',
  minute: 'Out Minute is required if any Out field is filled',
}
const fields = ['date', 'hour', 'minute'] as const

const isWithin = (text: string, least: number, most: number) => Number(text) >= least && Number(text) <= most

function faultsOf(moment: Moment, whenEmpty: Messages): Messages {
  const messages: Messages = {}
  for (const field of fields) if (!moment[field]) messages[field] = whenEmpty[field]
  if (moment.hour && !isWithin(moment.hour, 1, 12)) messages.hour = 'Hour must be between 1-12'
  if (moment.minute && !isWithin(moment.minute, 0, 59)) messages.minute = 'Minute must be between 0-59'
  return messages
}

function orderOf({ In, Out }: Stay): Messages {
  if (!In.date || !Out.date) return {}
  const [came, went] = [dayOf(In), dayOf(Out)]
  if (!came || !went) return { date: 'Invalid date format.' }
  if (went < came) return { date: 'Out Date cannot be before In Date. Please select a valid Out Date.' }
  if (went === came && minutesOf(In) > minutesOf(Out))
    return { time: 'Out Time cannot be before In Time. Please select a valid Out Time.' }
  return {}
}

/** The going out may be left empty, but only as a whole. */
export const messagesOf = (stay: Stay): Record<Side, Messages> => ({
  In: faultsOf(stay.In, required),
  Out: {
    ...(fields.some(field => stay.Out[field]) && faultsOf(stay.Out, requiredTogether)),
    ...orderOf(stay),
  },
})

export const requestOf = ({ id, in_out_id }: DaycareHistoryRecord, { In, Out }: Stay) => ({
  in_out_id: id || in_out_id,
  in_date: In.date,
  in_hour: hourOf(In),
  in_minute: minuteOf(In),
  out_date: Out.date,
  out_hour: Out.hour && hourOf(Out),
  out_minute: Out.minute && minuteOf(Out),
})
