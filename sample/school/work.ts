/*
 * Makes the sample diary and the notes of absence, dated from today. Diary rows give what differs,
 * and `openDiary` fills in the rest; `openAbsences` gives each child one coming absence without a
 * reply and one past absence with it.
 */
import type { Staff, Student } from './people'
import { day } from './time'

export interface DiaryEntry {
  id: number
  kind: string
  option: string
  message: string
  /** "1" school, "2" daycare. */
  activityFor: '1' | '2'
  staff: Staff
  createdAt: number
  time: string
  foodPercentage: string
  sleepTime: string
  wakeupTime: string
  file: string
  studentIds: number[]
}

/**
 * A row starts with its days from today, then kind, option and message; the last part replaces
 * defaults of the entry.
 */
const entries: [number, string, string, string, Partial<DiaryEntry>?][] = [
  [0, 'Mood', 'Happy', 'Arrived singing.'],
  [-1, 'Activity', 'Craft', 'We built bridges of ice-cream sticks; the best one carried four books.'],
  [-1, 'Food', 'Lunch', 'Dal, rice and beans.', { foodPercentage: '75', activityFor: '2' }],
  [-1, 'Naps', 'Short nap', '', { sleepTime: '02:10 PM', wakeupTime: '02:50 PM', activityFor: '2' }],
  [
    -3,
    'Attachment',
    'Consent slip',
    'The consent slip for the museum trip is attached.',
    { file: '/files/document/consent-slip.pdf' },
  ],
  [-3, 'Note', 'Reminder', 'Please label the water bottle.'],
  [-4, 'Medication', '', 'Cough syrup after lunch, 5 ml.', { activityFor: '2' }],
  [-5, 'Activity', 'Music', 'Rhythm games with tabla and claps.'],
  [-7, 'Mood', 'Calm', 'Read two books in the quiet corner.', { activityFor: '2' }],
  [-8, 'Food', 'Snack', 'Banana and milk.', { foodPercentage: '100', activityFor: '2' }],
  [-10, 'Activity', 'Sports', 'First relay practice for Sports Day.'],
  [-14, 'Note', 'Thanks', 'Thank you for the newspapers for our papier mâché week.'],
]

/**
 * `rest` is spread last, or the defaults would wipe out its values. Daycare entries are signed by
 * another member of staff than school ones. The hour falls with the index, so index 2 gives
 * yesterday at 13:20, while today's entry is put at 0:20 so that it already lies in the past for
 * nearly the whole day.
 */
export const openDiary = (staff: Staff[], students: Student[]): DiaryEntry[] =>
  entries.map(([offset, kind, option, message, rest], index) => ({
    id: 921 + index,
    kind,
    option,
    message,
    activityFor: '1',
    staff: staff[rest?.activityFor === '2' ? 18 : 1],
    createdAt: day(offset, offset ? 15 - (index % 4) : 0, 20),
    time: '11:30 AM',
    foodPercentage: '',
    sleepTime: '',
    wakeupTime: '',
    file: '',
    studentIds: students.filter(({ roll }) => roll < 4).map(({ id }) => id),
    ...rest,
  }))

/** A parent's note that the child stays at home. */
export interface Absence {
  id: number
  student: Student
  name: string
  startDate: number
  endDate: number
  reason: string
  attachment: string
  /**
   * The three reply fields come together; without them the note is still waiting for an answer.
   */
  reply?: string
  repliedAt?: number
  repliedBy?: string
}

/**
 * Each further child's dates move a day outward: index 1 has a coming absence from day 2 to day 3
 * and a past one from day -21 to day -20.
 */
export const openAbsences = (children: Student[]): Absence[] =>
  children.flatMap((student, index) => [
    {
      id: 731 + index,
      student,
      name: student.mother,
      startDate: day(1 + index),
      endDate: day(2 + index),
      reason: 'We travel to a family function.',
      attachment: '',
    },
    {
      id: 721 + index,
      student,
      name: student.father,
      startDate: day(-20 - index),
      endDate: day(-19 - index),
      reason: 'Fever since last night.',
      attachment: '',
      reply: 'Get well soon! We will send the homework along.',
      repliedAt: day(-20 - index, 9),
      repliedBy: 'Kavita Joshi',
    },
  ])
