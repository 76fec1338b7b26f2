/*
 * Keeps additional fees in two layers: the fee as defined, and one bill for each student who owes
 * it, tied to the fee by `feeId`. Defining a fee bills nobody; allocating or assigning it does,
 * and the bill then carries its own name, amount and due date. Whether a bill is paid is read from
 * its balance, where zero means paid. From then on its amount is fixed, and neither the bill nor
 * its fee can be removed. The lists for students and reports are worked out from the bills at each
 * request.
 */
import {
  type Ask,
  done,
  found,
  nextId,
  type Params,
  type Rows,
  refuse,
  remove,
  reply,
  required,
} from '../ask'
import type { School, Student } from '../school'
import type { AdditionalFee } from '../school/additionalFees'
import { BILLED_AHEAD, balanceOf, type Due, totalsOf } from '../school/fees'
import { amountText } from '../school/money'
import { now } from '../school/time'
import { receiptOf } from './familyFees'
import { amountIn, nextReceiptNo, paymentIn } from './feeCounter'
import { idsIn } from './pickers'

const categoriesOf = ({ lists }: School) => lists['additional-fee-category'].rows
/**
 * The fee may be missing, because `billRow` looks it up by id. The name is then empty.
 */
const categoryOf = (school: School, fee?: AdditionalFee) =>
  categoriesOf(school).find(({ id }) => id === fee?.category_id)?.name ?? ''
const billsOf = ({ fees }: School, { id }: AdditionalFee) =>
  fees.additional.filter(({ feeId }) => feeId === id)

/**
 * Hands the bill back while something is owed, so it can wrap a lookup in the middle of an
 * expression.
 */
const unpaid = (bill: Due) => (balanceOf(bill) ? bill : refuse('This bill has already been paid.'))

/**
 * Storing and updating share these fields. The id, the status and the creation time are not among
 * them, so an update leaves those alone.
 */
function fieldsIn(school: School, params: Params) {
  const { fee_name, fee_type_id, start_date, category_id } = required(
    params,
    'fee_name',
    'fee_type_id',
    'start_date',
    'category_id',
  )
  // `found` ties the fee to an existing category. The amount is read as a number and kept as text,
  // which is why `allocate` is given `amountIn(fee.amount)` later.
  return {
    fee_name,
    fee_type_id,
    category_id: found(categoriesOf(school), category_id).id,
    duration: params.duration ?? '',
    start_date: Number(start_date),
    amount: amountText(amountIn(params.amount)),
    message: params.message ?? '',
    generate_receipt: params.generate_receipt,
    new_receipt: Number(params.new_receipt),
  }
}

/** A student has one bill of a fee, however often it is given. */
function allocate(school: School, fee: AdditionalFee, { id: studentId }: Student, amount: number) {
  // A repeated allocation is passed over silently: a bill of 250 stays at 250, even if 300 is
  // given now.
  if (billsOf(school, fee).some(bill => bill.studentId === studentId)) return
  // `billRow` subtracts the same `BILLED_AHEAD` to get back to the start date, so the two must
  // stay in step.
  school.fees.bill({
    feeId: fee.id,
    studentId,
    yearId: school.currentYear,
    name: fee.fee_name,
    amount,
    dueDate: fee.start_date + BILLED_AHEAD,
  })
}

/**
 * With three bills, one of them paid, a student shows 3 fees and 2 pending. Students without a
 * bill are dropped before paging, so they take up no places on a page.
 */
function billedStudents({ school, page }: Ask) {
  const rows = school.students.map(student => {
    const bills = school.fees.additional.filter(({ studentId }) => studentId === student.id)
    return {
      student_id: student.id,
      student_name: student.name,
      class_name: student.class.name,
      section_name: student.section.name,
      fees: bills.length,
      pending_fees: bills.filter(balanceOf).length,
    }
  })
  return page(rows.filter(({ fees }) => fees > 0))
}

