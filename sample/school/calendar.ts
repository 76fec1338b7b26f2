/*
 * Provides the school years, event categories, events and holidays of the calendar. Nearly
 * everything is placed relative to today or to the current school year, so the functions work out
 * their dates when called. Events come from a fixed table, a few special cases and
 * `monthEventsBeside`, which is handed the first two groups. Holidays join yearly dates with
 * breaks near today.
 */
import type { Audience } from './audience'
import { monthEventsBeside } from './monthEvents'
import { dateOf, day, schoolYear } from './time'

export interface SchoolEvent {
  id: number
  title: string
  description: string
  categoryId: number
  startDate: number
  endDate: number
  time: string
  place: string
  /** How many children take part, where it is only a few. */
  participants?: number
  /** Without one it is for the whole school. */
  audience?: Audience
  reminder?: number
}

/**
 * `endDate` is the midnight that begins the last day, and that day still counts: `Register`
 * compares midnights with both ends included. It passes over type "2", so a daycare holiday leaves
 * school attendance as it is.
 */
export interface Holiday {
  id: number
  title: string
  description: string
  startDate: number
  endDate: number
  /** "0" school and daycare, "1" school, "2" daycare. */
  type: '0' | '1' | '2'
  /** JSON texts, as the office has chosen them; without them the holiday is everybody's. */
  chosen?: { holiday_for: string; class: string; daycare_category_id: string }
}

/**
 * The previous year gets id 1 and the current one id 2; if `schoolYear()` gives 2025, they are
 * "2024-2025" and "2025-2026".
 */
export const openYears = () =>
  [schoolYear() - 1, schoolYear()].map((year, index) => ({ id: index + 1, name: `${year}-${year + 1}` }))

/**
 * Ids are positions counted from 1, and the events refer to them by number, so a new category
 * belongs at the end.
 */
export const eventCategories = ['Celebration', 'Sports', 'Parents', 'Learning'].map((name, index) => ({
  id: index + 1,
  name,
}))

/**
 * Each row begins with its offset in days from today; the second number is the category's id. Rows
 * get ids from 301 on, so these seven end at 307, and an eighth would take the 308 of the book
 * fair.
 */
const events: [number, string, string, number, string, string][] = [
  [
    -34,
    'Grandparents Day',
    'Songs and stories by the little ones for their grandparents.',
    1,
    '10:00 AM',
    'Auditorium',
  ],
  [
    -13,
    'Inter-house Football Finals',
    'Red House meets Blue House. Families are welcome to cheer.',
    2,
    '3:30 PM',
    'Sports Ground',
  ],
  [
    2,
    'Parent Teacher Meeting',
    'Meet the class teacher and see your child’s work. Please keep to the time of your slot.',
    3,
    '9:30 AM',
    'Classrooms',
  ],
  [
    6,
    'Science Fair',
    'Forty projects from Classes III to X, with a planetarium show at noon and a workshop on water rockets for the younger children.',
    4,
    '11:00 AM',
    'Main Hall',
  ],
  [
    13,
    'Annual Sports Day',
    'March past, relays and the parents’ race. Children come in their house colours.',
    2,
    '8:00 AM',
    'Sports Ground',
  ],
  [21, 'Story Telling Week', 'A guest author reads to each class.', 4, '12:15 PM', 'Library'],
  [36, 'Annual Day', 'An evening of music, dance and theatre by all classes.', 1, '5:30 PM', 'Auditorium'],
]

const oneDayEvents = (): SchoolEvent[] =>
  events.map(([offset, title, description, categoryId, time, place], index) => ({
    id: 301 + index,
    title,
    description,
    categoryId,
    startDate: day(offset),
    endDate: day(offset),
    time,
    place,
  }))

/** One over the last month's end, one without a time, and one for a few children. */
function otherEvents(): SchoolEvent[] {
  // Offset from today to the first of this month: on the 10th it is -9, so the book fair runs from
  // -12 to -7, from three days before the month to its third day.
  const first = 1 - new Date().getDate()
  const usual = { categoryId: 4, time: '10:30 AM', place: 'Library' }
  // With one argument the event lasts a single day. The result is spread first below, so that an
  // event can replace the usual time or category.
  const lasting = (from: number, to = from) => ({ ...usual, startDate: day(from), endDate: day(to) })
  return [
    { ...lasting(first - 3, first + 2), id: 308, title: 'Book Fair', description: 'Books for every age.' },
    { ...lasting(-6), id: 309, title: 'Yellow Day', description: 'Come in something yellow.', time: '' },
    { ...lasting(-9), id: 310, title: 'Chess Finals', description: '', categoryId: 2, participants: 4 },
  ]
}

export function openEvents() {
  const known = [...oneDayEvents(), ...otherEvents()]
  return [...known, ...monthEventsBeside(known)]
}

const yearly: [number, number, string][] = [
  [5, 1, 'Maharashtra Day'],
  [8, 15, 'Independence Day'],
  [10, 2, 'Gandhi Jayanti'],
  [12, 25, 'Christmas'],
  [1, 1, 'New Year’s Day'],
  [1, 26, 'Republic Day'],
]

export function openHolidays(): Holiday[] {
  const year = schoolYear()
  const fixed = [year - 1, year, year + 1].flatMap(from =>
    yearly.map(([month, date, title]) => {
      // A school year starts in April, so January to March fall into the next calendar year: for
      // 2025, Republic Day is 26 January 2026.
      const at = dateOf(from + (month < 4 ? 1 : 0), month, date)
      return { title, description: '', startDate: at, endDate: at, type: '0' as const }
    }),
  )
  // Sorting comes before numbering, so ids rise with the start date from 401. They belong to this
  // one list: as the days pass, the breaks move among the fixed dates and an id can pass to
  // another holiday.
  return [
    // Today the school is open, as on a Sunday.
    ...fixed.filter(({ startDate }) => startDate !== day(0)),
    {
      title: 'Mid-term Break',
      description: 'The daycare stays open.',
      startDate: day(16),
      endDate: day(19),
      type: '1' as const,
    },
    {
      title: 'Teachers’ Training Day',
      description: 'The daycare stays open.',
      startDate: day(8),
      endDate: day(8),
      type: '1' as const,
    },
    {
      title: 'Daycare Deep Cleaning',
      description: 'School is open as usual.',
      startDate: day(27),
      endDate: day(27),
      type: '2' as const,
    },
  ]
    .sort((one, other) => one.startDate - other.startDate)
    .map((holiday, index) => ({ id: 401 + index, ...holiday }))
}
