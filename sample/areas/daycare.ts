/*
 * Runs the daycare: categories with their rates, the allocation of children to them, visits in and
 * out, and bills. A child's category is stored by name on the student and on the account's user,
 * and allocate keeps the two in step. Visits feed figuresOf, which works out the time and charges
 * of a period; one route previews these figures and another uses them for a pending bill. Visit
 * times are in seconds and bill amounts in hundredths, and both are converted where rows go out.
 */
import { type Ask, done, type FamilyAsk, found, nextId, type Rows, refuse, remove, required } from '../ask'
import type { School, Student } from '../school'
import {
  type DaycareBill,
  type DaycareCategory,
  type DaycareVisit,
  netOf,
  receiptNumberOf,
  totalOf,
} from '../school/daycare'
import { amountText, paiseOf, sum } from '../school/money'
import { now } from '../school/time'
import { idsIn, studentsIn } from './pickers'

/** "09:05 am" */
function clockText(seconds: number) {
  const date = new Date(seconds * 1000)
  // The remainder is 0 for both midnight and noon, which || 12 makes 12. So 00:05 gives "12:05 am"
  // and 13:05 gives "01:05 pm".
  const [hour, minute] = [date.getHours() % 12 || 12, date.getMinutes()].map(part =>
    String(part).padStart(2, '0'),
  )
  return `${hour}:${minute} ${date.getHours() < 12 ? 'am' : 'pm'}`
}

/** The child of a visit or a bill, which may have left the school since. */
const childOf = (
  { students, deletedStudents, formerStudents }: School,
  { studentId }: { studentId: number },
) => [students, deletedStudents, formerStudents].flat().find(({ id }) => id === studentId)

/**
 * A child that wasn't found leaves these fields undefined, so a visit or bill still gets its row.
 */
const personRow = (child: Student | undefined) => ({
  student_id: child?.id,
  student_name: child?.name,
  avatar: child?.image,
  father_mobile: child?.phone,
})

export const visitRow = (school: School, visit: DaycareVisit) => ({
  ...personRow(childOf(school, visit)),
  in_out_id: visit.id,
  in_date: visit.cameAt,
  in_time: clockText(visit.cameAt),
  out_date: visit.leftAt ?? '',
  out_time: visit.leftAt ? clockText(visit.leftAt) : '',
})

/**
 * Started hours aren't counted in total_hour: 150 minutes read "2 hours", and a bill without
 * minutes shows no hours at all. The receipt file is named once the bill is paid.
 */
export const billRow = (school: School, bill: DaycareBill) => ({
  ...personRow(childOf(school, bill)),
  student_day_care_bill_id: bill.id,
  category_name: bill.category,
  from_date: bill.from,
  to_date: bill.to,
  total_hour: bill.minutes ? `${Math.floor(bill.minutes / 60)} hours` : '',
  charge: amountText(bill.lines.overdue),
  discount: amountText(bill.discount),
  net_amount: amountText(netOf(bill)),
  receipt_file: bill.status === 'paid' ? `/files/document/daycare-receipt-${bill.id}.pdf` : '',
})

const billsThatAre =
  (status: DaycareBill['status']) =>
  ({ school, page }: Ask) =>
    page(school.daycare.bills.filter(bill => bill.status === status).map(bill => billRow(school, bill)))

/** Whether a child passes the search and the category filter of a list. */
function isAsked({ school, params }: Ask, child: Student | undefined) {
  const category = params.category_id && found(school.daycare.categories, params.category_id)
  // Without a child the optional chain gives undefined, so the row is left out even when nothing
  // is searched for.
  const isFound = child?.name.toLowerCase().includes((params.student_name ?? '').trim().toLowerCase())
  return isFound && (!category || child?.daycare === category.name)
}

/**
 * A visit without leftAt means the child is still here. Marking in relies on this to keep a child
 * from getting a second open visit.
 */
const isHere = ({ daycare }: School, { id }: Student) =>
  daycare.visits.some(({ studentId, leftAt }) => studentId === id && !leftAt)

function allocate({ accounts }: School, student: Student, category: string) {
  student.daycare = category
  // The accounts hold the category a second time, so each one linked to this very student object
  // is updated too.
  for (const { child, user } of accounts) if (child === student) user.daycare_category = category
}

const allocationRow = ({ name, image, class: { name: class_name }, section }: Student) => ({
  name,
  avatar: image,
  class_name,
  section_name: section.name,
})

function categoryFields({ school, params }: Ask, own?: DaycareCategory) {
  const { name, rate, unit, extra_charge } = required(params, 'name', 'rate', 'unit', 'extra_charge')
  // Checked before the fields are stored, since figuresOf later calculates with these texts.
  if ([rate, unit, extra_charge].map(paiseOf).some(Number.isNaN)) refuse('Rates and hours must be numbers.')
  const isTaken = school.daycare.categories.some(each => each !== own && each.name === name)
  if (isTaken) refuse('The name has already been taken.')
  return { name, rate, unit, extra_charge }
}

