import { type Ask, done, found, matching, type Rows, refuse, required } from '../ask'
import type { Attendance } from '../school/attendance'
import { day, dayText, now } from '../school/time'
import { isWeeklyHoliday } from './attendanceSettings'
import { idsIn, studentsIn } from './pickers'
import { absenceRow } from './schoolDay'
import { dayOnBoard, ownLeaveRow } from './staffHome'

/** The marking screens' codes: taken, present, absent, half a day's leave. */
const codes: Partial<Record<Attendance, string>> = {
  Present: '1',
  'Present-late': '1',
  Absent: '2',
  'Half day': '3',
}
const values: Record<string, Attendance> = { 0: 'Not Taken', 1: 'Present', 2: 'Absent', 3: 'Half day' }

const clock = (at?: number) => (at ? new Date(at * 1000).toTimeString().slice(0, 8) : null)
const dateIn = ({ params }: Ask) => Number(params.date) || now()

interface Person {
  id: number
  name: string
  image: string
}

function rowOf({ school }: Ask, { id, name, image }: Person, at: number) {
  const value = school.register.of(id, at)
  const times = school.register.timesOf(id, at)
  return {
    id,
    name,
    avatar: image,
    status: codes[value] ?? '0',
    in_time: clock(times.in),
    out_time: clock(times.out),
  }
}

function notOnHolidays(ask: Ask, who: Parameters<typeof isWeeklyHoliday>[2]) {
  const value = ask.school.register.of(0, dateIn(ask))
  if (value === 'Weekly holiday' || value === 'Holiday') refuse(value)
  if (isWeeklyHoliday(ask.school, dateIn(ask), who)) refuse('Weekly holiday')
}

function onlyOwnSection({ school, params: { class_id, section_id } }: Ask) {
  if (!section_id) return
  if (!found(school.classes, class_id).sections.some(({ id }) => String(id) === section_id))
    refuse('This section belongs to another class.')
}

/** Rows come back as they were sent out, with the marks that were set. */
function store(ask: Ask, sent: string | undefined) {
  const rows = JSON.parse(sent || '[]') as {
    id: number
    status?: string
    in_time?: string
    out_time?: string
  }[]
  if (!rows.length) refuse('Please choose at least one person.')
  const at = Number(required(ask.params, 'date').date)
  const timeOf = (text?: string | null) =>
    text ? Math.floor(new Date(`${dayText(at)}T${text}`).getTime() / 1000) : undefined
  for (const { id, status = '', in_time, out_time } of rows) {
    ask.school.register.set(Number(id), at, {
      value: values[status],
      in: timeOf(in_time),
      out: timeOf(out_time),
    })
  }
  return done('Attendance saved.')
}

function report({ school, params }: Ask, people: Person[]) {
  const month = Number(params.month_id) || new Date().getMonth() + 1
  // A school year runs from April to March.
  const begun = Number.parseInt(found(school.years, params.year || String(school.currentYear)).name, 10)
  const year = begun + (month < 4 ? 1 : 0)
  const from = Math.floor(new Date(year, month - 1, 1).getTime() / 1000)
  const to = Math.floor(new Date(year, month, 0).getTime() / 1000)
  const rows = people.map(({ id, name }) => ({
    ...Object.fromEntries(school.register.days(id, from, to).map(({ value }, index) => [index + 1, value])),
    name,
  }))
  return [{ name: 'Name' }, ...rows]
}

function share({ school }: Ask, people: Person[]) {
  const at = dayOnBoard(school.register, people)
  const present = people.filter(({ id }) => codes[school.register.of(id, at)] === '1').length
  return { present, absent: people.length - present }
}

