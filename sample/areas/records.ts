/*
 * Keeps the records of students: lists them, adds and changes them one by one or from a CSV file,
 * and moves them between the current and the deleted. Each way of saving ends in save, which works
 * out the class and section, writes the personal fields through saveForm and brings the family
 * accounts into line. A new student joins the school's list after saving, so a refused form adds
 * nobody. The ids for new students depend on the lists as they stand, which makes the order of
 * these steps matter.
 */
import {
  type Ask,
  done,
  found,
  matching,
  nextId,
  type Params,
  type Rows,
  refuse,
  reply,
  required,
} from '../ask'
import { dateIn, rowsIn } from '../csv'
import type { School, Student } from '../school'
import type { Person } from '../school/people'
import {
  addDocument,
  blankPerson,
  changePerson,
  formIn,
  recordOf,
  studentAttributes,
} from '../school/personRecords'
import { day, now } from '../school/time'
import { idsIn, studentsIn } from './pickers'

/**
 * The username comes from the account whose child is this very object; a student without an
 * account is shown the code in small letters, such as alp57 for ALP57.
 */
const studentRow =
  ({ accounts }: School) =>
  (student: Student) => ({
    id: student.id,
    name: student.name,
    username: accounts.find(({ child }) => child === student)?.username ?? student.code.toLowerCase(),
    email: student.email,
    phone: student.phone,
    avatar: student.image,
    class_name: student.class.name,
    section_name: student.section.name,
    status: student.status,
  })

export function checkPhone(phone: string) {
  // Spaces around the number are ignored, but spaces or dashes within it and a country code fail
  // the test.
  if (!/^\d{10}$/.test(phone.trim())) refuse('The phone must be 10 digits.')
}

/** Keeps all that an office's form says about a person; what it doesn't name stays. */
export function saveForm({ school, params, files }: Ask, person: Person) {
  // The check comes before anything is written, so a bad phone leaves the person as they were.
  checkPhone(required(params, 'first_name', 'phone').phone)
  const { fields, documents } = formIn(params, files)
  changePerson(school.accounts, person, fields)
  for (const document of documents) addDocument(person, document)
}

/**
 * The order of the fields matters: recordOf may replace the defaults above it, while the fields
 * below it win over what it gives. Zeros for class, section and roll become empty texts, so that
 * the form shows an empty field.
 */
const studentRecord = (student: Student, school: School) => ({
  student_data: {
    id: student.id,
    year: school.currentYear,
    student_type: student.daycare ? 'both' : 'school',
    category_id: student.daycare ? '1' : '',
    other_attributes_data: '[]',
    ...recordOf(student),
    class_id: student.class.id || '',
    section_id: student.section.id || '',
    roll_number: student.roll || '',
    admission_date: student.admitted,
    student_code: student.code,
    status: student.status,
  },
  student_document: student.documents ?? [],
})

/**
 * Stands in for the class and the section of a child who comes for daycare alone; its id 0 reaches
 * the form as an empty text.
 */
const nowhere = { id: 0, name: '' }

/**
 * Finds the class and section that the form names. Just a daycare child may go without, and once a
 * section is sent it is looked up like any other.
 */
function placeIn({ school, params }: Ask) {
  if (params.student_type === 'daycare' && !params.section_id) return { class: nowhere, section: nowhere }
  const chosen = found(school.classes, params.class_id)
  // The section is sought within the chosen class, so one that belongs to another class is not
  // found.
  const section = found(chosen.sections, params.section_id)
  return { class: { id: chosen.id, name: chosen.name }, section }
}

/**
 * Deleted students count as well, because they can be restored and would otherwise meet a new
 * student with the same id.
 */
const nextStudent = (school: School) => nextId([...school.students, ...school.deletedStudents])

/**
 * Both calls of nextStudent see the same lists, as nothing is added in between, so the id and the
 * code agree: id 58 goes with ALP58.
 */
const newStudent = (ask: Ask): Student => ({
  ...blankPerson(nextStudent(ask.school)),
  ...placeIn(ask),
  code: `ALP${nextStudent(ask.school)}`,
  roll: 0,
  father: '',
  mother: '',
  admitted: now(),
  daycare: '',
  status: 'Active',
})

function save(ask: Ask, student: Student) {
  // These fields are taken out of what saveForm gets, because the place, the code, the roll number
  // and the admission date are set by their own rules below.
  const { id, class_id, section_id, admission_number, admission_date, roll_number, ...params } = ask.params
  // Worked out before the first change, so a form with an unknown class or section stops here and
  // leaves the record whole.
  const place = placeIn(ask)
  saveForm({ ...ask, params }, student)
  // An empty admission number or date keeps the old value, but a missing roll number becomes 0.
  Object.assign(student, place, {
    code: admission_number || student.code,
    roll: Number(roll_number) || 0,
    admitted: Number(admission_date) || student.admitted,
  })
  // A form that doesn't name the type leaves the daycare as it is; 'school' ends it and any other
  // type starts it.
  if (params.student_type) student.daycare = params.student_type === 'school' ? '' : 'After School Care'
  // An account's user holds its own copy of the class and section, which would go stale if just
  // the student changed.
  for (const { child, user } of ask.school.accounts)
    if (child === student)
      Object.assign(user, {
        class_id: place.class.id,
        class_name: place.class.name,
        section_id: place.section.id,
        section_name: place.section.name,
      })
}

