/*
 * Turns short lists of wished values into change requests, with each value set beside what the
 * person's record holds when the list is built. `openChangeRequests` picks the people, and
 * `changesOf` takes the old values from `recordOf`. A request has no status of its own: `isOpen`
 * works it out from the statuses and values of its changes.
 */
import type { Staff, Student } from './people'
import { answered, attributesFor, recordOf, studentAttributes } from './personRecords'
import { day, now } from './time'

export interface Change {
  id: number
  meta_key: string
  meta_value: string
  original_value: string
  /** "0" waits, "1" is accepted, "2" rejected. */
  status: string
}

/** What a family or a member of the staff wants changed in the own profile. */
export interface ChangeRequest {
  id: number
  side: 'student' | 'staff'
  person: Student | Staff
  createdAt: number
  changes: Change[]
}

/**
 * A wish without a status waits, as `changesOf` fills in "0". Numbers become text there too, so a
 * birthday can be given in seconds.
 */
type Wish = [key: string, value: string | number, status?: string]

/** An entry for each field, changed or not. */
export const changesOf = (current: Record<string, unknown>, wishes: Wish[]): Change[] =>
  wishes.map(([meta_key, value, status = '0'], index) => ({
    id: index + 1,
    meta_key,
    meta_value: String(value),
    original_value: String(current[meta_key] ?? ''),
    status,
  }))

/** Open as long as a change that the office is shown waits for its answer. */
export const isOpen = ({ changes }: ChangeRequest) =>
  changes.some(
    ({ meta_value, original_value, status }) =>
      status === '0' &&
      meta_value !== original_value &&
      !['', 'NaN', 'null', 'undefined'].includes(meta_value),
  )

/**
 * The wish holds JSON text, not an object. "Aadhaar card" gets the path
 * `/files/document/aadhaar-card.pdf`; one space is replaced, which is enough for titles of two
 * words.
 */
const paper = (title: string): Wish => [
  'document_file',
  JSON.stringify({ title, file_name: `/files/document/${title.toLowerCase().replace(' ', '-')}.pdf` }),
]

export function openChangeRequests(students: Student[], staff: Staff[]): ChangeRequest[] {
  const request = (
    id: number,
    person: Student | Staff,
    createdAt: number,
    wishes: Wish[],
  ): ChangeRequest => ({
    id,
    side: 'father' in person ? 'student' : 'staff',
    person,
    createdAt,
    changes: changesOf(recordOf(person), wishes),
  })
  // These are places in the lists, not ids: another order of the lists changes who asks, and fewer
  // than 103 students make `request` throw on an undefined person.
  const [child, member] = [students[4], staff[5]]
  return [
    request(47, child, now() - 60, [
      ['name', child.name],
      ['phone', '9822077410'],
      ['birthday', child.birthday + 3 * 86_400],
      ['image', '/files/child/1150.png'],
      ['alternate_number', 'null'],
      ['other_attributes_data', answered(studentAttributes.slice(0, 4), 'Raman', 'Jain', '', day(-20))],
      paper('Aadhaar card'),
      paper('Vaccination record'),
    ]),
    request(46, member, day(-1, 16, 20), [
      ['address', '14, Prabhat Road, Pune'],
      ['birthday', member.birthday - 86_400],
      ['image', '/files/person/140.png'],
      ['emergency_no', 'null'],
      ['other_attributes_data', answered(attributesFor('Teacher').slice(0, 2), 'M', 'B.Ed.')],
      paper('Degree certificate'),
    ]),
    request(45, students[31], day(-1, 9, 5), [['father_name', 'Sanjay R. Deshpande']]),
    request(44, students[58], day(-1, 8, 40), [['address', '7, Baner Road, Pune']]),
    request(43, students[77], day(-6, 18, 10), [
      ['email', students[77].email, '1'],
      ['blood_group', 'AB-', '2'],
    ]),
    request(42, staff[9], day(-9, 13), [['phone', staff[9].phone, '1']]),
    request(41, students[102], day(-15, 11), [['lname', 'Kapoor', '2']]),
  ]
}
