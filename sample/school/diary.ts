/*
 * Builds the school diary from short rows, some written once and others made by repeating a
 * routine. A row gives a day, an hour and the text; `openDiary` adds defaults for the remaining
 * fields and lets the row's own `rest` overwrite them. Ids are given in the order of the rows,
 * before the entries are sorted by the time they were posted. The people come from fixed places in
 * the staff list, so its order matters.
 */
import type { Staff, Student } from './people'
import { day, now } from './time'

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
  /**
   * This and the next three fields are text and stay empty unless the row's `rest` sets them.
   */
  foodPercentage: string
  sleepTime: string
  wakeupTime: string
  file: string
  studentIds: number[]
  /** Those who have got it since the school opened. Of them, a family without an account never sees it. */
  newIds?: number[]
}

/**
 * `rest` may hold any field of the entry. It is spread last in `openDiary`, so what it names wins
 * over the default.
 */
type Noted = [hour: number, kind: string, option: string, message: string, rest?: Partial<DiaryEntry>]

/** Each begins with its day, counted from today. */
const entries: [number, ...Noted][] = [
  [0, 8, 'Mood', 'Happy', 'Arrived singing.'],
  [-1, 15, 'Activity', 'Craft', 'We built bridges of ice-cream sticks; the best one carried four books.'],
  [-1, 12, 'Food', 'Lunch', 'Dal, rice and beans.', { foodPercentage: '75', activityFor: '2' }],
  [-1, 14, 'Naps', 'Short nap', '', { sleepTime: '01:50 PM', wakeupTime: '02:30 PM', activityFor: '2' }],
  [
    -3,
    11,
    'Attachment',
    'Consent slip',
    'The consent slip for the museum trip is attached.',
    { file: '/files/document/consent-slip.pdf' },
  ],
  [-3, 9, 'Note', 'Reminder', 'Please label the water bottle.'],
  [-4, 13, 'Medication', '', 'Cough syrup after lunch, 5 ml.', { activityFor: '2' }],
  [-5, 10, 'Activity', 'Music', 'Rhythm games with tabla and claps.'],
  [-7, 14, 'Mood', 'Calm', 'Read two books in the quiet corner.', { activityFor: '2' }],
  [-8, 10, 'Food', 'Snack', 'Banana and milk.', { foodPercentage: '100', activityFor: '2' }],
  [-10, 9, 'Activity', 'Sports', 'First relay practice for Sports Day.'],
  [-14, 12, 'Note', 'Thanks', 'Thank you for the newspapers for our papier mâché week.'],
]

/** What is noted again and again. The options are those that the staff's forms offer. */
const routine: Noted[] = [
  [10, 'Activity', 'I am playing', 'A picture from the sand pit.', { file: '/files/scene/4.png' }],
  [12, 'Food', 'Lunch', 'Vegetable pulao and raita.', { foodPercentage: '50', activityFor: '2' }],
  [
    14,
    'Naps',
    '20 minutes',
    'Woke up cheerful.',
    { sleepTime: '01:40 PM', wakeupTime: '02:00 PM', activityFor: '2' },
  ],
  [11, 'Mood', 'Giggly', 'Laughed all through the puppet show.'],
  [15, 'Diaper', 'Wet', 'Changed after the nap.', { activityFor: '2' }],
  [13, 'Note', '', 'The songs of the week are at https://example.org/songs'],
  [10, 'Activity', 'I am singing', 'We learned a song about the monsoon.'],
  [12, 'Medication', '', 'Eye drops at noon, as you asked.'],
  [15, 'Attachment', '', 'The plan for the week.', { file: '/files/document/week-plan.pdf' }],
  [8, 'Food', 'Breakfast', 'Idli and sambar.', { foodPercentage: '100' }],
  [9, 'Mood', 'Sleepy', 'A quiet morning.'],
]

/** Three weeks of III A, three entries a day: a page of twenty ends in the middle of one. */
const earlier = (staff: Staff[], students: Student[]) =>
  Array.from({ length: 63 }, (_, at): (typeof entries)[number] => {
    // The routine has eleven notes and a day takes three, so the days do not repeat the same trio:
    // the first day gets notes 1 to 3, the fourth gets 10, 11 and 1.
    const [hour, kind, option, message, rest] = routine[at % routine.length]
    // Entries 0 to 2 fall on day -15 and the last, 62, on day -35. The rows written once end at
    // day -14, so the two sets do not overlap.
    const offset = -15 - Math.floor(at / 3)
    // Daycare notes alternate between staff 18 and 19, the others go round 1, 10 and 21. The staff
    // list therefore needs at least 22 members.
    const own = {
      staff: staff[rest?.activityFor === '2' ? 18 + (at % 2) : [1, 10, 21][at % 3]],
      studentIds: students.filter(({ section }) => section.id === 61).map(({ id }) => id),
    }
    // `own` comes after `rest`, so the writer and the children chosen here stand; without them
    // `openDiary` would fall back to its defaults.
    return [offset, hour, kind, option, message, { ...rest, ...own }]
  })

/** Ten minutes after it happened. Until today's hour has come, it was yesterday. */
const postedAt = (offset: number, hour: number) =>
  day(day(offset, hour, 40) > now() ? offset - 1 : offset, hour, 40)
/**
 * `|| 12` catches the remainder 0 at noon and midnight: 12 gives "12:30 PM", 0 gives "12:30 AM"
 * and 15 gives "03:30 PM".
 */
const halfPast = (hour: number) => `${String(hour % 12 || 12).padStart(2, '0')}:30 ${hour < 12 ? 'AM' : 'PM'}`

/**
 * A row without its own `studentIds` goes to the children with a roll number below 4, whatever
 * their section. The sort puts the newest first and works on a new array, so `entries` keeps its
 * order.
 */
export const openDiary = (staff: Staff[], students: Student[]): DiaryEntry[] =>
  [...entries, ...earlier(staff, students)]
    .map(
      ([offset, hour, kind, option, message, rest], index): DiaryEntry => ({
        id: 921 + index,
        kind,
        option,
        message,
        activityFor: '1',
        staff: staff[rest?.activityFor === '2' ? 18 : 1],
        createdAt: postedAt(offset, hour),
        time: halfPast(hour),
        foodPercentage: '',
        sleepTime: '',
        wakeupTime: '',
        file: '',
        studentIds: students.filter(({ roll }) => roll < 4).map(({ id }) => id),
        ...rest,
      }),
    )
    .sort((one, other) => other.createdAt - one.createdAt)
