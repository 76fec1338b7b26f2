/** Whose birthdays there are. Parents have no rights of their own: they follow their children's. */
export const groups = [
  { label: 'student', icon: 'Student', list: 'getStudentBirthday', subModule: '38' },
  { label: 'staff', icon: 'Staff', list: 'getTeacherBirthday', subModule: '37' },
  { label: 'father', icon: 'Man', list: 'getStudentFatherBirthday', subModule: '38' },
  { label: 'mother', icon: 'Female', list: 'getStudentMotherBirthday', subModule: '38' },
  { label: 'Enquiry_tab', icon: 'Enq', list: 'getEnquiryBirthday', subModule: '39' },
] as const

export type Group = (typeof groups)[number]
