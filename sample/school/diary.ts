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
  /** Those who have got it since the school opened. Of them, a family without an account never sees it. */
  newIds?: number[]
}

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

/** What is noted again and again. The options are those that the staff's forms offer. */
const routine: [string, string, string, Partial<DiaryEntry>?][] = [
  ['Activity', 'I am playing', 'A picture from the sand pit.', { file: '/files/scene/4.png' }],
  ['Food', 'Lunch', 'Vegetable pulao and raita.', { foodPercentage: '50', activityFor: '2' }],
  [
    'Naps',
    '20 minutes',
    'Woke up cheerful.',
    { sleepTime: '01:40 PM', wakeupTime: '02:00 PM', activityFor: '2' },
  ],
  ['Mood', 'Giggly', 'Laughed all through the puppet show.'],
  ['Diaper', 'Wet', 'Changed after the nap.', { activityFor: '2' }],
  ['Note', '', 'The songs of the week are at https://example.org/songs'],
  ['Activity', 'I am singing', 'We learned a song about the monsoon.'],
  ['Medication', '', 'Eye drops at noon, as you asked.'],
  ['Attachment', '', 'The plan for the week.', { file: '/files/document/week-plan.pdf' }],
  ['Food', 'Breakfast', 'Idli and sambar.', { foodPercentage: '100' }],
  ['Mood', 'Sleepy', 'A quiet morning.'],
]

/** Three weeks of III A, three entries a day: a page of twenty ends in the middle of one. */
const earlier = (staff: Staff[], students: Student[]) =>
  Array.from({ length: 63 }, (_, at): (typeof entries)[number] => {
    const [kind, option, message, rest] = routine[at % routine.length]
    const offset = -15 - Math.floor(at / 3)
    const own = {
      staff: staff[rest?.activityFor === '2' ? 18 + (at % 2) : [1, 10, 21][at % 3]],
      createdAt: day(offset, 15 - 2 * (at % 3), 10),
      studentIds: students.filter(({ section }) => section.id === 61).map(({ id }) => id),
    }
    return [offset, kind, option, message, { ...rest, ...own }]
  })

export const openDiary = (staff: Staff[], students: Student[]): DiaryEntry[] =>
  [...entries, ...earlier(staff, students)].map(([offset, kind, option, message, rest], index) => ({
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
