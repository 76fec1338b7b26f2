import type { FormRow } from '@/components/blocks/FormFields'

/** What a profile tells of the family, for students and staff alike. */
export const familyRows = [
  { key: 'father_name', label: 'Father’s Name' },
  { key: 'father_profession', label: 'Father’s Profession' },
  { key: 'father_birthdate', label: 'Father’s Birthday', kind: 'date' },
  { key: 'father_workplace', label: 'Father’s Workplace' },
  { key: 'mother_name', label: 'Mother’s Name' },
  { key: 'mother_profession', label: 'Mother’s Profession' },
  { key: 'mother_birthdate', label: 'Mother’s Birthday', kind: 'date' },
  { key: 'mother_workplace', label: 'Mother’s Workplace' },
  { key: 'guardian_name', label: 'Guardian’s Name' },
  { key: 'annual_income', label: 'Annual Income', kind: 'number' },
] as const satisfies FormRow[]
