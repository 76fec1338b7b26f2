/*
 * Answers the office's questions about fees, receipts and cheques, and lets a student's payments
 * be summed up in one receipt. Totals and receipts are worked out from the instalments in
 * `school.fees` at each call. Two things are written here: a cheque's outcome, on the parts of its
 * receipt, and the id of a student whose consolidated receipt was asked for. The print list later
 * reads that id to decide whether there is a file to offer.
 */
import { type Ask, done, found, matching, type Rows, refuse, reply } from '../ask'
import type { Student } from '../school'
import { balanceOf, type Receipt, receiptsOf, totalsOf } from '../school/fees'
import { amountText } from '../school/money'
import { receiptOf } from './familyFees'
import { studentsIn } from './pickers'

/**
 * A missing, zero or non-numeric year falls back to the school's current one.
 */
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

/**
 * Covers all students unless the caller narrows them, as the collection report does for a single
 * student.
 */
const instalmentsOf = (ask: Ask, students = ask.school.students) =>
  ask.school.fees.ofYear(yearOf(ask), students)

/**
 * Looks through the instalments without narrowing them to the asked year, so the receipt's id is
 * enough.
 */
const receiptIn = ({ school, params }: Ask) =>
  found(receiptsOf(school.fees.instalments), params.student_fee_id)

/**
 * Without a student the last three fields stay undefined, as for a single receipt. A payment
 * without a cheque shows "-" as its cheque number and null as its status.
 */
const receiptRow = (receipt: Receipt, student?: Student) => ({
  student_fee_id: receipt.id,
  receipt_no: receipt.number ?? receipt.id,
  receipt_date: receipt.date,
  total_collect_amount: amountText(receipt.amount),
  fine_amount: receipt.fine ? amountText(receipt.fine) : undefined,
  payment_mode: receipt.mode,
  admin_remark: receipt.remark,
  cheque_no: receipt.cheque ? receipt.reference : '-',
  status: receipt.cheque ?? null,
  receipt_file: receiptOf(receipt),
  avatar: student?.image,
  student_name: student?.name,
  class_name: student?.class.name,
})

/**
 * The status codes a form may send. A code outside this table gives undefined, which the cheque's
 * row turns into a refusal.
 */
const chequeOutcomes: Record<string, Receipt['cheque']> = { 2: 'Cleared', 3: 'Bounced' }

/** The fees of all students, as the office sees them. */
export const studentFees: Rows = {
  'get student-fee-table-data': ask => {
    // An absent name matches everyone, so the table then shows all the picked students.
    const students = matching(studentsIn(ask, ask.params), ask.params.student_name)
    return ask.page(students.map(student => feeRow(ask, student, yearOf(ask))))
  },
  'get student-fee-states': ask => ({ feeData: totalsOf(instalmentsOf(ask)) }),
  'get student-collection-fee-report': ask => {
    const { school, params } = ask
    const students = params.student_id ? [found(school.students, params.student_id)] : school.students
    // Receipts know only a student's id; the map saves a search through the students for each
    // receipt.
    const byId = new Map(students.map(student => [student.id, student]))
    // Reverses the order in which `receiptsOf` gives them.
    const receipts = receiptsOf(instalmentsOf(ask, students)).reverse()
    return ask.page(receipts.map(receipt => receiptRow(receipt, byId.get(receipt.studentId))))
  },
  'get student-pending-fee-report': ask =>
    ask.page(
      ask.school.students
        .map(student => ({ student, row: feeRow(ask, student, yearOf(ask)) }))
        .filter(({ row }) => Number(row.pending_fee) > 0)
        .map(({ student, row }) => ({
          avatar: row.avatar,
          name: row.student_name,
          class: row.class_name,
          section: row.section_name,
          phone: student.phone,
          total: row.total_fee,
          total_collect_amount: row.paid_fee,
          pending: row.pending_fee,
        })),
    ),
  'get student-fee-receipt-data': ask => [receiptRow(receiptIn(ask))],
  'post email-student-fee-receipt': ask => done(`Receipt ${receiptIn(ask).id} has been sent.`),
  'post student-fee-change-cheque-status': ask => {
    const { cheque, parts } = receiptIn(ask)
    // Only a pending cheque can be decided, so one already marked as cleared or bounced isn't
    // changed again.
    if (cheque !== 'Pending') refuse('No cheque is waiting on this receipt.')
    // Settled before the loop, so an unknown code leaves all parts as they were.
    const outcome = chequeOutcomes[ask.params.status] ?? refuse('This status is not known.')
    // One receipt may cover several parts, and all must carry the same outcome.
    for (const part of parts) part.cheque = outcome
    return done('The cheque’s status has been changed.')
  },
}

/** A receipt over all of a student's payments, once somebody has asked for it. */
export const consolidatedReceipts: Rows = {
  'get student-fee-print-list': ({ school, params, account }) => {
    // For an account with a child, that child's id wins and a sent `student_id` is ignored.
    const id = account.child?.id ?? Number(params.student_id)
    const isThere = school.consolidated.has(id)
    // The address is empty until the receipt has been asked for; for student 5 it is then
    // "/files/receipt/all-5.pdf".
    return reply([], { consolidated_receipt: isThere ? `/files/receipt/all-${id}.pdf` : '' })
  },
  'post generate-consolidated-receipt': ({ school, params, account }) => {
    const id = account.child?.id ?? Number(params.student_id)
    const dues = school.fees.instalmentsOf(id, school.currentYear)
    // The empty case needs its own test: `some` is false for an empty list, so a student without
    // dues would otherwise pass as fully paid.
    if (dues.length === 0 || dues.some(balanceOf)) refuse('Some of this year’s fees are still pending.')
    school.consolidated.add(id)
    return done('The receipt is being made.')
  },
}
