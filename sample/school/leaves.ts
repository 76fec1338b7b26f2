/*
 * Makes a fixed set of leave requests out of a staff list. Each request picks its person by
 * position, so the list must reach index 13 and keep its order, or requests move to other people.
 */
import type { Staff } from './people'
import { day } from './time'

/** A member of the staff asks for days off. */
export interface Leave {
  id: number
  staff: Staff
  name: string
  startDate: number
  endDate: number
  reason: string
  attachment: string
  /** "0" pending, "1" accepted, "2" rejected. */
  status: '0' | '1' | '2'
  repliedAt?: number
  reply?: string
}

export function openLeaves(staff: Staff[]): Leave[] {
  // Both dates count as days off: 9 for 2 days runs from `day(9)` to `day(10)`. `rest` is spread
  // last, so that an answered request replaces the pending status.
  const leave = (
    id: number,
    who: number,
    from: number,
    days: number,
    reason: string,
    rest?: Partial<Leave>,
  ): Leave => ({
    id,
    staff: staff[who],
    name: staff[who].name,
    startDate: day(from),
    endDate: day(from + days - 1),
    reason,
    attachment: '',
    status: '0',
    ...rest,
  })
  return [
    leave(711, 1, 9, 2, 'My sister’s wedding in Nashik.'),
    leave(710, 6, 3, 1, 'A visit to the dentist.'),
    leave(709, 1, -24, 1, 'Fever.', { status: '1', repliedAt: day(-25, 17), reply: 'Get well soon!' }),
    leave(708, 13, -30, 3, 'Travel to my home town.', {
      status: '2',
      repliedAt: day(-35, 12),
      reply: 'These are exam days. Please choose others.',
    }),
    leave(707, 1, -61, 1, 'Bank work.', { status: '1', repliedAt: day(-62, 10), reply: '' }),
  ]
}
