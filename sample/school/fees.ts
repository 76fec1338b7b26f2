import { chance } from './chance'
import { amountText, sum } from './money'
import type { Student } from './people'
import { day, daysUntil, now } from './time'

export interface Payment {
  /** That of its receipt: the parts of a payment that reaches several instalments share it. */
  id: number
  /** What its receipt is called, where the office has given it a number of its own. */
  number?: string
  amount: number
  date: number
  mode: string
  reference: string
  remark: string
  /** How a cheque stands; its number is the `reference`. What has bounced is owed again. */
  cheque?: 'Pending' | 'Cleared' | 'Bounced'
}

/** One payment as a whole, with all that it went to. */
export interface Receipt extends Payment {
  studentId: number
  parts: Payment[]
  fine: number
}

export interface Due {
  id: number
  studentId: number
  yearId: number
  name: string
  /** The additional fee that it is a bill of. */
  feeId?: number
  dueDate: number
  /** What is to be paid, fines and discounts included. */
  amount: number
  payments: Payment[]
}

export interface Instalment extends Due {
  number: number
  heads: { fee_type: string; amount: string }[]
  discount: number
  fine: number
}

/** The seconds from the date of an additional fee's bill to its due date. */
export const BILLED_AHEAD = 14 * 86_400

export const counts = ({ cheque }: Payment) => cheque !== 'Bounced'
export const paidOf = ({ payments }: Due) => sum(payments.filter(counts).map(({ amount }) => amount))
export const balanceOf = (due: Due) => due.amount - paidOf(due)

/** Families are reminded of what is open from a month before its date. */
export const isDue = (due: Due) => balanceOf(due) > 0 && daysUntil(due.dueDate) <= 30

/** The totals of any fees, as the service's summaries give them. */
export const totalsOf = (dues: (Due & Partial<Instalment>)[]) => ({
  total_fee: amountText(sum(dues.map(({ amount }) => amount))),
  collect_fee: amountText(sum(dues.map(paidOf))),
  pending_fee: amountText(sum(dues.map(balanceOf))),
  discount: amountText(sum(dues.map(({ discount = 0 }) => discount))),
  late_fee: amountText(sum(dues.map(({ fine = 0 }) => fine))),
})

/** The receipts of any fees, oldest first. The first payment of an instalment pays its fine. */
export function receiptsOf(dues: (Due & Partial<Instalment>)[]) {
  const receipts = new Map<number, Receipt>()
  for (const { studentId, payments, fine: due = 0 } of dues) {
    for (const part of payments) {
      const old = receipts.get(part.id)
      const parts = [...(old?.parts ?? []), part]
      const amount = sum(parts.map(each => each.amount))
      const fine = (old?.fine ?? 0) + (part === payments[0] ? due : 0)
      receipts.set(part.id, { ...part, studentId, parts, amount, fine })
    }
  }
  return [...receipts.values()].sort((one, other) => one.date - other.date || one.id - other.id)
}

export class Fees {
  readonly instalments: Instalment[] = []
  readonly additional: Due[] = []
  /** What the school bills beside its fees, such as books; parents find them among the additional fees. */
  readonly bills: Due[] = []
  private lastId = 5000
  /** The office's receipt numbers so far; that of a deleted receipt is not given again. */
  private readonly numbers = new Set<string>()

  constructor(students: Student[], yearIds: { last: number; current: number }) {
    const draw = chance(41)
    for (const student of students) {
      this.charge(student, yearIds.last, allPaid, -365)
      this.charge(student, yearIds.current, habits[student.name] ?? draw.pick(commonHabits), 0)
      this.chargeExtras(student, yearIds.current)
    }
    for (const student of students) {
      if (student.name === 'Aarav Sharma') this.chargeClubsAndBills(student, yearIds.current)
      if (student.name === 'Diya Sharma') this.open(student, yearIds.current, 5, 0, day(100))
    }
  }

  /** The instalments of a year of these students: an applicant's don't count before the admission. */
  ofYear(yearId: number, students: Student[]) {
    const ids = new Set(students.map(({ id }) => id))
    return this.instalments.filter(due => due.yearId === yearId && ids.has(due.studentId))
  }