/** Marking and reading the attendance of students and staff. */
export const attendance: Rows = {
  'get student-attendance-show': ask => {
    notOnHolidays(ask, { classId: ask.params.class_id })
    const rows = studentsIn(ask, ask.params).map(student => ({
      ...rowOf(ask, student, dateIn(ask)),
      student_id: student.id,
      student_code: student.code,
    }))
    return ask.page(rows)
  },
  'get staff-attendance-show': ask => {
    notOnHolidays(ask, 'staff')
    const rows = ask.school.staff.map(staff => ({ ...rowOf(ask, staff, dateIn(ask)), staff_id: staff.id }))
    return ask.params.perPage ? ask.page(rows) : rows
  },
  'post student-attendance-store': ask => {
    onlyOwnSection(ask)
    return store(ask, ask.params.student_data)
  },
  'post staff-attendance-store': ask => store(ask, ask.params.staff_data),
  'get history-staff-attendance-table-data': ({ school, params, page }) => {
    const [from, to] = [Number(params.start_date) || day(-14), Number(params.end_date) || now()]
    const staff = matching(school.staff, params.search)
    const rows = staff.flatMap(({ id, name, image }) =>
      school.register.days(id, from, to).flatMap(({ at }) => {
        const times = school.register.timesOf(id, at)
        if (!times.in) return []
        return [
          { staff_name: name, avatar: image, in_time: clock(times.in), out_time: clock(times.out), date: at },
        ]
      }),
    )
    return page(rows.sort((one, other) => other.date - one.date))
  },
  'get student-overall-attendance': ask => ({
    studentAttendance: share(ask, ask.school.students),
    staffAttendance: share(ask, ask.school.staff),
  }),
  'get student-attendance-report': ask => report(ask, studentsIn(ask, ask.params)),
  'get staff-attendance-report': ask => report(ask, ask.school.staff),

  'get absentee-form-table-data': ({ school, page }) =>
    page(
      school.absences.map(absence => ({
        ...absenceRow(absence),
        student_name: absence.student.name,
        class_name: absence.student.class.name,
        section_name: absence.student.section.name,
      })),
    ),
  'get absentee-form-show': ({ school, params }) => {
    const absence = found(school.absences, params.id)
    return [
      {
        ...absenceRow(absence),
        reply_status: absence.reply ? '1' : '0',
        replied_by: absence.repliedBy ?? '',
      },
    ]
  },
  'post absentee-form-reply': ({ school, params, account }) => {
    const { reply_msg } = required(params, 'reply_msg')
    const answer = { reply: reply_msg, repliedAt: now(), repliedBy: account.user.name }
    Object.assign(found(school.absences, params.id), answer)
    return done('The parents have been told.')
  },

  'get rfid-device-dropdown': () => [
    { id: 1, name: 'Main gate' },
    { id: 2, name: 'Daycare door' },
  ],
  'get rfid-student-table-data': ask => {
    return ask.page(
      matching(studentsIn(ask, ask.params), ask.params.search).map(student => ({
        id: student.id,
        name: student.name,
        avatar: student.image,
        class_name: student.class.name,
        section_name: student.section.name,
        card_number: ask.school.cards.get(student.id) ?? '',
      })),
    )
  },
  'get rfid-staff-table-data': ({ school, params, page }) => {
    const designations = idsIn(params.designation_id).map(id => found(school.lists.designation.rows, id).name)
    return page(
      matching(school.staff, params.search)
        .filter(({ designation }) => !designations.length || designations.includes(designation))
        .map(({ id, name, image, designation, email, phone }) => ({
          id,
          name,
          avatar: image,
          designation,
          email,
          phone,
          card_number: school.cards.get(id) ?? '',
        })),
    )
  },
  'post rfid-student-store': ask => assignCard(ask, ask.params.student_id),
  'post rfid-staff-store': ask => assignCard(ask, ask.params.staff_id),
}

function assignCard({ school, params }: Ask, personId: string | undefined) {
  const { card_number } = required(params, 'card_number')
  const owner = [...school.cards].find(([id, card]) => card === card_number && String(id) !== personId)
  if (owner) refuse('This card belongs to somebody else.')
  school.cards.set(Number(personId), card_number)
  return done('The card has been assigned.')
}

/** What families and the staff both ask. Children mark themselves with the school's code; the staff marks them by theirs. */
export const studentMarks: Rows = {
  'get student/absent/list': ({ school, account: { child, staff }, page }) =>
    page(
      child
        ? school.absences.filter(({ student }) => student.id === child.id).map(absenceRow)
        : school.leaves.filter(leave => leave.staff === staff).map(ownLeaveRow),
    ),
  'post student-attendance-update-in-out': ({ school, params, account }) => {
    const { mark_status, school_id } = required(params, 'student_id', 'mark_status', 'school_id')
    const student = found(account.child ? [account.child] : school.students, params.student_id)
    if (school_id !== String(school.appData.school_id)) refuse('This code belongs to another school.')
    const status = mark_status === 'out' ? 'out' : 'in'
    if (school.register.timesOf(student.id, now())[status]) refuse(`Already marked ${status} today.`)
    school.register.mark(student.id, status, now())
    return done(`${student.name} is marked ${status}.`)
  },
}
