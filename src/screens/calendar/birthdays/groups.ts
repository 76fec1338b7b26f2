/** Whose birthdays there are. Parents have no rights of their own: they follow their children's. */
export const groups = [
  { label: 'student', icon: 'Student', list: 'getStudentBirthday', right: 'studentBirthdays' },
  { label: 'staff', icon: 'Staff', list: 'getTeacherBirthday', right: 'staffBirthdays' },
  { label: 'father', icon: 'Man', list: 'getStudentFatherBirthday', right: 'studentBirthdays' },
  { label: 'mother', icon: 'Female', list: 'getStudentMotherBirthday', right: 'studentBirthdays' },
  { label: 'Enquiry_tab', icon: 'Enq', list: 'getEnquiryBirthday', right: 'enquiryBirthdays' },
] as const

export type Group = (typeof groups)[number]
