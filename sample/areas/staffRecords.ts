/*
 * Answers the office's calls about staff and their designations, from lists and single records to
 * imports and the modules open to a designation. The rows work directly on `school.staff`. A
 * person carries the designation's name while forms send its id, so ids become names on the way in
 * and the name becomes an id again in a single record. A refusal is thrown, which ends the call at
 * that point, so new people join the list only after their fields have been accepted.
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
  remove,
  reply,
  required,
} from '../ask'
import { dateIn, rowsIn } from '../csv'
import type { School, Staff } from '../school'
import { attributesFor, blankPerson, changePerson, recordOf } from '../school/personRecords'
import { profileOf } from '../school/profiles'
import { now } from '../school/time'
import { lists } from './lists'
import { checkPhone, saveForm } from './records'

/**
 * Compares the objects themselves, so it needs the very entry of `school.staff`; a copy would find
 * no account. Somebody without an account gives undefined.
 */
const accountOf = ({ accounts }: School, staff: Staff) => accounts.find(account => account.staff === staff)
const designations = ({ lists }: School) => lists.designation.rows
/**
 * Refuses with "Data Not Found" when the id is missing or unknown, so callers with an optional id
 * must test it first.
 */
const designationNamed = (school: School, id: string | undefined) => found(designations(school), id).name

/**
 * Without an account the user name is made up from the name: "Anna Maria Bell" gives
 * "anna.maria.bell".
 */
const staffRow = (school: School, staff: Staff) => ({
  id: staff.id,
  name: staff.name,
  user_name: accountOf(school, staff)?.username ?? staff.name.toLowerCase().replaceAll(' ', '.'),
  designation: staff.designation,
  status: staff.isInactive ? 'Inactive' : 'Active',
  avatar: staff.image,
  email: staff.email,
  phone: staff.phone,
})

/**
 * Fields that `staffRecord` takes from the account's profile, each an empty text where the profile
 * has none.
 */
const ofProfile =
  'emergency_no marital_status job_title total_experience previous_experience other_attributes_data'.split(
    ' ',
  )

/**
 * Later spreads win over earlier ones: the list's fields replace equal ones of the profile and the
 * person. The designation then goes out as its id, because the form sends an id back; a name that
 * is no longer in the list gives an empty text.
 */
function staffRecord(school: School, staff: Staff) {
  const account = accountOf(school, staff)
  const profile: Record<string, unknown> = account ? profileOf(account) : { job_title: staff.designation }
  return {
    ...Object.fromEntries(ofProfile.map(field => [field, profile[field] ?? ''])),
    ...recordOf(staff),
    ...staffRow(school, staff),
    designation: designations(school).find(({ name }) => name === staff.designation)?.id ?? '',
    admission_date: staff.joined,
    documents: staff.documents ?? [],
  }
}

/**
 * Takes the next free id but doesn't add the person to the school. The caller must push the result
 * before hiring again, or both would get the same id.
 */
const hire = (school: School, designation: string): Staff => ({
  ...blankPerson(nextId(school.staff)),
  joined: now(),
  designation,
})

/**
 * Fills a person from a form, for a new member as for an old one.
 */
function save(ask: Ask, staff: Staff) {
  // The id and the designation's id are kept out of what `saveForm` receives, as the designation
  // is stored by name below.
  const { id, designation, ...params } = ask.params
  // Looked up before the form is saved, so an unknown designation is refused while the person is
  // still unchanged.
  const name = designationNamed(ask.school, designation)
  saveForm({ ...ask, params }, staff)
  staff.designation = name
}

/**
 * The import's column titles and the person's fields they fill. The titles are also the header of
 * the template that is handed out, so the two can't drift apart.
 */
const columns: Params = {
  'First Name': 'first_name',
  'Middle Name': 'middle_name',
  'Last Name': 'last_name',
  Phone: 'phone',
  Email: 'email',
  Birthday: 'birthday',
  Gender: 'gender',
  Address: 'address',
}

const all = [0, 1, 2, 3, 4, 5]
/**
 * Modules by section, each with its sub-modules and the action codes that can be granted there.
 * Module and sub-module ids must agree with the keys of `held`.
 */
const offered: Record<string, [id: number, name: string, ...subs: [number, string, number[]][]][]> = {
  Administration: [
    [12, 'Student', [58, 'Student', [...all, 6, 7, 8, 12]], [59, 'Ex-Student', [0, 1]]],
    [11, 'Staff', [55, 'Staff', [...all, 8]], [56, 'Absentee Form', [0, 1, 4]]],
    [6, 'Fees', [46, 'Fee Collection', [...all, 6, 10]]],
  ],
  Teaching: [
    [17, 'Attendance', [62, 'Student Attendance', [0, 2, 4]], [63, 'Staff Attendance', [0, 2, 4]]],
    [18, 'School Diary', [68, 'Diary', [...all, 9]]],
  ],
}
const heldByAll = { 12: { 58: ['0', '1'] } }
/**
 * Granted codes by designation name, then module id, then sub-module id. They are texts here,
 * though the offered codes are numbers.
 */
