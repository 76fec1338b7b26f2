import { Utils } from '@/sdk/utils'
import { isOn } from '@/shared/flags'
import type { Choice } from '@/store/records'

/** A field of the form that each branch has set up for itself. */
export interface Field {
  field_name: string
  label: string
  field_type: string | number
  required?: string | number | boolean | null
  visibility?: string | number | boolean | null
}
export interface Section {
  section_name: string
  section_data: Field[]
}

/** What has been entered, by the fields' names: a text, the id of a choice, or a date in seconds. */
export type Entries = Record<string, string | number | undefined>

export const isRequired = ({ required }: Field) => isOn(required)
export const isPick = ({ field_type }: Field) => String(field_type) === '1'
export const isLine = ({ field_type }: Field) => String(field_type) === '2'
export const isDate = ({ field_type }: Field) => String(field_type) === '4'

const isAbout = (field: Field, words: RegExp) => words.test(field.label) || words.test(field.field_name)
export const isEmail = (field: Field) => isAbout(field, /email/i)
export const isPhone = (field: Field) => isAbout(field, /mobile|phone/i)

/** The service takes a gender by its name. */
export const genders: Choice[] = ['Male', 'Female'].map(name => ({ id: name, name }))

/** The sections that the school has not hidden. The service sends the form as a list or as its text. */
export function shownSections(definition: unknown): Section[] {
  const list = typeof definition === 'string' ? Utils.stringToJSON(definition) : definition
  if (!Array.isArray(list)) return []
  return (list as (Section | null)[]).flatMap(section => {
    if (!Array.isArray(section?.section_data)) return []
    const section_data = section.section_data
      .filter(field => typeof field?.field_name === 'string')
      .map(field => ({ ...field, label: field.label ?? field.field_name }))
    return section_data.some(({ visibility }) => String(visibility) !== '0')
      ? { ...section, section_data }
      : []
  })
}
