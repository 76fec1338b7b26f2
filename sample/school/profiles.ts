/*
 * Keeps uploaded files in memory and builds the flat profile of an account. saveFile stores a file
 * under a new path, and uploaded finds it by exactly that path; the map lasts only as long as the
 * process. profileOf lays defaults, the child's or staff member's data and finally the user's own
 * fields over each other.
 */
import type { UploadedFile } from '../ask'
import type { Account } from './accounts'
import { fatherPhotoOf } from './passes'
import { day } from './time'

const uploads = new Map<string, UploadedFile>()

/** Keeps a file that somebody sent, and gives its address. */
export function saveFile(file: UploadedFile) {
  // Entries are never removed, so the growing size keeps paths distinct even for equal file names.
  // A first file 'a b.pdf' gets /files/upload/1/a%20b.pdf.
  const path = `/files/upload/${uploads.size + 1}/${encodeURIComponent(file.name)}`
  uploads.set(path, file)
  return path
}

export const uploaded = (path: string) => uploads.get(path)

/** The answers to the school's own questions; they travel as text inside the profile. */
const otherAttributes = JSON.stringify([
  {
    attribute_name: 'T-shirt size',
    attribute_type: 'dropdown',
    attribute_value: 'M',
    options: ['S', 'M', 'L', 'XL'].map(size => ({ value: size, label: size })),
  },
  { attribute_name: 'First-aid course passed on', attribute_type: 'date', attribute_value: day(-200) },
  { attribute_name: 'Hobbies', attribute_type: 'textarea', attribute_value: 'Carnatic music, trekking' },
  { attribute_name: 'Police verification', attribute_type: 'file', attribute_value: '' },
])

/** An account's whole profile, in the fields of the profile forms. */
export function profileOf({ user, child, staff, documents }: Account) {
  // The next line's pop takes the last name out of rest, so only middle names remain for mname; a
  // single word leaves both empty.
  const [first = '', ...rest] = user.name.split(' ')
  const last = rest.pop() ?? ''
  const person = child ?? staff
  // Later spreads win: a child's details replace the defaults above them, and user replaces
  // everything it has a key for, including what changePerson copied there.
  return {
    fname: first,
    mname: rest.join(' '),
    lname: last,
    middle_name: '',
    last_name: last,
    sex: person?.gender ?? '',
    gender: person?.gender ?? '',
    alternate_number: '',
    father_name: child?.father ?? `Mohan ${last}`,
    mother_name: child?.mother ?? `Sarita ${last}`,
    father_photo: child ? fatherPhotoOf(child) : '',
    mother_photo: '',
    father_birthdate: '',
    mother_birthdate: '',
    current_address: person?.address ?? '',
    permanent_address: person?.address ?? '',
    blood_group: person?.bloodGroup ?? '',
    nationality: 'Indian',
    ...(child && {
      ...child.details,
      address: child.address,
      admission_date: child.admitted,
      student_document: documents,
    }),
    ...(staff && {
      emergency_no: '9822098220',
      marital_status: 'Married',
      job_title: staff.designation,
      total_experience: '9 years',
      previous_experience: 'Sunrise High School, Nashik',
      admission_date: staff.joined,
      staff_document: documents,
      other_attributes_data: otherAttributes,
    }),
    ...user,
  }
}
