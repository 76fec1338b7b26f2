import { useMemo } from 'react'
import type { Test } from '@/components/blocks/useForm'
import { recordIn, useRecord } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import { isValidEmail } from '@/shared/text'
import { isId } from '@/store/records'
import { fields, type Group, photoNames, photos } from './fields'
import { idNames, type StudentValues, typesIn } from './studentValues'

type FormSettings = Record<string, { is_visible?: unknown; is_required?: unknown } | null | undefined>

/** Whatever the settings say, a student has these, as long as the form asks for them. */
const essentials = ['year', 'first_name', 'phone', 'email', 'birthday'] as const

const settingOf = (name: string) => fields.find(({ key }) => key === name)?.setting ?? name

/** What the school shows and demands, by the names of the form's values. Without settings all is shown. */
function rulesOf(formSettings?: FormSettings) {
  const says = (name: string, what: 'is_visible' | 'is_required') =>
    formSettings?.[settingOf(name)]?.[what] === '1'
  const isShown = (name: string) => !formSettings || name === 'roll_number' || says(name, 'is_visible')
  const isDemanded = (name: string) =>
    name !== 'roll_number' && says(name, 'is_visible') && says(name, 'is_required')
  const isRequired = (name: string) => isDemanded(name) || essentials.some(each => each === name)
  const rows = fields
    .filter(({ key }) => isShown(key))
    .map(field => ({ ...field, required: isRequired(field.key) }))
  return {
    isShown,
    isDemanded,
    isRequired,
    rowsIn: (group: Group) => rows.filter(row => row.group === group),
  }
}
export type Rules = ReturnType<typeof rulesOf>

export function useRules() {
  const settings = useRecord(() => Services.getStudentFormSettingsAdmin<FormSettings>({}))
  const rules = useMemo(() => rulesOf(recordIn<FormSettings>(settings.data)), [settings.data])
  return { rules, settings }
}

// biome-ignore format: read as a line
const checkOrder = [
  'admission_date', 'aadhar_card_no', 'admission_number', 'first_name', 'middle_name', 'last_name', 'father_name',
  'father_profession', 'father_birthdate', 'mother_name', 'mother_profession', 'mother_birthdate', 'guardian_name',
  'father_workplace', 'mother_workplace', 'annual_income', 'birthday', 'sex', 'blood_group', 'address',
  'permanent_address', 'phone', 'alternate_number', 'home_phone', 'office_number', 'email', 'studying_from',
  'birth_place', 'nationality', 'category', 'caste_subcaste', 'comment', 'disability_allergy', 'transport_id', 'image',
  'father_photo', 'mother_photo', 'year', 'class_id', 'section_id', 'category_id', 'student_type',
] as const
/** What that order doesn't list is checked after it. */
const checked = [...new Set([...checkOrder, ...fields.map(({ key }) => key), ...photoNames])]
type Checked = (typeof checked)[number]

const labels: Record<string, string> = {
  ...Object.fromEntries(fields.map(({ key, label }) => [key, label])),
  ...Object.fromEntries(photoNames.map(name => [name, photos[name].label])),
  year: 'Academic Year',
  category_id: 'Daycare Category',
  student_type: 'Student Type',
}

function lacks(values: StudentValues, name: Checked) {
  if (name === 'student_type') return values.selectedType.length === 0
  const types = typesIn(values)
  if (name === 'category_id' && !types.includes('daycare')) return false
  if ((name === 'class_id' || name === 'section_id') && !types.includes('school') && types.length < 2)
    return false
  if (idNames.some(each => each === name)) return !isId(values[name])
  // A record's photo counts even where it has no address.
  return name in photos ? values[name] === null : values[name] === ''
}

/** The labels of what the school demands and the form lacks. */
export const missingIn = (values: StudentValues, { isDemanded }: Rules) =>
  checked.filter(name => isDemanded(name) && lacks(values, name)).map(name => labels[name])

/** The form's own checks. A field that isn't drawn can't be filled in, so it is never missed. */
export function testsOf({ isShown }: Rules, storedEmail: unknown): Test<StudentValues>[] {
  const misses = (values: StudentValues, ...names: Checked[]) =>
    names.some(name => isShown(name) && lacks(values, name))
  return [
    ['Please enter valid email', ({ email }) => email && email !== storedEmail && !isValidEmail(`${email}`)],
    ['Please fill required details.', values => misses(values, ...essentials)],
    ['Please select daycare category', values => misses(values, 'category_id')],
    ['Please select student type', values => lacks(values, 'student_type')],
    ['Please select class and section', values => misses(values, 'class_id', 'section_id')],
  ]
}
