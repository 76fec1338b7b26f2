import { dateLimits } from '@/components/dates/dateLimits'
import { type Entries, type Field, isDate, isPick, isRequired } from '@/components/enquiry/fields'
import { endOfDay } from '@/shared/dates'
import { isOn } from '@/shared/flags'
import type { Choice } from '@/store/records'
import type { EnquiryRecord } from '../enquiry'

/** A record's keys match the fields' names in any letter case, so the form keeps its values in lower case. */
export const keyOf = ({ field_name }: Field) => field_name.toLowerCase()

export const isEnquiryDate = (field: Field) => isDate(field) && field.label === 'Enquiry Date'

/** The class is chosen beside the programmes, and the day of an enquiry is settled once it is saved. */
export const isDrawn = (field: Field, isEdit: boolean) =>
  isOn(field.visibility) && field.field_name !== 'class_id' && !(isEdit && isEnquiryDate(field))

export const entriesOf = (enquiry: EnquiryRecord): Entries => ({
  created_at: enquiry.enquiry_date,
  ...Object.fromEntries(Object.entries(enquiry).map(([key, value]) => [key.toLowerCase(), value ?? ''])),
})

export function programmesOf(type: EnquiryRecord['type']) {
  if (type === 'both') return ['school', 'daycare']
  return type ? [`${type}`] : []
}

export function lastDayOf({ label }: Field) {
  if (label === 'Follow Up Date') return undefined
  if (label === 'Enquiry Date' || label === 'Birthday') return endOfDay()
  return dateLimits('enquiries').max
}

/** The service writes 0 for a date or a choice that it lacks. */
const isEmpty = (field: Field, value: Entries[string] = '') =>
  value === '' || ((isDate(field) || isPick(field)) && Number(value) === 0)

/** Of a field on show. Nobody can choose from a list that offers nothing. */
export const isMissing = (field: Field, entries: Entries, options: Choice[]) =>
  isRequired(field) &&
  field.field_name !== 'created_at' &&
  isEmpty(field, entries[keyOf(field)]) &&
  (!isPick(field) || options.length > 0)

/** The enquiry as the service takes it: one member for each field, seen or not. */
export const requestOf = (fields: Field[], entries: Entries, programmes: string[]) => ({
  ...Object.fromEntries(fields.map(field => [field.field_name, entries[keyOf(field)] ?? ''])),
  class_id: entries.class_id ?? '',
  type: programmes.length === 2 ? 'both' : programmes[0],
  enquiry_date: entries.enquiry_date ?? '',
})
