import type { FormRow } from '@/components/blocks/FormFields'

/** The parts of a member's record, in the order in which forms and details show them. */
export const groups = { personal: 'Personal Details', contact: 'Contact', work: 'Work' }

interface Field<Key extends string> extends FormRow<Key> {
  /** None for the one that the forms draw by themselves. */
  group?: keyof typeof groups
  /** A text that fails the pattern is marked with the hint, and saved all the same. */
  check?: [pattern: RegExp, hint: string]
}

const table = <const Key extends string>(rows: Field<Key>[]) => rows

/** The texts, dates and ids of a member of the staff, in the order of the request. */
// biome-ignore format: one line for each field
export const fields = table([
  { key: 'first_name', label: 'First Name', group: 'personal', required: true },
  { key: 'middle_name', label: 'Middle Name', group: 'personal' },
  { key: 'last_name', label: 'Last Name', group: 'personal' },
  { key: 'phone', label: 'Phone', kind: 'phone', group: 'contact', required: true, check: [/^\d{10}$/, 'A phone number has 10 digits.'] },
  { key: 'email', label: 'Email', kind: 'email', group: 'contact', required: true, check: [/^[^\s@]+@[^\s@]+\.[^\s@]+$/, 'This is no e-mail address.'] },
  { key: 'alternate_number', label: 'Alternate Number', kind: 'phone', group: 'contact' },
  { key: 'designation', label: 'Designation', required: true },
  { key: 'home_phone', label: 'Home Phone', kind: 'phone', group: 'contact' },
  { key: 'office_number', label: 'Office Number', kind: 'phone', group: 'contact' },
  { key: 'current_address', label: 'Current Address', kind: 'lines', group: 'contact' },
  { key: 'permanent_address', label: 'Permanent Address', kind: 'lines', group: 'contact' },
  { key: 'total_experience', label: 'Total Experience', group: 'work' },
  { key: 'salary', label: 'Salary', kind: 'number', group: 'work' },
  { key: 'previous_experience', label: 'Previous Experience', group: 'work' },
  { key: 'birthday', label: 'Birthday', kind: 'date', placeholder: 'Enter Birthday', group: 'personal', required: true },
  { key: 'marital_status', label: 'Marital Status', kind: ['Married', 'Single'], group: 'personal' },
  { key: 'gender', label: 'Gender', kind: ['Male', 'Female', 'Other'], group: 'personal' },
  { key: 'job_title', label: 'Job Title', placeholder: 'Enter Job Title', group: 'work' },
  { key: 'nationality', label: 'Nationality', kind: ['Indian', 'NRI'], group: 'personal' },
])
export type StaffField = (typeof fields)[number]
