/*
 * Runs the fee counter: it shows what a student owes, previews how an amount spreads over
 * instalments, stores payments, takes receipts back and saves the receipt settings. Amounts from a
 * form pass through `amountIn` before they reach the ledger in `school.fees`. Storing a payment
 * needs a fixed order: the checks on the instalment and amount run first, then `paymentIn` claims
 * the receipt number, then the ledger records the payment.
 */
import { type Ask, done, found, type Rows, refuse, reply, required } from '../ask'
import type { School } from '../school'
import { balanceOf, type Instalment, type Payment, receiptsOf, totalsOf } from '../school/fees'
import { amountText, paiseOf } from '../school/money'
import { saveFile } from '../school/profiles'
import { idsIn, paymentModes } from './pickers'

/**
 * This is a proposal for the form. The number is claimed by `takeNumber` in `paymentIn`, which
 * works on whatever number the form sends back.
 */
export const nextReceiptNo = ({ fees, feeSettings }: School) =>
  fees.freeNumber(feeSettings.fee_receipt_prefix)

/** In paise. */
export const amountIn = (text: unknown) =>
  paiseOf(`${text}`) || refuse('The amount must be a number above 0.')

/** What a form of the counter tells of a payment. Its receipt number is used up by this, so it comes last. */
export function paymentIn({ school, params }: Ask, remark = ''): Partial<Payment> {
  const { receipt_no, receipt_date, payment_mode } = required(
    params,
    'receipt_no',
    'receipt_date',
    'payment_mode',
  )
  // The form counts modes from 1, so 1 picks the first entry. A 0, a number past the end or a text
  // that is no number finds nothing and is refused.
  const mode = paymentModes[Number(payment_mode) - 1] ?? refuse('This payment mode is not known.')
  // Trimmed before it is claimed, so the same number with a space after it doesn't pass as a new
  // one.
  const number = receipt_no.trim()
  // `takeNumber` tests and claims in one step. The mode is checked above it so that a refused mode
  // doesn't cost a receipt number.
  if (!school.fees.takeNumber(number)) refuse(`The receipt number ${number} has already been used.`)
  // A cheque is known by its own number, and other modes by the reference. The field that doesn't
  // fit the mode is ignored.
  const reference = (mode === 'Cheque' ? params.cheque_no : params.reference_no) ?? ''
  return { number, date: Number(receipt_date), mode, reference, remark }
}

/** The form adds the fine and takes off the discount, which the ledger's amounts hold already. */
function partsOf(due: Instalment) {
  // After a part payment less may be owed than the fine: with a fine of 100 and a balance of 60,
  // the fine shown is 60 and not 100.
  const fine = Math.min(due.fine, balanceOf(due))
  // With a balance of 1,050, a fine of 100 and a discount of 50 this sends 1,000. The form's own
  // 1,000 + 100 - 50 then arrives at 1,050 again.
  return { fine, balance: balanceOf(due) - fine + due.discount }
}

