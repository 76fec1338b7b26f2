import {
  type Entries,
  type Field,
  isDate,
  isEmail,
  isPhone,
  isPick,
  isRequired,
  type Section,
  shownSections,
} from '@/components/enquiry/fields'
import { isOn } from '@/shared/flags'
import type { Choice, Id } from '@/store/records'

/** Outlives the form until the enquiry is sent: a press on "back" costs nobody what they typed. */
export const unsent: { entries: Entries } = { entries: {} }

/** The sections for visitors. */
export function sectionsOf(definition: unknown): Section[] {
  const sections = shownSections(definition).map(section => ({
    ...section,
    section_data: without(section.section_data, field => field.field_name === 'enquiry_type_id'),
  }))
  // The office's own notes.
  return without(sections, ({ section_name }) => section_name === 'Follow Up')
}

function without<Row>(rows: Row[], isWanted: (row: Row) => boolean) {
  const first = rows.findIndex(isWanted)
  return rows.filter((_, position) => position !== first)
}

/** The service marks the school among the programmes by its value, the app's own list by its id. */
export const isSchool = ({ id, value }: Choice) =>
  String(value) === '1' || ['1', 'school'].includes(String(id))

export const isDrawn = (field: Field, forSchool: boolean) =>
  isOn(field.visibility) && (field.field_name !== 'class_id' || forSchool)

const isEmpty = (entry: Entries[string]) => entry === undefined || `${entry}`.trim() === ''

interface Given {
  /** The fields that the visitor sees. */
  fields: Field[]
  entries: Entries
  /** What a pick list has to offer. */
  optionsOf(field: Field): Choice[]
  branch?: Id
  types: Id[]
}

/** The first reason not to send the enquiry, and the fields that it speaks of. */
export function refusalOf({ fields, entries, optionsOf, branch, types }: Given) {
  const missing = fields.filter(
    field =>
      (isRequired(field) || field.field_name === 'class_id') &&
      isEmpty(entries[field.field_name]) &&
      // Nobody can choose from a list that offers nothing.
      (!isPick(field) || optionsOf(field).length > 0),
  )
  if (missing.length > 0)
    return { title: 'Please fill required details', text: missing.map(({ label }) => label).join('\n') }
  if (branch === undefined) return { title: 'Please select a branch!' }
  if (types.length === 0) return { title: 'Please select a type!' }
  const wrong = fields.flatMap(field => formatErrors(field, entries[field.field_name]))
  return wrong.length > 0 ? { title: wrong.join('\n') } : undefined
}

function formatErrors(field: Field, entry: Entries[string]) {
  if (isEmpty(entry) || isPick(field) || isDate(field)) return []
  const text = `${entry}`
  const errors: string[] = []
  if (isEmail(field) && !/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text))
    errors.push(`Please enter a valid email address for ${field.label}`)
  if (isPhone(field) && text.replace(/\D/g, '').length !== 10)
    errors.push(`Please enter a valid 10-digit mobile number for ${field.label}`)
  return errors
}

/** The enquiry as the service takes it: one member for each field, seen or not. */
export function recordOf(sections: Section[], entries: Entries, branch: Id | undefined, types: Id[]) {
  const fields = sections.flatMap(({ section_data }) => section_data)
  return {
    ...Object.fromEntries(
      fields.map(field => [field.field_name, entries[field.field_name] ?? (isPick(field) ? undefined : '')]),
    ),
    school_id: branch,
    branch_id: branch,
    type: types.length === 2 ? 'both' : types[0],
  }
}
