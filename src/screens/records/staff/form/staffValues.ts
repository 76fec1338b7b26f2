import { documentParams } from '@/components/blocks/DocumentsField'
import { paramsOf } from '@/components/blocks/FormFields'
import { useStored } from '@/components/blocks/useRecord'
import type { PickedFile } from '@/components/files/pickedFiles'
import { Services } from '@/services'
import type { Id } from '@/store/records'
import type { Photo } from '../../PhotoField'
import { fields, type StaffField } from './fields'

type Texts = Record<StaffField['key'], string | number | null>

export interface StaffRecord extends Partial<Texts> {
  name?: string
  image?: string | null
  documents?: unknown
  other_attributes_data?: unknown
}

export interface StaffValues extends Texts {
  image: Photo | null
  /** The documents of this visit; the saved ones are no part of the form. */
  picked: PickedFile[]
}

/** All texts with one value: "" for an empty form, null for one that tells untouched fields from erased ones. */
export const allTexts = (value: '' | null) =>
  Object.fromEntries(fields.map(({ key }) => [key, value])) as Texts

/** The service may wrap a text into JSON, more than once. */
function unwrapped(value: Texts['previous_experience'] | undefined): typeof value {
  try {
    const inner: unknown = typeof value === 'string' && JSON.parse(value)
    return typeof inner === 'string' ? unwrapped(inner) : value
  } catch {
    return value
  }
}

export const plain = (record: StaffRecord): StaffRecord => ({
  ...record,
  previous_experience: unwrapped(record.previous_experience),
})

export const useStoredStaff = (id?: Id) => useStored<StaffRecord>(Services.editStaffAdmin, id ? { id } : null)

/** Adds a member, or changes the one with this id. */
export function saveStaff(
  id: Id | undefined,
  values: StaffValues,
  profileImage: Photo | null,
  rest?: object,
) {
  const documents =
    values.picked.length > 0 ? documentParams(values.picked) : { documentFile: '', documentTitle: '' }
  const request = { id: id ?? '', ...paramsOf(fields, values), profileImage, ...documents, ...rest }
  return id ? Services.updateStaffAdmin(request) : Services.addStaffAdmin(request)
}

export const failureOf = (id?: Id) => ({
  title: 'Error',
  text: id ? 'Unable to update staff try again' : 'Unable to add staff try again',
})

export const incomplete = 'Please fill all the details'
export const mayNotUpdate = "Sorry! You don't have the permission to update."