/** Collecting instalments at the office, taking them back, and the settings of receipts. */
export const feeCounter: Rows = {
  'get student-fee-show': ({ school, params }) => {
    const student = found(school.students, params.student_id)
    const dues = school.fees.instalmentsOf(student.id, Number(params.year) || school.currentYear)
    return {
      student_id: student.id,
      receipt_no: nextReceiptNo(school),
      pending_fee: totalsOf(dues).pending_fee,
      arr_class_fee_type: [1, 2, 3].map(fee_type_id => ({
        fee_type_id,
        class_fee_config_id: student.class.id * 10 + fee_type_id,
      })),
      scheduledata: [
        { id: '', name: 'Select' },
        ...dues.filter(balanceOf).map(({ id, name }) => ({ id: String(id), name })),
      ],
    }
  },
  'get student-fee-schedule-deduct-list': ({ school, params }) => {
    const { heads, discount } = found(school.fees.instalments, params.schedule_id)
    return reply(heads, { fee_discount_amount: amountText(discount) })
  },
  'get student-schedule-late-fee': ({ school, params }) => {
    const due = found(school.fees.instalments, params.student_fee_schedule_id)
    const { fine, balance } = partsOf(due)
    return reply([], {
      fineAmount: amountText(fine),
      installment_amount: amountText(due.amount - due.fine + due.discount),
      balance_amount: amountText(balance),
    })
  },
  'get student-fee-advance-installment-detail': ({ school: { fees }, params }) => {
    const first = found(fees.instalments, params.installment_id)
    // Each row shows one instalment that the amount reaches, with its part. The chosen one leaves
    // `advance_amount` blank, since its part is no advance. It is told apart by identity, so
    // `first` must be the very object that `spread` hands back.
    const reached = fees.spread(first, amountIn(params.collect_amount)).map(({ due, part }) => ({
      fine_amount: amountText(partsOf(due).fine),
      advance_amount: due === first ? '' : amountText(part),
      total_amount: amountText(part),
    }))
    return reply(reached, { pending_fee: amountText(fees.payableNow(first)) })
  },
  'post student-fee-store': ask => {
    const { school, params } = ask
    const due = found(school.fees.instalments, params.class_fee_schedule_id)
    const amount = amountIn(params.total_collect_amount)
    // Params are texts, so the id is turned into text before comparing. Without this check a
    // payment could land on an instalment of a student other than the one named in the form.
    if (String(due.studentId) !== params.student_id) refuse('This schedule is another student’s.')
    // Tested before the limit, so a paid schedule gets its own message instead of the one about a
    // too large amount.
    if (!balanceOf(due)) refuse('This schedule has already been paid.')
    if (amount > school.fees.payableNow(due)) refuse('The amount is more than the pending fee.')
    // Comes after the refusals above, because it claims the receipt number: an amount over the
    // limit must not use one up.
    const payment = paymentIn(ask, params.admin_remark)
    // A cheque starts as 'Pending'. For other modes the spread of `false` adds no field, which is
    // why the receipt table falls back to 'Collected'.
    school.fees.payInstalment(due, amount, {
      ...payment,
      ...(payment.mode === 'Cheque' && { cheque: 'Pending' }),
    })
    return done('The fee has been collected.')
  },

  'get delete-student-fee-table-data': ({ school, page }) => {
    // Built once, so each receipt finds its student by id without a search through the whole list.
    const students = new Map(school.students.map(student => [student.id, student]))
    const receipts = receiptsOf(school.fees.ofYear(school.currentYear, school.students)).reverse()
    return page(
      receipts.map(({ id, studentId, cheque }) => {
        const student = students.get(studentId)
        return {
          student_fee_id: id,
          avatar: student?.image ?? '',
          student_name: student?.name,
          class: student?.class.name,
          section: student?.section.name,
          status: cheque ?? 'Collected',
        }
      }),
    )
  },
  'post remove-student-fee': ({ school, params }) => {
    const { student_fee_id } = required(params, 'student_fee_id', 'reason')
    const receipts = receiptsOf(school.fees.instalments)
    // All ids are looked up before the first receipt is taken back, so a lookup that fails partway
    // leaves the ledger as it was.
    for (const { id, studentId } of idsIn(student_fee_id).map(id => found(receipts, id))) {
      school.fees.takeBack(id)
      // The student's consolidated entry goes too, so that it doesn't outlast the receipt. A
      // second receipt of the same student finds nothing left to delete, which does no harm.
      school.consolidated.delete(studentId)
    }
    return done('The fee has been deleted.')
  },

  'post fee-setting-update': ({ school: { feeSettings }, params, files }) => {
    // Files are spread last, so a saved file wins over a text field of the same name.
    const sent = { ...params, ...Object.fromEntries(files.map(file => [file.field, saveFile(file)])) }
    // Looping over the existing settings ignores fields they don't know. A missing field keeps its
    // old value, while an empty text counts as sent and replaces it.
    for (const name of Object.keys(feeSettings)) feeSettings[name] = sent[name] ?? feeSettings[name]
    return done('The settings have been saved.')
  },
}
