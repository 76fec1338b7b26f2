/*
 * Builds the confirmations a parent finds waiting: two open ones and four further offers for the
 * student, then an admission for the applicant. Every date is counted from today through `day`,
 * and the lists are made inside functions, so each call yields fresh objects with current dates.
 * The further offers name only what sets them apart and take the rest from defaults in
 * `openConfirmations`.
 */
import { day } from './time'

/** What the school asks parents to confirm for the coming year. */
interface Confirmation {
  id: number
  studentId: number
  name: string
  header: string
  description: string
  addedBy: string
  /** In paise; 0 when no fee goes with it. */
  amount: number
  startDate: number
  endDate: number
  receiptFile: string
  /** "1" pending, "2" accepted, "3" rejected. */
  status: '1' | '2' | '3'
  /**
   * Null when no reminder is set; the summer camp's falls on its opening day, `day(14, 9)`.
   */
  reminderDate: number | null
  note?: string
}

/**
 * The order counts, because ids are given by position from 804: the winter sports camp in second
 * place becomes 805, the number in its receipt's path. An offer put before it would part the two.
 */
const others = (): (Pick<Confirmation, 'name' | 'description' | 'status'> & Partial<Confirmation>)[] => [
  { name: 'School bus, route 4', description: 'A seat on the morning and the afternoon bus.', status: '3' },
  {
    name: 'Winter sports camp',
    description: 'Five mornings of athletics and games.',
    status: '2',
    amount: 180_000,
    receiptFile: '/files/receipt/805.pdf',
  },
  { name: 'Photographs in the yearbook', description: 'May we print your child’s photograph?', status: '2' },
  {
    name: 'Summer camp',
    description: 'Two weeks of crafts, swimming and theatre.',
    note: 'Payment opens with the booking period.',
    status: '1',
    amount: 350_000,
    startDate: day(14),
    endDate: day(45),
    reminderDate: day(14, 9),
  },
]

/**
 * The offers are spread last, so their own fields win over the defaults: the bus keeps amount 0
 * and a period from 60 to 30 days ago, while the summer camp brings 350,000 and runs from day 14
 * to day 45. The result isn't in the order of ids, as 803 comes after 804 to 807.
 */
export const openConfirmations = (studentId: number, applicantId: number): Confirmation[] => [
  {
    id: 801,
    studentId,
    name: 'Class IV for the coming year',
    header: 'Confirm the place for next year',
    description:
      'Please confirm that your child stays with us next year. The confirmation keeps the place and lets us plan sections and bus routes in time.',
    addedBy: 'Meera Iyer',
    amount: 500_000,
    startDate: day(-4),
    endDate: day(24),
    receiptFile: '',
    status: '1',
    reminderDate: null,
  },
  {
    id: 802,
    studentId,
    name: 'After School Care next year',
    header: 'After School Care',
    description: 'Would you like to keep the place in the After School Care until 6:00 PM?',
    addedBy: 'Asha Chauhan',
    amount: 0,
    startDate: day(-2),
    endDate: day(30),
    receiptFile: '',
    status: '1',
    reminderDate: day(3, 9),
  },
  ...others().map((offer, place) => ({
    id: 804 + place,
    studentId,
    header: offer.name,
    addedBy: 'Meera Iyer',
    amount: 0,
    startDate: day(-60),
    endDate: day(-30),
    receiptFile: '',
    reminderDate: null,
    ...offer,
  })),
  {
    id: 803,
    studentId: applicantId,
    name: 'Admission to LKG',
    header: 'Welcome to Alpha School',
    description: 'We are happy to offer a place in LKG. Please confirm the seat by paying the admission fee.',
    addedBy: 'Meera Iyer',
    amount: 1_500_000,
    startDate: day(-3),
    endDate: day(11),
    receiptFile: '',
    status: '1',
    reminderDate: null,
  },
]
