import { seatFees } from './fees'
import { amountText } from './money'
import type { Staff, Student } from './people'
import { familyRights, type StaffRights, staffRights } from './rights'

export const PASSWORD = 'school'

/** The tokens of one account. They outlive the server, so that a restart signs nobody out. */
class Tokens {
  private given = 0
  private readonly ended = new Set<string>()
  /** A new password ends all tokens but the one in use. */
  private generation = 1
  private kept?: string

  constructor(private readonly username: string) {}

  next() {
    this.given += 1
    return `${this.username}-${this.generation}-${this.given.toString(36)}-${Date.now().toString(36)}`
  }

  alive(token: string) {
    const isOurs = token === this.kept || token.startsWith(`${this.username}-${this.generation}-`)
    return isOurs && !this.ended.has(token)
  }

  end(token: string) {
    this.ended.add(token)
  }

  endAll(but?: string) {
    this.generation += 1
    this.kept = but
  }
}

type UserType = 'lv_parent' | 'lv_student' | 'lv_staff' | 'lv_schooladmin' | 'lv_franchisee' | 'lv_guest'

/** The record that the service gives out about an account. */
interface User {
  user_id: number
  userType: UserType
  name: string
  email: string
  image: string
  birthday: number
  is_verified: 0 | 1
  kyc_preference: 0 | 1
  [field: string]: unknown
}

export interface SavedDocument {
  id: number
  title: string
  file_name: string
}

export interface Account {
  username: string
  password: string
  tokens: Tokens
  user: User
  /** The child that a parent's or student's account is for. */
  child?: Student
  staff?: Staff
  documents: SavedDocument[]
  /** Ids of what the account has not seen yet, by module. */
  unseen: Record<string, Set<number>>
}

const common = {
  school_id: 1,
  franchiser_id: 1,
  school_name: 'Alpha School',
  school_logo: '/files/logo.png',
  communication_status: 'yes',
  communication_group_status: 'yes',
  restrict_account_status: 'no',
  tech_support_number: '02041234599',
  tech_support_email: 'support@alpha.example.in',
  pg_data: { rzp_key: 'rzp_test_sample' },
  is_verified: 1,
  kyc_preference: 0,
} as const

/** The picture of a person's code. A student's has two parts, as the school's own; the staff's have three. */
const codeOf = (text: string) => `/files/code/${encodeURIComponent(btoa(text))}.png`

function account(username: string, user: User, extra: Partial<Account>): Account {
  const documents = extra.documents ?? extra.child?.documents ?? []
  // The office and the account see the same papers.
  const person = extra.child ?? extra.staff
  if (person) person.documents = documents
  return {
    username,
    password: PASSWORD,
    tokens: new Tokens(username),
    user,
    documents,
    unseen: {},
    ...extra,
  }
}

/** Paying one of these accepts the offered place. */
const admissionFees = [
  {
    record_id: seatFees.instalment.id,
    module_id: 6,
    type: 'fee',
    fee_name: '',
    label: 'Installment 1',
    amount: '5000.00',
    max_amount: (seatFees.instalment.amount / 100).toFixed(2),
  },
  {
    record_id: seatFees.kit.id,
    module_id: 121,
    type: 'additional_fee',
    fee_name: seatFees.kit.name,
    label: 'Additional Fee',
    amount: amountText(seatFees.kit.amount),
  },
  {
    record_id: 803,
    module_id: 12,
    type: 'admission',
    fee_name: 'Admission Fee',
    label: 'Admission Fee',
    amount: '15000',
  },
]

export function familyAccount(username: string, userType: UserType, child: Student, year: number) {
  const applying = child.status === 'Pre-Admission'
  return account(
    username,
    {
      ...common,
      user_id: child.id,
      userType,
      name: child.name,
      email: child.email,
      mobile: child.phone,
      phone: child.phone,
      image: child.image,
      birthday: child.birthday,
      qrcode: codeOf(`student-${child.id}`),
      student_id: child.id,
      student_code: child.code,
      class_id: child.class.id,
      section_id: child.section.id,
      class_name: child.class.name,
      section_name: child.section.name,
      daycare_category: child.daycare,
      year,
      status: child.status,
      pre_admission: applying,
      pre_admission_status: applying ? 'active' : '',
      pre_admission_fee_data: applying ? admissionFees : [],
      rights: familyRights,
    },
    { child },
  )
}

/** An applicant who has let the school's offer lapse. */
export function lateApplicant(username: string, applicant: Student, year: number) {
  const child = { ...applicant, id: applicant.id + 1, name: 'Vihaan Kulkarni' }
  const late = familyAccount(username, 'lv_parent', child, year)
  Object.assign(late.user, { pre_admission_status: 'expired', pre_admission_fee_data: [] })
  return late
}

/** Bounds of the staff forms' date pickers, by sub-module. */
const dateRestriction = Object.fromEntries(
  ['34', '43', '46', '62', '63'].map(id => [
    id,
    { future_date_status: id === '62' || id === '63' ? 'yes' : 'no', past_date_status: 'no' },
  ]),
)

export function staffAccount(
  username: string,
  userType: UserType,
  staff: Staff,
  rights: StaffRights = staffRights(),
) {
  return account(
    username,
    {
      ...common,
      user_id: staff.id,
      userType,
      name: staff.name,
      email: staff.email,
      mobile: staff.phone,
      phone: staff.phone,
      image: staff.image,
      birthday: staff.birthday,
      qrcode: codeOf(`staff-${staff.id}-${common.school_id}`),
      staff_id: staff.id,
      designation_name: staff.designation,
      date_restriction: dateRestriction,
      ...rights,
    },
    {
      staff,
      documents: [
        { id: 1, title: 'Degree certificate.pdf', file_name: '/files/document/degree-certificate.pdf' },
        { id: 2, title: 'First-aid course.png', file_name: '/files/scene/9.png' },
      ],
    },
  )
}

export const guest: Account = account(
  'guest',
  {
    ...common,
    user_id: 900,
    userType: 'lv_guest',
    name: 'Guest',
    email: '',
    image: '',
    birthday: 0,
  },
  {},
)