const held: Record<string, Record<number, Record<number, string[]>>> = {
  Teacher: { ...heldByAll, 17: { 62: ['0', '2', '4'] }, 18: { 68: ['0', '1', '2', '3', '9'] } },
  Accountant: { ...heldByAll, 6: { 46: ['0', '1', '2', '6', '10'] } },
}

/** Who works at the school, and as what. */
export const staffRecords: Rows = {
  'get staff-table-data': ({ school, params, page }) => {
    // A missing or empty id stays falsy, and the filter below then lets everybody through.
    const designation = params.designation_id && designationNamed(school, params.designation_id)
    const rows = matching(school.staff, params.search).filter(
      staff => !designation || staff.designation === designation,
    )
    return page(rows.map(staff => staffRow(school, staff)))
  },
  'get staff-show': ({ school, params }) => [staffRecord(school, found(school.staff, params.id))],
  'get staff-edit': ({ school, params }) => [staffRecord(school, found(school.staff, params.id))],
  'post staff-store': ask => {
    const staff = hire(ask.school, '')
    // Saved before the push, so a refused form leaves no half-filled person in the list.
    save(ask, staff)
    ask.school.staff.push(staff)
    return done('The staff member has been added.')
  },
  'post staff-update': ask => {
    save(ask, found(ask.school.staff, ask.params.id))
    return done('The staff member has been updated.')
  },
  'post staff-change-status': ({ school, params, account }) => {
    const staff = found(school.staff, params.id)
    if (!['active', 'inactive'].includes(params.status)) refuse('The selected status is invalid.')
    // `found` returns the list's own object, which is why comparing it with the account's staff
    // entry works.
    if (staff === account.staff) refuse('You can’t change your own status.')
    staff.isInactive = params.status === 'inactive'
    return done('The status has been changed.')
  },
  'post staff-destroy': ({ school, params, account }) => {
    if (found(school.staff, params.id) === account.staff) refuse('You can’t delete yourself.')
    remove(school.staff, params.id)
    return done('The staff member has been deleted.')
  },
  'get staff-generate-import-csv': () => Object.keys(columns),
  'post import-staff': ({ school, params, files }) => {
    const designation = designationNamed(school, required(params, 'designation').designation)
    // Refuses the whole file if a name or phone is empty in one of its rows.
    const rows = rowsIn(files[0], 'First Name', 'Phone')
    // A loop of its own, so that a phone that fails the check stops the import before the first
    // person is added.
    for (const row of rows) checkPhone(row.Phone)
    for (const row of rows) {
      const staff = hire(school, designation)
      // A column that the file lacks gives an empty text.
      const fields = Object.entries(columns).map(([column, field]) => [field, row[column] ?? ''])
      // The birthday replaces the raw cell: "24/08/2019" becomes the seconds of that day's local
      // midnight, and an empty cell stays empty.
      changePerson([], staff, { ...Object.fromEntries(fields), birthday: dateIn(row.Birthday) })
      // Pushed within the loop because `hire` counts from the list: with 7 as the highest id, two
      // rows get 8 and 9.
      school.staff.push(staff)
    }
    return done(`${rows.length} members have been added.`)
  },

  'get designation-attribute-list': ({ school, params }) =>
    attributesFor(params.designation_id && designationNamed(school, params.designation_id)),
  'get designation-table-data': ({ school, params, page }) =>
    params.perPage ? page(designations(school)) : designations(school),
  'post designation-update': ask => {
    // Must be read before the list is updated. Staff hold the name and not the id, so everybody
    // with the old name is moved to the new one afterwards.
    const old = designationNamed(ask.school, ask.params.id)
    const answer = lists['post designation-update'](ask)
    for (const staff of ask.school.staff)
      if (staff.designation === old) staff.designation = designationNamed(ask.school, ask.params.id)
    return answer
  },
  'get staff-module-right': ({ school, params }) => {
    // A designation without an entry of its own gets only what all hold.
    const crud_rights = held[designationNamed(school, params.designation_id)] ?? heldByAll
    // Keeps just the sub-module ids: for a Teacher, module 17 gives ["62"].
    const rights = Object.fromEntries(
      Object.entries(crud_rights).map(([id, subs]) => [id, Object.keys(subs)]),
    )
    // The codes go out as JSON text, such as "[0,1,4]", and not as an array.
    const sections = Object.entries(offered).map(([type, modules]) => ({
      type,
      module: modules.map(([id, name, ...subs]) => ({
        id,
        name,
        sub_module: subs.map(([id, name, codes]) => ({ id, name, action_type: JSON.stringify(codes) })),
      })),
    }))
    return reply(sections, { rightsData: { rights, crud_rights } })
  },
}
