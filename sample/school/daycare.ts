import { sum } from './money'
import type { Student } from './people'
import { dateOf, day, now } from './time'

/** A plan of care. The amounts are kept as the office typed them. */
export interface DaycareCategory {
  id: number
  name: string
  /** Per month. */
  rate: string
  /** Hours per day that the rate covers. */
  unit: string
  /** Per hour beyond them. */
  extra_charge: string
}

/** One stay of a child; it has no end while the child is here. */
export interface DaycareVisit {
  id: number
  studentId: number
  cameAt: number
  leftAt?: number
}

const billLines = ['monthly', 'extra', 'overdue', 'meal', 'pickup', 'registration', 'annual'] as const

/** Amounts are in paise. */
export interface DaycareBill {
  id: number
  studentId: number
  category: string
  receiptNumber: string
  from: number
  to: number
  due: number
  /** How long the child stayed in the period. */
  minutes: number
  lines: Record<(typeof billLines)[number], number>
  discount: number
  status: 'pending' | 'approved' | 'paid'
  /** `mode`: "1" cash, "2" cheque, "3" online. */
  payment?: { date: number; mode: string }
}

export const totalOf = ({ lines }: DaycareBill) => sum(Object.values(lines))
export const netOf = (bill: DaycareBill) => totalOf(bill) - bill.discount
export const receiptNumberOf = (billId: number) => `DC-${billId}`

const categories = [
  ['After School Care', '4500', '4', '120'],
  ['Full Day Care', '9500', '9', '150'],
  ['Hourly Care', '0', '1', '180'],
  ['Half Day Care', '5250.50', '5', '130'],
  ['Early Birds', '1800', '1', '100'],
  ['Toddler Room', '11000', '8', '175'],
  ['Homework Club', '2400', '2', '110'],
  ['Late Evening', '2750', '2', '200'],
  ['Saturday Club', '1600', '5', '120'],
  ['Holiday Camp with Meals', '7800', '8', '140'],
  ['Lunch and Nap', '3200', '3', '115'],
  ['Sibling Plan', '3900', '4', '95.50'],
]

const daysBack = (count: number) =>
  Array.from({ length: count }, (_, index) => index - count).filter(
    offset => new Date(day(offset) * 1000).getDay() !== 0,
  )

function openVisits([regular, ...others]: Student[]): DaycareVisit[] {
  const past = daysBack(21).flatMap(offset => [
    // Picked up late every third day; the others never stay beyond their hours.
    { studentId: regular.id, cameAt: day(offset, 14, 5), leftAt: day(offset, offset % 3 ? 17 : 18, 50) },
    ...others.slice(0, offset < -4 ? 0 : 6).map(({ id }, place) => ({
      studentId: id,
      cameAt: day(offset, 13, 10 + place * 5),
      leftAt: day(offset, 16, 30 + place * 4),
    })),
  ])
  // The little ones stay the whole day, as far as it has gone.
  const today = others.slice(-3).flatMap(({ id }, place) => {
    const [cameAt, leftAt] = [day(0, 7, 30 + place * 15), day(0, 18, 10 + place * 5)]
    return cameAt > now() ? [] : { studentId: id, cameAt, ...(leftAt <= now() && { leftAt }) }
  })
  return [...past, ...today]
    .sort((one, other) => one.cameAt - other.cameAt)
    .map((visit, index) => ({ id: 5001 + index, ...visit }))
    .reverse()
}

function openBills([regular, ...others]: Student[]): DaycareBill[] {
  const [year, month] = [new Date().getFullYear(), new Date().getMonth() + 1]
  const bills: [Student, monthsBack: number, DaycareBill['status']][] = [
    ...Array.from({ length: 11 }, (_, index): (typeof bills)[0] => [regular, 12 - index, 'paid']),
    ...others.slice(0, 3).map((student): (typeof bills)[0] => [student, 2, 'paid']),
    ...[regular, ...others.slice(0, 3)].map((student): (typeof bills)[0] => [student, 1, 'approved']),
    ...others.slice(3, 16).map((student): (typeof bills)[0] => [student, 1, 'pending']),
  ]
  return bills
    .map(([student, back, status], index) => ({
      id: 6001 + index,
      studentId: student.id,
      category: student.daycare,
      receiptNumber: receiptNumberOf(6001 + index),
      // The first bill was for a quarter, the second for half a month.
      from: dateOf(year, month - back - (index === 0 ? 2 : 0), index === 1 ? 16 : 1),
      to: dateOf(year, month - back + 1, 0),
      due: dateOf(year, month - back + 1, 10),
      minutes: (78 + (index % 9)) * 60,
      lines: {
        monthly: 450_000,
        extra: (index % 3) * 12_000,
        overdue: index % 5 ? 0 : 15_000,
        meal: index % 2 ? 60_000 : 0,
        pickup: index % 4 ? 0 : 35_000,
        registration: 0,
        annual: 0,
      },
      discount: index % 4 === 2 ? 25_000 : 0,
      status,
      ...(status === 'paid' && {
        payment: { date: dateOf(year, month - back + 1, 6), mode: String(1 + (index % 3)) },
      }),
    }))
    .reverse()
}

/** A child's allocation is its `daycare`, the name of a category. Visits and bills stand newest first. */
export function openDaycare(students: Student[], regular: Student) {
  const children = [regular, ...students.filter(student => student.daycare && student !== regular)]
  return {
    categories: categories.map(
      ([name, rate, unit, extra_charge], index): DaycareCategory => ({
        id: index + 1,
        name,
        rate,
        unit,
        extra_charge,
      }),
    ),
    visits: openVisits(children),
    bills: openBills(children),
    /** Of the receipts. */
    settings: {
      daycare_receipt: 'yes',
      discount_daycare_receipt: 'no',
      daycare_receipt_prefix: 'DC-',
      daycare_signature: '/files/signature.png',
      receipt_logo: '/files/logo.png',
      school_name: 'Alpha Daycare',
    },
  }
}
