import { chance } from './chance'
import { amountText, sum } from './money'
import type { Student } from './people'
import { day, daysUntil, now } from './time'

export interface Payment {
  id: number
  amount: number
  date: number
  mode: string
  reference: string
  remark: string
}

export interface Due {
  id: number
  studentId: number
  yearId: number
  name: string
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

export const paidOf = ({ payments }: Due) => sum(payments.map(({ amount }) => amount))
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

export class Fees {
  readonly instalments: Instalment[] = []
  readonly additional: Due[] = []
  private lastId = 5000

  constructor(students: Student[], yearIds: { last: number; current: number }) {
    const draw = chance(41)
    for (const student of students) {
      this.charge(student, yearIds.last, allPaid, -365)
      this.charge(student, yearIds.current, habits[student.name] ?? draw.pick(commonHabits), 0)
      this.chargeExtras(student, yearIds.current)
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

  /** What exceeds the instalment is an advance towards the next ones. */
  payInstalment(instalment: Instalment, amount: number, payment: Partial<Payment>) {
    let rest = amount
    for (const due of this.from(instalment)) {
      const part = Math.min(rest, balanceOf(due))
      if (part > 0) this.pay(due, part, payment)
      rest -= part
    }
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
      const { paid = 0, fine = 0, discount = 0 } = habit[index]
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
      const payment = { date: day(offset + shift - 3, 11), mode: isWhole ? 'Online' : 'Cash' }
      if (amount) this.pay(instalment, amount, payment)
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
  'Ananya Mehta': [{ paid: 1 }, { paid: 1 }, { fine: 20_000, discount: 100_000 }, {}],
}
const extras = [
  { name: 'Science Museum Trip', amount: 65_000, offset: 5 },
  { name: 'Annual Day Costume', amount: 124_950, offset: -3 },
  { name: 'Activity Kit', amount: 89_900, offset: -40, isPaid: true },
]