  /** Charges an applicant the fees with which the seat can be confirmed. */
  offerSeat(applicant: Student, yearId: number) {
    const { instalment, kit } = seatFees
    this.open(applicant, yearId, 1, instalment.amount, day(11)).id = instalment.id
    this.additional.push({ ...kit, studentId: applicant.id, yearId, dueDate: day(11), payments: [] })
  }

  private open(student: Student, yearId: number, number: number, amount: number, dueDate: number) {
    const instalment: Instalment = {
      id: ++this.lastId,
      studentId: student.id,
      yearId,
      number,
      name: `Installment ${number}`,
      heads: amount ? [{ fee_type: 'tuition fee', amount: amountText(amount) }] : [],
      amount,
      discount: 0,
      fine: 0,
      dueDate,
      payments: [],
    }
    this.instalments.push(instalment)
    return instalment
  }

  private chargeClubsAndBills({ id: studentId }: Student, yearId: number) {
    const charge = (list: Due[], name: string, amount: number, offset: number) => {
      const due: Due = {
        id: ++this.lastId,
        studentId,
        yearId,
        name,
        amount,
        dueDate: day(offset),
        payments: [],
      }
      list.push(due)
      if (offset < 0) this.pay(due, amount, { date: day(offset - 2, 9) })
    }
    charge(this.bills, '', 184_000, 12)
    charge(this.bills, 'Books and Notebooks', 236_050, -150)
    for (let month = 1; month <= 10; month++) {
      charge(this.additional, `Swimming, block ${month}`, 40_000, -170 + month * 15)
      charge(this.additional, `Chess Club, block ${month}`, 30_000, 30 + month * 7)
    }
  }

  instalmentsOf(studentId: number, yearId: number) {
    return this.instalments.filter(due => due.studentId === studentId && due.yearId === yearId)
  }

  /** An instalment can only be paid once those before it are. */
  unpaidBefore({ studentId, dueDate }: Instalment) {
    return this.instalments.find(
      due => due.studentId === studentId && due.dueDate < dueDate && balanceOf(due) > 0,
    )
  }

  private from({ studentId, yearId, number }: Instalment) {
    return this.instalmentsOf(studentId, yearId).filter(due => due.number >= number)
  }

  /** The most that can be paid now: this instalment and the later ones of its year. */
  payableNow(instalment: Instalment) {
    return sum(this.from(instalment).map(balanceOf))
  }

  /** Where an amount goes: what exceeds the instalment is an advance towards the next ones. */
  spread(instalment: Instalment, amount: number) {
    let rest = amount
    return this.from(instalment).flatMap(due => {
      const part = Math.min(rest, balanceOf(due))
      rest -= part
      return part > 0 ? [{ due, part }] : []
    })
  }

  payInstalment(instalment: Instalment, amount: number, payment: Partial<Payment>) {
    const id = ++this.lastId
    for (const { due, part } of this.spread(instalment, amount)) this.pay(due, part, { id, ...payment })
  }

  /** All that a receipt has paid is owed again. */
  takeBack(receiptId: number) {
    for (const due of this.instalments) due.payments = due.payments.filter(({ id }) => id !== receiptId)
  }

  /** Charges a student an additional fee. */
  bill(fields: Omit<Due, 'id' | 'payments'>) {
    const due: Due = { ...fields, id: ++this.lastId, payments: [] }
    this.additional.push(due)
    return due
  }

  freeNumber(prefix: string) {
    let count = 1001
    while (this.numbers.has(prefix + count)) count += 1
    return prefix + count
  }

  /** Answers whether the number was still free. Receipts without one of their own go by their id. */
  takeNumber(number: string) {
    const receipts = receiptsOf([...this.instalments, ...this.additional])
    if (this.numbers.has(number) || receipts.some(each => !each.number && String(each.id) === number))
      return false
    this.numbers.add(number)
    return true
  }

