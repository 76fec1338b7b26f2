/*
 * Holds the rows of the staff's profile form and the two translations around it. profileOf makes
 * form values of the service's record, and requestOf makes the service's parameters of those
 * values. Both go through allRows, so a row added to one of the lists is read and sent without
 * further code. Pictures, attributes and documents don't fit into rows and are handled one by one.
 */
import { familyRows } from '@/components/account/familyRows'
import { type Attribute, isFile, readAttributes } from '@/components/blocks/attributes'
import { documentParams, type RecordDocument } from '@/components/blocks/DocumentsField'
import { type FormRow, paramsOf, startOf } from '@/components/blocks/FormFields'
import type { PickedFile } from '@/components/files/pickedFiles'
import { listOf } from '@/shared/replies'

/**
 * A row's key is the field in the record, and sendAs the name in the request where the two differ:
 * gender is read but sex is sent. The const keeps the keys as literal types, from which
 * StaffProfile is built.
 */
export const personal = [
  { key: 'name', label: 'Name', required: true },
  { key: 'birthday', label: 'Birthday', kind: 'date', required: true },
  { key: 'gender', label: 'Gender', kind: ['Male', 'Female', 'Other'], sendAs: 'sex' },
  { key: 'marital_status', label: 'Marital Status', kind: ['Married', 'Single'], placeholder: '--' },
  { key: 'blood_group', label: 'Blood Group' },
  { key: 'disability_allergy', label: 'Disability or Allergy' },
  { key: 'aadhar_card_no', label: 'Aadhaar Card Number', kind: 'number' },
  { key: 'birth_place', label: 'Birth Place' },
  { key: 'nationality', label: 'Nationality' },
  { key: 'category', label: 'Category' },
  { key: 'caste_subcaste', label: 'Caste or Sub-caste' },
] as const satisfies FormRow[]

export const contact = [
  { key: 'phone', label: 'Mobile', kind: 'phone', required: true },
  { key: 'email', label: 'Email', kind: 'email', required: true },
  { key: 'emergency_no', label: 'Emergency Number', kind: 'phone', required: true },
  { key: 'alternate_number', label: 'Alternate Number', kind: 'phone' },
  { key: 'home_phone', label: 'Home Phone', kind: 'phone' },
  { key: 'office_number', label: 'Office Number', kind: 'phone' },
  { key: 'current_address', label: 'Current Address', kind: 'lines', sendAs: 'address' },
  { key: 'permanent_address', label: 'Permanent Address', kind: 'lines' },
] as const satisfies FormRow[]

export const work = [
  { key: 'job_title', label: 'Job Title' },
  { key: 'total_experience', label: 'Total Experience' },
  { key: 'previous_experience', label: 'Previous Experience', placeholder: '--' },
  { key: 'salary', label: 'Salary', kind: 'number' },
] as const satisfies FormRow[]

export const remarks = [{ key: 'comment', label: 'Comment', kind: 'lines' }] as const satisfies FormRow[]

export const allRows = [...personal, ...contact, ...work, ...familyRows, ...remarks]

/** The pictures of the profile: the field of each in the record, and the name under which a new one is sent. */
const pictures = {
  image: 'profileImage',
  father_photo: 'fatherProfileImage',
  mother_photo: 'motherProfileImage',
} as const
export type PictureName = keyof typeof pictures

/**
 * One value for each row's key, next to the four fields that no row describes.
 */
export type StaffProfile = Record<(typeof allRows)[number]['key'], string | number> & {
  /** The addresses of the pictures that the school has. */
  addresses: Record<PictureName, string>
  /**
   * Files chosen in this form only; a picture that wasn't changed has no entry.
   */
  picked: Partial<Record<PictureName, PickedFile>>
  /** Undefined when the school's text could not be read: it is left as it is then. */
  attributes?: Attribute[]
  /**
   * Saved and newly picked documents together, in the order shown.
   */
  documents: RecordDocument[]
}

const names = Object.keys(pictures) as PictureName[]

/** The form's values of what the service tells of a person. */
export function profileOf(record: Record<string, unknown>): StaffProfile {
  // Empty entries are dropped before the map, as reading the title of null would throw. The title
  // goes before the name, so { id: 4, title: 'Degree.pdf' } is shown as Degree.pdf.
  const documents = listOf<RecordDocument>(record.staff_document)
  return {
    ...startOf(allRows, record),
    addresses: Object.fromEntries(names.map(name => [name, record[name] || ''])) as StaffProfile['addresses'],
    picked: {},
    attributes: readAttributes(record.other_attributes_data),
    documents: documents
      .filter(Boolean)
      .map(document => ({ ...document, name: document.title || document.name })),
  }
}

/** The whole profile, as the service takes it. */
export function requestOf({ addresses, picked, attributes, documents, ...values }: StaffProfile) {
  // Pairs of request name and file, for new pictures only. A new father_photo gives
  // [['fatherProfileImage', file]], and an unchanged one gives nothing. The field image is sent
  // besides: it holds the new file or else the known address, which is why a new own picture goes
  // twice.
  const files = names.flatMap(name => (picked[name] ? [[pictures[name], picked[name]]] : []))
  return {
    ...paramsOf(allRows, values),
    image: picked.image ?? addresses.image,
    ...Object.fromEntries(files),
    ...(attributes && {
      other_attributes_data: JSON.stringify(attributes.filter(attribute => !isFile(attribute))),
    }),
    ...documentParams(documents),
  }
}