/** Most columns of the template bear the name of their field. */
const columns: Params = {
  'Alternate No': 'alternate_number',
  'Caste / Sub Caste': 'caste_subcaste',
  'Student Code': 'admission_number',
  'Home Number': 'home_phone',
}

/**
 * Turns a row of the file into the params of a form. Columns that aren't listed above follow the
 * rule, so 'First Name' becomes first_name. Values go through dateIn where the heading contains
 * 'birthda' or ends in 'date', in large or small letters.
 */
const fieldsOf = (row: Params): Params =>
  Object.fromEntries(
    Object.entries(row).map(([column, value]) => [
      columns[column] ?? column.toLowerCase().replaceAll(' ', '_'),
      /birthda|date$/i.test(column) ? dateIn(value) : value,
    ]),
  )

/**
 * The row is found before either list changes, so an unknown id moves nothing. It lands at the
 * front of the other list, which puts the latest deletion first in the history.
 */
function move<Row extends { id: number }>(from: Row[], to: Row[], id: string | undefined) {
  const row = found(from, id)
  from.splice(from.indexOf(row), 1)
  to.unshift(row)
}

/**
 * Names are parted by any white space, so a list may run over several lines, but a space at either
 * end would yield a field with an empty name. The key decides the flags: required and optional
 * fields are visible, hidden ones are neither visible nor required.
 */
const formFields = {
  required: 'fname phone email birthday year class_id section_id category_id student_type',
  optional: `mname lname alternate_number sex admission_date aadhar_card_no studying_from father_name father_profession
    father_birthdate father_workplace mother_name mother_profession mother_birthdate mother_workplace guardian_name
    annual_income home_phone address permanent_address birth_place category nationality comment blood_group
    disability_allergy student_code image father_photo mother_photo`,
  hidden: 'office_number caste_subcaste transport_id',
}

/** Families fill in the school's own fields too. */
export const studentFields: Rows = { 'get student-attribute-list': () => studentAttributes }

/** The school's students: those of now, those who have left and those who were deleted. */
export const records: Rows = {
  'get student-table-data': ask =>
    ask.page(matching(studentsIn(ask, ask.params), ask.params.search).map(studentRow(ask.school))),
  'get ex-student-table-data': ({ school, params, page }) =>
    page(
      matching(school.formerStudents, params.search).map(student => ({
        ...studentRow(school)(student),
        left_on: day(-270),
      })),
    ),
  'get student-delete-history': ({ school, page }) => page(school.deletedStudents.map(studentRow(school))),
  'post student-destroy': ({ school, params }) => {
    // The student object itself moves, with its class, code and documents, so restoring needs
    // nothing more than the way back.
    move(school.students, school.deletedStudents, params.id)
    return done('The student has been deleted.')
  },
  'post student-restore': ({ school, params }) => {
    move(school.deletedStudents, school.students, params.id)
    return done('The student is back.')
  },
  'post student-change-status': ({ school, params }) => {
    // Any status other than 'Inactive' makes the student active.
    found(school.students, params.id).status = params.status === 'Inactive' ? 'Inactive' : 'Active'
    return done('The status has been changed.')
  },
  'post student-send-detail': ({ params }) => {
    if (!idsIn(params.student_id).length) refuse('Please choose at least one student.')
    return done('The details have been sent.')
  },
  'get student-show': ({ school, params }) =>
    studentRecord(found([...school.students, ...school.formerStudents], params.id), school),
  'get student-edit': ({ school, params }) => studentRecord(found(school.students, params.id), school),
  'post student-store': ask => {
    const student = newStudent(ask)
    save(ask, student)
    // Added last, since save can still refuse the form.
    ask.school.students.push(student)
    return reply([], { message: 'The student has been added.', student_id: student.id })
  },
  'post student-update': ask => {
    save(ask, found(ask.school.students, ask.params.id))
    return done('The student has been updated.')
  },
  'post student-import-csv': ask => {
    const rows = rowsIn(ask.files[0], 'First Name', 'Phone')
    // All phones are checked before the first student is made, so one bad number in row 30 doesn't
    // leave the 29 before it added.
    for (const row of rows) checkPhone(row.Phone)
    for (const row of rows) {
      // Made inside the loop because each student must be on the list before the next id is worked
      // out. The class and section come from the form here, not from the row.
      const student = newStudent(ask)
      // The form is spread last and wins over the row, so the class and section chosen for the
      // import hold for every student in the file.
      save({ ...ask, params: { ...fieldsOf(row), ...ask.params } }, student)
      ask.school.students.push(student)
    }
    return done(`${rows.length} students have been added.`)
  },
  'get school/student-form-detail': () =>
    Object.fromEntries(
      Object.entries(formFields).flatMap(([kind, fields]) =>
        fields
          .split(/\s+/)
          .map(field => [
            field,
            { is_visible: kind === 'hidden' ? '0' : '1', is_required: kind === 'required' ? '1' : '0' },
          ]),
      ),
    ),
  'get student-enrollment-setting-show': ({ school }) => ({
    se_prefix: 'ALP',
    new_se_no: String(nextStudent(school)),
  }),
}