/**
 * In hundredths: the bill form gets it as 15,000 / 100 = 150.
 */
const LATE_FEE = 15_000
const A_DAY = 86_400

/** What a period costs a child by its category. Time beyond the day's hours is paid by the started hour. */
function figuresOf({ school, params }: Ask) {
  const { student_id, from_date, to_date } = required(params, 'student_id', 'from_date', 'to_date')
  const [from, to] = [Number(from_date), Number(to_date)]
  if (to < from) refuse('The to date must not be before the from date.')
  const child = found(school.students, student_id)
  const { categories, visits, bills } = school.daycare
  const category =
    categories.find(({ name }) => name === child.daycare) ?? refuse('This child has no category.')
  // A visit belongs to the period by its arrival. The end is widened by a day, so equal from and
  // to still cover one whole day, and an arrival at exactly to + A_DAY falls outside. A visit
  // without leftAt counts as 0 minutes, because its end defaults to its start.
  const stays = visits
    .filter(({ studentId, cameAt }) => studentId === child.id && cameAt >= from && cameAt < to + A_DAY)
    .map(({ cameAt, leftAt = cameAt }) => Math.round((leftAt - cameAt) / 60))
  // Extra time is taken stay by stay, so a short stay doesn't make up for a long one. With a unit
  // of 8 hours, stays of 500 and 400 minutes give 20 and 0.
  const extraMinutes = sum(stays.map(stay => Math.max(0, stay - Number(category.unit) * 60)))
  // The fee is flat: one approved bill past its due time is enough, more of them add nothing, and
  // pending or paid bills don't count.
  const isLate = bills.some(
    bill => bill.studentId === child.id && bill.status === 'approved' && bill.due < now(),
  )
  // minutes holds the full time, extra minutes included. The extra minutes of the whole period are
  // added up before rounding, so 61 of them cost 2 hours at extra_charge.
  return {
    child,
    category,
    from,
    to,
    minutes: sum(stays),
    extraMinutes,
    extra: Math.ceil(extraMinutes / 60) * paiseOf(category.extra_charge),
    overdue: isLate ? LATE_FEE : 0,
  }
}

