import { type Ask, done, found, type Rows, refuse, reply } from '../ask'
import type { Student } from '../school'
import { paidOf, totalsOf } from '../school/fees'
import { amountText } from '../school/money'
import { receiptOf } from './familyFees'
import { studentsIn } from './pickers'

const yearOf = ({ params, school }: Ask) => Number(params.year) || school.currentYear

function feeRow({ school }: Ask, student: Student, year: number) {
  const { total_fee, collect_fee, pending_fee } = totalsOf(school.fees.instalmentsOf(student.id, year))
  return {
    student_id: student.id,
    student_name: student.name,
    student_code: student.code,
    avatar: student.image,
    class_name: student.class.name,
    section_name: student.section.name,
    parent_name: student.father,
    email: student.email,
    total_fee,
    paid_fee: collect_fee,
    pending_fee,
  }
}

function receiptsOf(ask: Ask) {
  const student = found(ask.school.students, ask.params.student_id)
  return ask.school.fees
    .instalmentsOf(student.id, yearOf(ask))
    .flatMap(({ payments }) => payments)
    .sort((one, other) => other.date - one.date)
}

/** The fees of all students, as the office sees them. */
export const studentFees: Rows = {
  'get student-fee-table-data': ask => {
    const wanted = (ask.params.student_name ?? '').trim().toLowerCase()
    const students = studentsIn(ask, ask.params).filter(({ name }) => name.toLowerCase().includes(wanted))
    return ask.page(students.map(student => feeRow(ask, student, yearOf(ask))))
  },
  'get student-fee-states': ask => ({
    feeData: totalsOf(ask.school.fees.instalments.filter(({ yearId }) => yearId === yearOf(ask))),
  }),
  'get student-collection-fee-report': ask =>
    ask.page(
      receiptsOf(ask).map(payment => ({
        student_fee_id: payment.id,
        receipt_no: payment.id,
        receipt_date: payment.date,
        total_collect_amount: amountText(payment.amount),
        payment_mode: payment.mode,
        admin_remark: payment.remark,
        cheque_no: payment.mode === 'Cheque' ? payment.reference : '-',
        status: null,
        receipt_file: receiptOf(payment),
      })),
    ),
}

/** A receipt over all of a student's payments, once somebody has asked for it. */
export const consolidatedReceipts: Rows = {
  'get student-fee-print-list': ({ school, params, account }) => {
    const id = account.child?.id ?? Number(params.student_id)
    const isThere = school.consolidated.has(id)
    return reply([], { consolidated_receipt: isThere ? `/files/receipt/all-${id}.pdf` : '' })
  },
  'post generate-consolidated-receipt': ({ school, params, account }) => {
    const id = account.child?.id ?? Number(params.student_id)
    const dues = school.fees.instalmentsOf(id, school.currentYear)
    if (!dues.some(paidOf)) refuse('Pay your dues first')
    school.consolidated.add(id)
    return done('The receipt is being made.')
  },
}
