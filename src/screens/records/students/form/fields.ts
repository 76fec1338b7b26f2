import type { FormRow } from '@/components/blocks/FormFields'

/** The parts of a student's record, in the order in which forms and details show them. */
export const groups = {
  personal: 'Personal Details',
  contact: 'Contact',
  school: 'Admission',
  family: 'Family',
  more: 'More Information',
}
export type Group = keyof typeof groups

interface Field<Key extends string> extends FormRow<Key> {
  /** None for those that the form draws by itself. */
  group?: Group
  /** Its names in the school's settings, in a student's record and in an enquiry, where they aren't its key. */
  setting?: string
  stored?: string
  enquiry?: string
}

const table = <const Key extends string>(rows: Field<Key>[]) => rows

/** The texts, dates and ids of a student, by the names and in the order of the request. */
// biome-ignore format: one line for each field
export const fields = table([
  { key: 'first_name', label: 'First Name', group: 'personal', setting: 'fname', enquiry: 'student_name' },
  { key: 'middle_name', label: 'Middle Name', group: 'personal', setting: 'mname' },
  { key: 'last_name', label: 'Last Name', group: 'personal', setting: 'lname' },
  { key: 'phone', label: 'Phone', kind: 'phone', group: 'contact', enquiry: 'father_mobile' },
  { key: 'alternate_number', label: 'Alternate Number', kind: 'phone', group: 'contact' },
  { key: 'email', label: 'Email', kind: 'email', group: 'contact', enquiry: 'father_email' },
  { key: 'birthday', label: 'Birthday', kind: 'date', group: 'personal', enquiry: 'dob' },
  { key: 'class_id', label: 'Class' },
  { key: 'section_id', label: 'Section' },
  { key: 'sex', label: 'Gender', kind: ['Male', 'Female', 'Other'], group: 'personal' },
  { key: 'admission_date', label: 'Admission Date', kind: 'date', group: 'school' },
  { key: 'aadhar_card_no', label: 'Aadhaar Card Number', kind: 'number', group: 'more' },
  { key: 'studying_from', label: 'Studying From', group: 'school' },
  { key: 'father_name', label: 'Father’s Name', group: 'family' },
  { key: 'father_profession', label: 'Father’s Profession', group: 'family' },
  { key: 'father_birthdate', label: 'Father’s Birthday', kind: 'date', group: 'family' },
  { key: 'father_workplace', label: 'Father’s Workplace', group: 'family' },
  { key: 'mother_name', label: 'Mother’s Name', group: 'family' },
  { key: 'mother_profession', label: 'Mother’s Profession', group: 'family' },
  { key: 'mother_birthdate', label: 'Mother’s Birthday', kind: 'date', group: 'family' },
  { key: 'mother_workplace', label: 'Mother’s Workplace', group: 'family' },
  { key: 'guardian_name', label: 'Guardian’s Name', group: 'family' },
  { key: 'annual_income', label: 'Annual Income', kind: 'number', group: 'family' },
  { key: 'home_phone', label: 'Home Phone', kind: 'phone', group: 'contact' },
  { key: 'office_number', label: 'Office Number', kind: 'phone', group: 'contact' },
  { key: 'address', label: 'Address', kind: 'lines', group: 'contact' },
  { key: 'permanent_address', label: 'Permanent Address', kind: 'lines', group: 'contact' },
  { key: 'birth_place', label: 'Birth Place', group: 'more' },
  { key: 'roll_number', label: 'Roll Number', group: 'school' },
  { key: 'category', label: 'Category', group: 'more' },
  { key: 'caste_subcaste', label: 'Caste or Sub-caste', group: 'more' },
  { key: 'nationality', label: 'Nationality', group: 'more' },
  { key: 'transport_id', label: 'Transport Id', group: 'school' },
  { key: 'comment', label: 'Comment', kind: 'lines', group: 'more' },
  { key: 'blood_group', label: 'Blood Group', group: 'more' },
  { key: 'disability_allergy', label: 'Disability or Allergy', group: 'more' },
  { key: 'admission_number', label: 'Admission Number', group: 'school', setting: 'student_code', stored: 'student_code' },
])
export type StudentField = (typeof fields)[number]

/** The photos by their names in records and settings. */
export const photos = {
  image: { label: 'Student’s Photo', sendAs: 'profileImage' },
  father_photo: { label: 'Father’s Photo', sendAs: 'fatherProfileImage' },
  mother_photo: { label: 'Mother’s Photo', sendAs: 'motherProfileImage' },
}
export type PhotoName = keyof typeof photos
export const photoNames = Object.keys(photos) as PhotoName[]

/** The one line of the import's template. */
// biome-ignore format: read as a line
export const template = [
  'First Name', 'Middle Name', 'Last Name', 'Father Name', 'Mother Name', 'Guardian Name', 'Annual Income', 'Address',
  'Permanent Address', 'Email', 'Alternate Email', 'Phone', 'Alternate No', 'Birthday', 'Gender', 'Category',
  'Caste / Sub Caste', 'Student Code', 'Admission Date', 'Roll Number', 'Aadhar Card No', 'Father Profession',
  'Father Birthdate', 'Father Workplace', 'Mother Profession', 'Mother Birthdate', 'Birth Place', 'Home Number',
  'Office Number', 'Nationality', 'Studying From', 'Transport Id', 'Blood Group', 'Comment', 'Disability Allergy',
  'Configraton Type Code',
]