  pay(due: Due, amount: number, payment: Partial<Payment>) {
    this.lastId += 1
    due.payments.push({
      id: this.lastId,
      amount,
      date: now(),
      mode: 'Online',
      reference: '',
      remark: '',
      ...payment,
    })
  }

  private charge(student: Student, yearId: number, habit: Habit[], shift: number) {
    const heads: [string, number][] = [
      ['tuition fee', 950_000 + student.class.id * 50_000],
      ['activity fee', 120_000],
      ['computer lab', 85_050],
    ]
    for (const [index, offset] of dueDays.entries()) {
      const { paid = 0, fine = 0, discount = 0, cheques = [] } = habit[index]
      this.lastId += 1
      const instalment: Instalment = {
        id: this.lastId,
        studentId: student.id,
        yearId,
        number: index + 1,
        name: `Installment ${index + 1}`,
        heads: heads.map(([fee_type, amount]) => ({ fee_type, amount: amountText(amount) })),
        amount: sum(heads.map(([, amount]) => amount)) + fine - discount,
        discount,
        fine,
        dueDate: day(offset + shift),
        payments: [],
      }
      this.instalments.push(instalment)
      const isWhole = paid === 1
      const amount = isWhole ? instalment.amount : Math.round((instalment.amount * paid) / 10_000) * 10_000
      const payment = { date: day(Math.min(offset + shift - 3, -2), 11), mode: isWhole ? 'Online' : 'Cash' }
      if (amount && cheques.length === 0) this.pay(instalment, amount, payment)
      for (const [place, cheque] of cheques.entries()) {
        const reference = String(104_500 + index * 10 + place)
        this.pay(instalment, amount, {
          date: payment.date + place * 86_400,
          mode: 'Cheque',
          reference,
          cheque,
        })
      }
    }
  }

  private chargeExtras(student: Student, yearId: number) {
    for (const { name, amount, offset, isPaid } of extras) {
      this.lastId += 1
      const due: Due = {
        id: this.lastId,
        studentId: student.id,
        yearId,
        name,
        amount,
        dueDate: day(offset),
        payments: [],
      }
      this.additional.push(due)
      if (isPaid || student.id % 3 === 0) this.pay(due, amount, { date: day(Math.min(offset, 0) - 4, 9) })
    }
  }
}

/** How a family pays an instalment: the share paid, a fine, a discount. */
interface Habit {
  paid?: number
  fine?: number
  discount?: number
  /** It was paid by these, one after the other. */
  cheques?: Payment['cheque'][]
}

export const seatFees = {
  instalment: { id: 811, amount: 1_200_000 },
  kit: { id: 812, name: 'Uniform and Books', amount: 425_050 },
}

const dueDays = [-192, -101, -12, 9]
const allPaid: Habit[] = [{ paid: 1 }, { paid: 1 }, { paid: 1 }, { paid: 1 }]
const upToDate: Habit[] = [{ paid: 1 }, { paid: 1 }, { paid: 1 }, {}]
const commonHabits: Habit[][] = [
  upToDate,
  upToDate,
  upToDate,
  allPaid,
  [{ paid: 1 }, { paid: 1 }, { paid: 0.5 }, {}],
  [{ paid: 1 }, { paid: 1 }, { fine: 15_000 }, {}],
  [{ paid: 1, discount: 50_000 }, { paid: 0.4, fine: 30_000 }, { fine: 15_000 }, {}],
]
const habits: Record<string, Habit[]> = {
  'Aarav Sharma': [{ paid: 1 }, { paid: 1, fine: 10_000 }, { paid: 0.5, fine: 15_000 }, { discount: 50_000 }],
  'Diya Sharma': allPaid,
  'Ishaan Nair': upToDate,
  'Ananya Mehta': [
    { paid: 1, cheques: ['Bounced', 'Cleared'] },
    { paid: 1, cheques: ['Pending'] },
    { fine: 20_000, discount: 100_000 },
    {},
  ],
}
const extras = [
  { name: 'Science Museum Trip', amount: 65_000, offset: 5 },
  { name: 'Annual Day Costume', amount: 124_950, offset: -3 },
  { name: 'Activity Kit', amount: 89_900, offset: -40, isPaid: true },
]
