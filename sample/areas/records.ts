import { type Ask, done, found, nextId, type Rows, refuse, remove, reply, required } from '../ask'
import type { School, Staff, Student } from '../school'
import type { Gender, Person, SchoolClass } from '../school/people'
import { saveFile } from '../school/profiles'
import { day, now } from '../school/time'
import { idsIn, studentsIn } from './pickers'

const usernameOf = ({ accounts }: School, id: number) =>
  accounts.find(({ user }) => user.user_id === id)?.username ?? String(id)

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

const matching = <Row extends { name: string }>(rows: Row[], search = '') =>
  rows.filter(({ name }) => name.toLowerCase().includes(search.trim().toLowerCase()))

/** The names that the forms and the records have in common. */
function personRecord({ name, phone, email, birthday, gender, address, bloodGroup, image }: Person) {
  const [first_name, ...rest] = name.split(' ')
  return {
    first_name,
    middle_name: rest.slice(0, -1).join(' '),
    last_name: rest.at(-1) ?? '',
    name,
    phone,
    email,
    birthday,
    sex: gender,
    gender,
    address,
    current_address: address,
    permanent_address: address,
    blood_group: bloodGroup,
    nationality: 'Indian',
    image,
    other_attributes_data: '[]',
  }
}

const studentRecord = (student: Student, school: School) => ({
  id: student.id,
  ...personRecord(student),
  class_id: student.class.id,
  class_name: student.class.name,
  section_id: student.section.id,
  section_name: student.section.name,
  roll_number: student.roll,
  father_name: student.father,
  mother_name: student.mother,
  admission_date: student.admitted,
  student_code: student.code,
  year: school.currentYear,
  student_type: student.daycare ? 'both' : 'school',
  category_id: student.daycare ? '1' : '',
})

/** A form's answers, as far as they are about the person. */
function personIn({ params, files }: Ask) {
  const { first_name, phone } = required(params, 'first_name', 'phone')
  if (!/^\d{10}$/.test(phone.trim())) refuse('The phone must be 10 digits.')
  const photo = files.find(({ field }) => field === 'profileImage')
  return {
    name: [first_name, params.middle_name, params.last_name].filter(part => part?.trim()).join(' '),
    phone,
    email: params.email ?? '',
    birthday: Number(params.birthday) || 0,
    gender: (params.sex || params.gender || 'Female') as Gender,
    address: params.address || params.current_address || '',
    bloodGroup: params.blood_group ?? '',
    ...(photo && { image: saveFile(photo) }),
  }
}

function placeIn({ school, params }: Ask) {
  const chosen = found(school.classes, params.class_id)
  const section = found(chosen.sections, params.section_id)
  return { class: { id: chosen.id, name: chosen.name }, section }
}

function move<Row extends { id: number }>(from: Row[], to: Row[], id: string | undefined) {
  const row = found(from, id)
  from.splice(from.indexOf(row), 1)
  to.unshift(row)
}

const teachersOf = (school: School, sectionIds: number[]) =>
  JSON.stringify(
    school.staff.filter(({ leads }) => leads && sectionIds.includes(leads.section.id)).map(({ id }) => id),
  )

const staffRow = (school: School) => (staff: Staff) => ({
  id: staff.id,
  name: staff.name,
  user_name: usernameOf(school, staff.id),
  designation: staff.designation,
  status: 'Active',
  avatar: staff.image,
  email: staff.email,
  phone: staff.phone,
})

const designationNamed = ({ lists }: School, id: string | undefined) => found(lists.designation.rows, id).name