/** The daycare's categories, its children's coming and going, and their bills. */
export const daycare: Rows = {
  'get daycare-category-table-data': ({ school, page }) => page(school.daycare.categories),
  'get daycare-category-edit': ({ school, params }) => [found(school.daycare.categories, params.id)],
  'post daycare-category-store': ask => {
    const { categories } = ask.school.daycare
    categories.push({ id: nextId(categories), ...categoryFields(ask) })
    return done('The category has been added.')
  },
  'post daycare-category-update': ask => {
    const { school, params } = ask
    const category = found(school.daycare.categories, params.id)
    const fields = categoryFields(ask, category)
    // This has to come before Object.assign, while category.name is still the old name that the
    // children hold.
    for (const child of school.students)
      if (child.daycare === category.name) allocate(school, child, fields.name)
    Object.assign(category, fields)
    return done('The category has been updated.')
  },
  'post daycare-category-destroy': ({ school, params }) => {
    const { categories } = school.daycare
    const ids = idsIn(params.id)
    // This loop checks every chosen category before the next one removes any, so a refusal leaves
    // the whole selection in place.
    for (const { name } of ids.map(id => found(categories, id))) {
      if (school.students.some(child => child.daycare === name))
        refuse(`Children are still allocated to ${name}.`)
    }
    for (const id of ids) remove(categories, id)
    return done('Deleted successfully.')
  },

  'get allocate-student-table-data': ask =>
    ask.page(
      studentsIn(ask, ask.params).map(child => ({
        ...allocationRow(child),
        student_id: child.id,
        status: child.daycare ? 'Allocated' : 'Not Allocated',
      })),
    ),
  'post allocate-student-store': ({ school, params }) => {
    const { category_id, student_id } = required(params, 'category_id', 'student_id')
    const { name } = found(school.daycare.categories, category_id)
    for (const child of idsIn(student_id).map(id => found(school.students, id))) allocate(school, child, name)
    return done('The students have been allocated.')
  },
  // A child has one allocation at most, which goes by the child's id.
  'get deallocate-student-table-data': ask =>
    ask.page(
      ask.school.students
        .filter(child => child.daycare && isAsked(ask, child))
        .map(child => ({ ...allocationRow(child), id: child.id, category: child.daycare })),
    ),
  'post deallocate-student-destroy': ({ school, params }) => {
    for (const child of idsIn(params.id).map(id => found(school.students, id))) allocate(school, child, '')
    return done('The students have been deallocated.')
  },

  'get student-in-out-history-table-data': ask =>
    ask.page(
      ask.school.daycare.visits
        .filter(visit => isAsked(ask, childOf(ask.school, visit)))
        .map(visit => ({ id: visit.id, ...visitRow(ask.school, visit) })),
    ),
  'get student-daycare-in-table-data': ask =>
    ask.page(
      ask.school.students
        .filter(child => child.daycare && !isHere(ask.school, child) && isAsked(ask, child))
        .map(personRow),
    ),
  'get student-daycare-out-table-data': ask =>
    ask.page(
      ask.school.daycare.visits
        .filter(visit => !visit.leftAt && isAsked(ask, childOf(ask.school, visit)))
        .map(visit => visitRow(ask.school, visit)),
    ),
  'post student-daycare-in-store': ({ school, params }) => {
    const child = found(school.students, params.student_id)
    if (isHere(school, child)) refuse(`${child.name} is marked in already.`)
    const { visits } = school.daycare
    visits.unshift({ id: nextId(visits), studentId: child.id, cameAt: now() })
    return done('Marked in.')
  },
  'post student-daycare-out-update': ({ school, params }) => {
    const visit = found(school.daycare.visits, params.in_out_id)
    if (visit.leftAt) refuse('This child is marked out already.')
    visit.leftAt = now()
    return done('Marked out.')
  },

  'get student-generate-bill-table-data': billsThatAre('pending'),
  'get student-generate-bill-approved-table-data': billsThatAre('approved'),
  'get student-generate-bill-paid-table-data': billsThatAre('paid'),
  'get student-generate-bill-form-data': ({ school }) => ({
    student: [
      { label: 'Select Student', value: '' },
      ...school.students.filter(child => child.daycare).map(({ id, name }) => ({ label: name, value: id })),
    ],
    receipt_number: receiptNumberOf(nextId(school.daycare.bills)),
  }),
  'get get-student-bill-data': ask => {
    // Nothing is stored here. The charges go from hundredths to whole units, and the time is
    // split, so 135 minutes become 2 hours and 15 minutes.
    const { category, minutes, extraMinutes, extra, overdue } = figuresOf(ask)
    return {
      category_name: category.name,
      monthly_charge: Number(category.rate),
      extra_charge: extra / 100,
      total_extra: extra / 100,
      charge: overdue / 100,
      tax_amount: 0,
      total_hour: Math.floor(minutes / 60),
      total_minute: minutes % 60,
      extra_hour: Math.floor(extraMinutes / 60),
      extra_mins: extraMinutes % 60,
    }
  },
  'post student-generate-bill-store': ask => {
    const { bills } = ask.school.daycare
    const { receipt_no, receipt_date } = required(
      ask.params,
      'receipt_no',
      'receipt_date',
      'month',
      'schedule',
    )
    // The form gets its proposed number from the next bill id, so two forms opened at once can
    // hold the same one; the first to be stored takes it.
    if (bills.some(bill => bill.receiptNumber === receipt_no)) refuse('This receipt number is in use.')
    const { child, category, from, to, minutes, extra } = figuresOf(ask)
    // Amounts from the form become whole hundredths: 12.5 gives 1250. A missing or non-numeric
    // field gives NaN, which || turns into 0.
    const sent = (field: string) => Math.round(Number(ask.params[field]) * 100) || 0
    // The monthly rate and the extra charge are worked out afresh, while overdue and the other
    // lines come from the form. The bill is built ahead of the checks because totalOf and netOf
    // take a bill, and it joins the list after passing both. Its due time is the receipt date,
    // which figuresOf compares with now() once the bill is approved.
    const bill: DaycareBill = {
      id: nextId(bills),
      studentId: child.id,
      category: category.name,
      receiptNumber: receipt_no,
      from,
      to,
      due: Number(receipt_date),
      minutes,
      lines: {
        monthly: paiseOf(category.rate),
        extra,
        overdue: sent('charge'),
        meal: sent('meal_charge'),
        pickup: sent('pickup_charge'),
        registration: sent('registration_fee'),
        annual: sent('annual_fee'),
      },
      discount: sent('discount'),
      status: 'pending',
    }
    if (bill.discount < 0 || bill.discount > totalOf(bill))
      refuse('The discount must lie between 0 and the total charge.')
    // The form's own sum must agree to the hundredth, so a bill isn't stored with another net
    // amount than the one sent.
    if (netOf(bill) !== sent('net_amount')) refuse('The net amount is not the sum of the charges.')
    bills.unshift(bill)
    return done('The bill has been generated.')
  },
}

/**
 * Families get the whole list of categories, with the child's own marked by comparing names, since
 * child.daycare holds a name.
 */
export const familyDaycare: Rows<FamilyAsk> = {
  'get student/get-daycare-package': ({ school, child }) =>
    school.daycare.categories.map(category => ({ ...category, isActive: child.daycare === category.name })),
}
