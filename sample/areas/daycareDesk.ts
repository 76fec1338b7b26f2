/*
 * Answers the daycare desk's requests from school.daycare and school.feedback, and changes those
 * records in place. Both bill reports read the same list and split it on the status 'paid', so
 * collecting a bill moves it from the pending report to the collection report. Collecting a bill
 * and correcting times run their checks before they write, and rely on refuse not returning. The
 * collection report sorts a filtered copy, so the school's own order of bills stays as it is.
 */
import { done, found, type Rows, refuse, required } from '../ask'
import { type DaycareBill, netOf } from '../school/daycare'
import { amountText } from '../school/money'
import { saveFile } from '../school/profiles'
import { billRow } from './daycare'

/** A receipt's number without its prefix. */
const serialOf = ({ receiptNumber }: DaycareBill) => /\d*$/.exec(receiptNumber)?.[0]

/**
 * Takes the day from date, in seconds, and puts the hour and minute on it in the local time zone.
 * A part that is not a number makes setHours return NaN, which is falsy and so ends in the
 * refusal.
 */
function timeOn(date: string, hour: string, minute: string) {
  const moment = new Date(Number(date) * 1000)
  return moment.setHours(Number(hour), Number(minute), 0, 0) / 1000 || refuse('This is not a time.')
}

/**
 * Feedback picks its mood by id: id 8 gives 8 % 6 = 2, 'Curious'. Adding or moving a mood changes
 * what existing feedback shows.
 */
const moods = ['Joyful', 'Sleepy', 'Curious', 'Homesick', 'Playful', 'Calm']

/** The daycare's desk: collecting bills, the reports, the receipts' settings and corrected times. */
export const daycareDesk: Rows = {
  'get student-generate-bill-show': ({ school, params }) => {
    const bill = found(school.daycare.bills, params.id)
    return [
      {
        month_charge: amountText(bill.lines.monthly),
        extra_charge: amountText(bill.lines.extra),
        meal_charge: amountText(bill.lines.meal),
        pickup_charge: amountText(bill.lines.pickup),
        discount: bill.discount ? amountText(bill.discount) : 'null',
        total: amountText(netOf(bill)),
        receipt_no: serialOf(bill),
      },
    ]
  },
  'post collect-student-daycare-bill': ({ school: { daycare }, params }) => {
    const { receipt_no, collected_date, payment_mode } = required(
      params,
      'receipt_no',
      'collected_date',
      'payment_mode',
    )
    const bill = found(daycare.bills, params.bill_id)
    if (bill.status === 'paid') refuse('This bill has been collected already.')
    if (bill.status === 'pending') refuse('This bill has not been approved yet.')
    if (payment_mode === '2') required(params, 'cheque_no', 'cheque_date', 'bank_name')
    // serialOf reads the digits at the end back out, so the prefix must not end in a digit itself:
    // 'DC-' and '12' give 'DC-12', and later '12' again.
    const receiptNumber = `${daycare.settings.daycare_receipt_prefix}${receipt_no}`
    // The whole number is compared, so the same serial may come again under another prefix.
    if (daycare.bills.some(other => other !== bill && other.receiptNumber === receiptNumber))
      refuse('This receipt number is in use.')
    Object.assign(bill, {
      status: 'paid',
      receiptNumber,
      payment: { date: Number(collected_date), mode: payment_mode },
    })
    return done('The bill has been collected.')
  },
  'get daycare-collection-report-table-data': ({ school, page }) =>
    page(
      school.daycare.bills
        .filter(({ status }) => status === 'paid')
        .sort((one, other) => (other.payment?.date ?? 0) - (one.payment?.date ?? 0))
        .map(bill => ({
          ...billRow(school, bill),
          receipt_no: serialOf(bill),
          receipt_no_prefix: bill.receiptNumber,
          collected_date: bill.payment?.date,
          total_collect_amount: amountText(netOf(bill)),
          payment_mode: bill.payment?.mode,
        })),
    ),
  'get daycare-pending-report-table-data': ({ school, page }) =>
    page(school.daycare.bills.filter(({ status }) => status !== 'paid').map(bill => billRow(school, bill))),

  'get daycare-setting-show': ({ school }) => school.daycare.settings,
  'post daycare-setting-update': ({ school: { daycare }, params, files }) => {
    const pictures = Object.fromEntries(files.map(file => [file.field, saveFile(file)]))
    const names = Object.keys(daycare.settings)
    // Each existing setting has to be sent, and an uploaded picture wins over a text field of the
    // same name.
    const sent = required({ ...params, ...pictures }, ...names)
    // Picking by the known names keeps stray form fields out of the settings.
    Object.assign(daycare.settings, Object.fromEntries(names.map(name => [name, sent[name]])))
    return done('The settings have been saved.')
  },

  'get daycare-report-table-data': ({ school, page }) => page(school.daycare.categories),
  'get daycare-mood-table-data': ({ school, page }) =>
    page(
      school.feedback.map(({ id, student, at }) => ({
        feedback_id: id,
        name: moods[id % moods.length],
        sender_name: student.name,
        created_at: at,
      })),
    ),

  'post student-in-out-history-update': ({ school, params }) => {
    const visit = found(school.daycare.visits, params.in_out_id)
    const { in_date, in_hour, in_minute } = required(params, 'in_date', 'in_hour', 'in_minute')
    const cameAt = timeOn(in_date, in_hour, in_minute)
    const leftAt = params.out_date ? timeOn(params.out_date, params.out_hour, params.out_minute) : undefined
    if (leftAt && leftAt < cameAt) refuse('A child can’t leave before it has come.')
    // An undefined leftAt is copied too, so a form without an out date clears an earlier leaving
    // time.
    Object.assign(visit, { cameAt, leftAt })
    return done('The times have been corrected.')
  },
}
