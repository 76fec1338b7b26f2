import { familyRows } from '@/components/account/familyRows'
import { type Attribute, isFile } from '@/components/blocks/attributes'
import { documentParams, type RecordDocument } from '@/components/blocks/DocumentsField'
import { type FormRow, paramsOf, startOf } from '@/components/blocks/FormFields'
import type { PickedFile } from '@/components/files/pickedFiles'
import { listOf } from '@/shared/replies'

export const necessary = [
  { key: 'name', label: 'Name', required: true },
  { key: 'phone', label: 'Mobile', kind: 'phone', required: true },
  { key: 'email', label: 'Email', kind: 'email', required: true },
  { key: 'birthday', label: 'Birthday', kind: 'date', required: true },
  { key: 'sex', label: 'Gender', kind: ['Male', 'Female', 'Other'] },
] as const satisfies FormRow[]

export const contact = [
  { key: 'alternate_number', label: 'Alternate Number', kind: 'phone' },
  { key: 'alternate_email', label: 'Alternate Email', kind: 'email' },
  { key: 'home_phone', label: 'Home Phone', kind: 'phone' },
  { key: 'office_number', label: 'Office Number', kind: 'phone' },
  { key: 'address', label: 'Current Address', kind: 'lines' },
  { key: 'permanent_address', label: 'Permanent Address', kind: 'lines' },
] as const satisfies FormRow[]

export const personal = [
  { key: 'aadhar_card_no', label: 'Aadhaar Card Number', kind: 'number' },
  { key: 'birth_place', label: 'Birth Place' },
  { key: 'category', label: 'Category' },
  { key: 'caste_subcaste', label: 'Caste or Sub-caste' },
  { key: 'nationality', label: 'Nationality' },
  { key: 'blood_group', label: 'Blood Group' },
] as const satisfies FormRow[]

export const other = [
  { key: 'disability_allergy', label: 'Disability or Allergy' },
  { key: 'comment', label: 'Comment', kind: 'lines' },
] as const satisfies FormRow[]

const allRows = [...necessary, ...familyRows, ...contact, ...personal, ...other]

/** Each photo's field in the record, and the name under which a new one is sent. */
export const childPhoto = [{ key: 'image', label: 'Student', sendAs: 'profileImage' }] as const
export const parentPhotos = [
  { key: 'father_photo', label: 'Father', sendAs: 'fatherProfileImage' },
  { key: 'mother_photo', label: 'Mother', sendAs: 'motherProfileImage' },
] as const
const photos = [...childPhoto, ...parentPhotos]
export type Photo = (typeof photos)[number]
type PhotoKey = Photo['key']

export type MyProfileRecord = Record<string, unknown> & Partial<Record<PhotoKey, string>>

export type StudentProfile = Record<(typeof allRows)[number]['key'], string | number> & {
  picked: Partial<Record<PhotoKey, PickedFile>>
  /** Picked in this visit. */
  documents: RecordDocument[]
  /** Only once one of them has been touched. */
  attributes?: Attribute[]
}

export const profileOf = (record: MyProfileRecord): StudentProfile => ({
  ...startOf(allRows, record),
  picked: {},
  documents: [],
})

export const savedDocumentsOf = ({ student_document }: MyProfileRecord): RecordDocument[] =>
  listOf(student_document)

const isSame = (one: unknown, another: unknown) => `${one ?? ''}` === `${another ?? ''}`

/** `attributes` are those that the form began with. */
export function isChanged(values: StudentProfile, record: MyProfileRecord, attributes: Attribute[] = []) {
  const loaded = profileOf(record)
  return (
    allRows.some(({ key }) => !isSame(values[key], loaded[key])) ||
    photos.some(({ key }) => values.picked[key]) ||
    values.documents.length > 0 ||
    (values.attributes ?? []).some(
      (each, at) => !isSame(each.attribute_value, attributes[at]?.attribute_value),
    )
  )
}

/** Without any attributes, not even an empty list, the school's own text of them stays as it is. */
export function requestOf(values: StudentProfile, record: MyProfileRecord, loaded?: Attribute[]) {
  const { picked, documents, attributes = loaded } = values
  return {
    ...paramsOf(allRows, values),
    admission_date: record.admission_date ?? '',
    ...(attributes && { other_attributes_data: JSON.stringify(attributes.filter(each => !isFile(each))) }),
    ...Object.fromEntries(
      photos.flatMap(({ key, sendAs }) => (picked[key]?.type ? [[sendAs, picked[key]]] : [])),
    ),
    ...documentParams(documents),
  }
}
