import { BILLED_AHEAD, type Fees } from './fees'
import { amountText } from './money'
import type { Student } from './people'
import { day } from './time'

/** A charge beside the instalments, with the fields of its form. Its bills lie in the ledger. */
export interface AdditionalFee {
  id: number
  fee_name: string
  fee_type_id: string
  category_id: number
  duration: string
  start_date: number
  amount: string
  message: string
  generate_receipt: string
  new_receipt: number
  status: '1' | '2'
  created_at: number
}

const categories: [names: RegExp, id: number][] = [
  [/Trip/, 1],
  [/Costume/, 2],
  [/Kit|Uniform/, 3],
  [/Bee/, 4],
]
const CLUBS = 5

/** Enters a child for a competition, and gives each additional fee of the ledger its definition. */
export function openAdditionalFees(fees: Fees, entrant: Student, yearId: number) {
  fees.bill({
    studentId: entrant.id,
    yearId,
    name: 'Spelling Bee',
    amount: 35_000,
    dueDate: day(45),
  }).id = 821

  const byName = new Map<string, AdditionalFee>()
  for (const due of fees.additional) {
    const isClub = due.name.includes('block')
    const start_date = due.dueDate - BILLED_AHEAD
    const fee = byName.get(due.name) ?? {
      id: byName.size + 1,
      fee_name: due.name,
      fee_type_id: isClub ? '2' : '1',
      category_id: categories.find(([names]) => names.test(due.name))?.[1] ?? CLUBS,
      duration: isClub ? '30' : '',
      start_date,
      amount: amountText(due.amount),
      message: due.name.includes('Trip') ? 'Covers the bus, the ticket and lunch.' : '',
      generate_receipt: 'yes',
      new_receipt: 2,
      status: '1',
      created_at: Math.min(start_date, day(-1, 10)),
    }
    byName.set(due.name, fee)
    due.feeId = fee.id
  }
  return [...byName.values()]
}
