import type { Staff, Student } from './people'
import { day } from './time'

export interface Homework {
  id: number
  /** "1" homework, "2" assignment. */
  type: '1' | '2'
  name: string
  subject: string
  notes: string
  startDate: number
  endDate: number
  file: string
  /** What the children have handed in, by their ids. */
  submissions: Map<number, string>
}

const homework: [number, Homework['type'], string, string, string, number, number][] = [
  [911, '1', 'Workbook page 34', 'Mathematics', 'Exercises 1 to 5. Show the steps.', 0, 1],
  [912, '1', 'Press five leaves', 'Science', 'Collect five different leaves and press them.', 2, 6],
  [913, '1', 'A letter to grandfather', 'English', 'Half a page, in your best handwriting.', -1, 2],
  [914, '1', 'Poem by heart', 'Hindi', '“Koshish karne walon ki”, the first two verses.', -3, -1],
  [915, '1', 'Tables of 7 and 8', 'Mathematics', 'Say them aloud to somebody at home.', -8, -6],
  [
    916,
    '2',
    'Rainwater model',
    'Science',
    'Build a model of rainwater harvesting from things found at home.',
    -12,
    5,
  ],
  [917, '2', 'Family tree', 'Social Studies', 'Three generations, with pictures or drawings.', -25, -10],
]

export const openHomework = (): Homework[] =>
  homework.map(([id, type, name, subject, notes, from, to], index) => ({
    id,
    type,
    name,
    subject,
    notes,
    startDate: day(from, 8),
    endDate: day(to, 20),
    file: index % 3 === 0 ? '/files/document/worksheet.pdf' : '',
    submissions: new Map(),
  }))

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

/** The lessons of a weekday; the subjects turn from day to day and from section to section. */
const periods: [string, string, string][] = [
  ['Assembly', '08:00', '08:20'],
  ['Period 1', '08:20', '09:00'],
  ['Period 2', '09:00', '09:40'],
  ['Period 3', '09:40', '10:20'],
  ['Short Break', '10:20', '10:40'],
  ['Period 4', '10:40', '11:20'],
  ['Period 5', '11:20', '12:00'],
  ['Lunch', '12:00', '12:40'],
  ['Period 6', '12:40', '13:20'],
  ['Period 7', '13:20', '14:00'],
]

export const lessonsOf = (sectionId: number, weekday: number, subjects: string[]) =>
  weekday === 0
    ? []
    : periods.map(([name, from, to], index) => {
        const isLesson = name.startsWith('Period')
        const isFree = weekday === 6 && index > 7
        return {
          period_name: name,
          time_start: from,
          time_end: to,
          routine_type: isLesson ? '1' : '0',
          subject_name:
            isLesson && !isFree ? subjects[(sectionId + weekday * 3 + index) % subjects.length] : '',
        }
      })

/** A parent's note that the child stays at home. */
export interface Absence {
  id: number
  student: Student
  name: string
  startDate: number
  endDate: number
  reason: string
  attachment: string
  reply?: string
  repliedAt?: number
  repliedBy?: string
}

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
