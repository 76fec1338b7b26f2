import dayjs from 'dayjs'
import { dateToUnix } from '@/shared/dates'
import { type Code, has, type StudentRow } from './register'

export type TimeKind = 'in' | 'out'

function shown(stored: string) {
  const parts = dateToUnix(stored, 'date')
  return parts && `${parts[0]}:${parts[1]} ${parts[2]}`
}

export const withShownTimes = (row: StudentRow): StudentRow => ({
  ...row,
  ...(row.in_time && { inTime: shown(row.in_time) }),
  ...(row.out_time && { outTime: shown(row.out_time) }),
})

const storedForm = (time: Date) => dayjs(time).format('HH:mm:00')

export const timeFields = (kind: TimeKind, time: Date): Partial<StudentRow> => ({
  [`${kind}_time`]: storedForm(time),
  [`${kind}Time`]: dayjs(time).format('hh:mm A'),
})

/** Who turns present has arrived now; who is absent hasn't arrived. A recorded arrival stays. */
export function marked(row: StudentRow, status: Code): StudentRow {
  if (status !== '1') return { ...row, status, in_time: null, inTime: null }
  return has(row, '1') && row.in_time ? row : { ...row, status, ...timeFields('in', new Date()) }
}

/** The title and the text of the alert, where a time would have the student leave before arriving. */
export function refusalOf({ in_time, out_time }: StudentRow, kind: TimeKind, time: Date) {
  const picked = storedForm(time)
  if (kind === 'in' && out_time && out_time < picked)
    return ['In Time', 'In time cannot be greater than out time']
  if (kind === 'out' && in_time && in_time > picked)
    return ['Out Time', 'Out time cannot be less than in time ']
}

function todayAt(stored?: string | null) {
  const parts = stored?.split(':').map(Number)
  if (parts?.length !== 3 || parts.some(Number.isNaN)) return undefined
  return dayjs().hour(parts[0]).minute(parts[1]).second(parts[2]).toDate()
}

export const limitsOf = (row: StudentRow, kind: TimeKind) =>
  kind === 'in' ? { maximumDate: todayAt(row.out_time) } : { minimumDate: todayAt(row.in_time) }