/** Who belongs to the school, and where. */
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
    move(school.students, school.deletedStudents, params.id)
    return done('The student has been deleted.')
  },
  'post student-restore': ({ school, params }) => {
    move(school.deletedStudents, school.students, params.id)
    return done('The student is back.')
  },
  'post student-change-status': ({ school, params }) => {
    found(school.students, params.id).status = params.status === 'Inactive' ? 'Inactive' : 'Active'
    return done('The status has been changed.')
  },
  'post student-send-detail': ({ params }) => {
    if (!idsIn(params.student_id).length) refuse('Please choose at least one student.')
    return done('The details have been sent.')
  },
  'get student-show': ({ school, params }) => ({
    student_data: studentRecord(found(school.students, params.id), school),
    student_document: [
      { id: 1, title: 'Birth certificate', file_name: '/files/document/birth-certificate.pdf' },
    ],
  }),
  'get student-edit': ({ school, params }) => ({
    student_data: studentRecord(found(school.students, params.id), school),
    student_document: [],
  }),
  'post student-store': ask => {
    const { school, params } = ask
    const student: Student = {
      id: nextId(school.students),
      code: params.admission_number || `ALP${now()}`,
      image: '',
      roll: Number(params.roll_number) || 0,
      father: params.father_name ?? '',
      mother: params.mother_name ?? '',
      admitted: Number(params.admission_date) || now(),
      daycare: params.category_id ? 'After School Care' : '',
      status: 'Active',
      ...personIn(ask),
      ...placeIn(ask),
    }
    school.students.push(student)
    return reply([], { message: 'The student has been added.', student_id: student.id })
  },
  'post student-update': ask => {
    Object.assign(found(ask.school.students, ask.params.id), personIn(ask), placeIn(ask))
    return done('The student has been updated.')
  },
  'get school/student-form-detail': () =>
    Object.fromEntries(
      'fname mname lname phone email birthday class_id section_id sex father_name mother_name address image student_code'
        .split(' ')
        .map(field => [
          field,
          {
            is_visible: '1',
            is_required: ['fname', 'phone', 'class_id', 'section_id'].includes(field) ? '1' : '0',
          },
        ]),
    ),
  'get student-attribute-list': () => [
    { attribute_name: 'House', attribute_type: 'text', attribute_value: '' },
    { attribute_name: 'Allergy card', attribute_type: 'file', attribute_value: '' },
  ],
  'get student-enrollment-setting-show': ({ school }) => ({
    se_prefix: 'ALP',
    new_se_no: String(nextId(school.students)),
  }),

  'get staff-table-data': ({ school, params, page }) => {
    const designation = params.designation_id && designationNamed(school, params.designation_id)
    const rows = matching(school.staff, params.search).filter(
      staff => !designation || staff.designation === designation,
    )
    return page(rows.map(staffRow(school)))
  },
  'get staff-show': ({ school, params }) => {
    const staff = found(school.staff, params.id)
    return [
      { ...staffRow(school)(staff), ...personRecord(staff), admission_date: staff.joined, documents: [] },
    ]
  },
  'get staff-edit': ({ school, params }) => {
    const staff = found(school.staff, params.id)
    const designation = school.lists.designation.rows.find(({ name }) => name === staff.designation)
    return [{ id: staff.id, ...personRecord(staff), designation: designation?.id ?? '', documents: [] }]
  },
  'post staff-store': ask => {
    const { school, params } = ask
    school.staff.push({
      id: nextId(school.staff),
      image: '',
      joined: now(),
      designation: designationNamed(school, params.designation),
      ...personIn(ask),
    })
    return done('The staff member has been added.')
  },
  'post staff-update': ask => {
    const designation = designationNamed(ask.school, ask.params.designation)
    Object.assign(found(ask.school.staff, ask.params.id), personIn(ask), { designation })
    return done('The staff member has been updated.')
  },
  'post staff-destroy': ({ school, params, account }) => {
    const staff = found(school.staff, params.id)
    if (staff === account.staff) refuse('You can’t delete yourself.')
    remove(school.staff, params.id)
    return done('The staff member has been deleted.')
  },
  'get designation-attribute-list': () => [],

  'get class-table-data': ({ school, page }) =>
    page(school.classes.map(({ id, name }) => ({ id, name, status: '1', created_at: day(-400) }))),
  'get class-edit': ({ school, params }) => {
    const { name, sections } = found(school.classes, params.id)
    const teacher_id = teachersOf(
      school,
      sections.map(({ id }) => id),
    )
    return [{ class_name: name, nick_name: '', teacher_id }]
  },
  'post class-store': ({ school, params }) => {
    const { class_name } = required(params, 'class_name')
    if (school.classes.some(({ name }) => name === class_name)) refuse('The name has already been taken.')
    school.classes.push({ id: nextId(school.classes), name: class_name, sections: [] })
    return done('The class has been added.')
  },
  'post class-update': ({ school, params }) => {
    found(school.classes, params.id).name = required(params, 'class_name').class_name
    return done('The class has been updated.')
  },
  'get section-table-data': ({ school, page }) =>
    page(
      school.classes.flatMap(({ name, sections }) =>
        sections.map(section => ({ ...section, class_name: name, created_at: day(-400) })),
      ),
    ),
  'get section-edit': ({ school, params }) => {
    const { id, sections } = classOf(school, params.id)
    const section = found(sections, params.id)
    return [{ section_name: section.name, class_id: id, teacher_id: teachersOf(school, [section.id]) }]
  },
  'post section-store': ({ school, params }) => {
    const { section_name } = required(params, 'section_name', 'class_id')
    const { id, sections } = found(school.classes, params.class_id)
    if (sections.some(({ name }) => name === section_name)) refuse('The name has already been taken.')
    sections.push({ id: Math.max(id * 10, ...sections.map(section => section.id)) + 1, name: section_name })
    return done('The section has been added.')
  },
  'post section-update': ({ school, params }) => {
    const { section_name } = required(params, 'section_name')
    found(classOf(school, params.id).sections, params.id).name = section_name
    return done('The section has been updated.')
  },
}

const classOf = ({ classes }: School, sectionId: string | undefined): SchoolClass =>
  classes.find(({ sections }) => sections.some(({ id }) => String(id) === sectionId)) ??
  refuse('Data Not Found')