function billRow(school: School, bill: Due) {
  // The last payment speaks for the bill, but only once nothing is owed. Until then the receipt
  // columns and the description stay null, even after a part payment.
  const payment = balanceOf(bill) ? undefined : bill.payments.at(-1)
  return {
    id: bill.id,
    fee_name: bill.name,
    category: categoryOf(
      school,
      school.additionalFees.find(({ id }) => id === bill.feeId),
    ),
    created_at: bill.dueDate - BILLED_AHEAD,
    due_date: bill.dueDate,
    amount: amountText(bill.amount),
    fee_paid: payment ? 1 : null,
    receipt_date: payment?.date ?? null,
    receipt_no: payment ? (payment.number ?? payment.id) : null,
    description: payment?.remark ?? null,
    receipt: payment ? receiptOf(payment) : null,
  }
}

/**
 * Lists of rows arrive as JSON text in one parameter. A missing parameter counts as an empty list.
 */
const recordsIn = <Row>(text = '[]') => JSON.parse(text) as Row[]

/** Additional fees from their definition to their receipts. Parents read the same bills. */
export const additionalFees: Rows = {
  'get additional-fee-category-dropdown': ({ school }) =>
    categoriesOf(school)
      .filter(({ status }) => status === '1')
      .map(({ id, name }) => ({ id, name })),
  'post additional-fee-category-change-status': ({ school, params }) => {
    const category = found(categoriesOf(school), params.id)
    // Switching off only takes the category out of the dropdown. Fees that have it still show its
    // name, since `categoryOf` does not look at the status.
    category.status = category.status === '1' ? '0' : '1'
    return done('The status has been changed.')
  },

  'get additional-fee-table-data': ({ school, page }) =>
    page(school.additionalFees.map(fee => ({ ...fee, category_name: categoryOf(school, fee) }))),
  'get additional-fee-edit': ({ school, params }) => [found(school.additionalFees, params.id)],
  'get additional-fee-dropdown': ({ school, params }) =>
    school.additionalFees
      .filter(({ category_id }) => !params.category_id || String(category_id) === params.category_id)
      .map(({ id, fee_name, amount }) => ({ id, name: fee_name, amount })),
  'post additional-fee-store': ({ school, params }) => {
    const id = nextId(school.additionalFees)
    // The newest fee goes to the front. `fieldsIn` runs before `unshift`, so refused input adds
    // nothing.
    school.additionalFees.unshift({ ...fieldsIn(school, params), id, status: '1', created_at: now() })
    return done('Saved successfully.')
  },
  'post additional-fee-update': ({ school, params }) => {
    // Both arguments are worked out before anything is written, so refused input leaves the fee as
    // it was.
    const fee = Object.assign(found(school.additionalFees, params.id), fieldsIn(school, params))
    // Bills carry their own copy of the name, so a new name has to be handed on. Their amounts and
    // due dates stay as billed.
    for (const bill of billsOf(school, fee)) bill.name = fee.fee_name
    return done('Updated successfully.')
  },
  'post additional-fee-destroy': ({ school, params }) => {
    const bills = billsOf(school, found(school.additionalFees, params.id))
    // Checked before the first removal: a single paid bill keeps the fee and all its bills. A fee
    // without bills passes, since `every` holds for an empty list.
    if (!bills.every(balanceOf)) refuse('Some students have already paid this fee.')
    // `bills` is a filtered copy, so the stored list can shrink while this loop runs.
    for (const { id } of bills) remove(school.fees.additional, String(id))
    remove(school.additionalFees, params.id)
    return done('Deleted successfully.')
  },

  'get additional-fee-show': ({ school, params }) => {
    const fee = found(school.additionalFees, params.id)
    // A bill whose student is not found yields an empty list, which `flatMap` turns into no row at
    // all.
    const studentData = billsOf(school, fee).flatMap(bill => {
      const student = school.students.find(({ id }) => id === bill.studentId)
      if (!student) return []
      return {
        id: bill.id,
        name: student.name,
        class_name: student.class.name,
        section_name: student.section.name,
        additional_fee_amount: amountText(bill.amount),
      }
    })
    return reply([{ ...fee, receipt_no: nextReceiptNo(school) }], { studentData })
  },
  'post additional-fee-update-student-data': ({ school, params }) => {
    // The rows are looked up among this fee's bills only, so the id of another fee's bill is not
    // found.
    const bills = billsOf(school, found(school.additionalFees, params.id))
    for (const { id, amount } of recordsIn<{ id: number; amount: string }>(params.fee_data))
      unpaid(found(bills, String(id))).amount = amountIn(amount)
    return done('Updated successfully.')
  },
  'get additional-fee-student-allocate-list': ({ school, page }) =>
    page(
      school.students.map(student => ({
        student_id: student.id,
        name: student.name,
        category_name: 'General',
        username: student.code,
        class_name: student.class.name,
        section_name: student.section.name,
        status: student.status,
      })),
    ),
  'post additional-fee-student-allocate-store': ({ school, params }) => {
    const fee = found(school.additionalFees, params.additional_fee_id)
    // All students are looked up before the first bill is made, so one unknown id leaves nobody
    // billed.
    for (const student of idsIn(params.student_id).map(id => found(school.students, id)))
      allocate(school, fee, student, amountIn(fee.amount))
    return done('The fee has been allocated.')
  },
  'post additional-fee-student-deallocate-destroy': ({ school, params }) => {
    const bills = billsOf(school, found(school.additionalFees, params.additional_fee_id))
    // These ids name bills, not students. All are found and checked as unpaid before the first one
    // is removed.
    for (const { id } of idsIn(params.id).map(id => unpaid(found(bills, id))))
      remove(school.fees.additional, String(id))
    return done('The student has been deallocated.')
  },
  'get class-config-type-drop-down': () => [
    { id: 1, name: 'Regular' },
    { id: 2, name: 'Sibling' },
  ],
  'post assign-fee-multiple-additional-fee': ({ school, params }) => {
    const student = found(school.students, required(params, 'class_config_type_id', 'student_id').student_id)
    // Rows without a chosen fee are skipped: a row with fee 4 and one with an empty `fee_id` make
    // one charge. Fees and amounts are all settled before any bill is made.
    const charges = recordsIn<{ fee_id: number | ''; amount: string }>(params.additional_fee_data)
      .filter(({ fee_id }) => fee_id)
      .map(({ fee_id, amount }) => ({
        fee: found(school.additionalFees, String(fee_id)),
        amount: amountIn(amount),
      }))
    // The bill takes the amount entered for this student, which may differ from the fee's own.
    for (const { fee, amount } of charges) allocate(school, fee, student, amount)
    return done('The fees have been assigned.')
  },

  'get additional-fee-view-table-data': billedStudents,
  'get additional-fee-report-table-data': billedStudents,
  'get additional-student-fee-view-table-data': ({ school, params, page }) => {
    // The filter makes a new list, so the `reverse` below does not turn the stored one around.
    const bills = school.fees.additional.filter(({ studentId }) => String(studentId) === params.student_id)
    const { total_fee, collect_fee, pending_fee } = totalsOf(bills)
    return page(
      bills.reverse().map(bill => billRow(school, bill)),
      { total_amount: total_fee, collected_amount: collect_fee, pending_amount: pending_fee },
    )
  },
  'get additional-fee-data': ({ school, params }) => {
    const bill = found(school.fees.additional, params.id)
    return [{ id: bill.id, receipt_no: nextReceiptNo(school), amount: amountText(bill.amount) }]
  },
  'post additional-fee-collect': ask => {
    const { fees } = ask.school
    const bill = unpaid(found(fees.additional, ask.params.id))
    // Pays the whole balance, so one collection settles the bill, and `unpaid` refuses a second.
    fees.pay(bill, balanceOf(bill), paymentIn(ask, ask.params.remark))
    return done('The fee has been collected.')
  },
}
