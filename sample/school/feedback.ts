/*
 * Supplies the school's sample feedback and the categories it can be filed under. `openFeedback`
 * deals five fixed remarks out in turn over 24 entries and gives each a student, a date and, where
 * the remark has one, a reply by the first of the staff. It builds new entries on each call and
 * keeps nothing between calls.
 */
import type { Staff, Student } from './people'
import { day } from './time'

/** What a family has told the school; it is answered once. */
export interface Feedback {
  id: number
  student: Student
  text: string
  category: string
  files: string[]
  at: number
  reply?: { text: string; by: Staff; at: number }
}

export const feedbackCategories = ['Transport', 'Meals', 'Teaching', 'Facilities'].map((name, place) => ({
  id: place + 1,
  name,
}))

/**
 * A remark with files but no reply needs `undefined` in the reply's place, because everything from
 * the fourth position on is read as a file.
 */
const remarks: [category: string, text: string, reply?: string, ...files: string[]][] = [
  [
    'Transport',
    'The bus has come ten minutes early twice this week. Could the driver wait until the usual time?',
  ],
  [
    'Facilities',
    'The swing near the gate has a loose chain. I have added a picture and my note to the office.',
    'Thank you for telling us. The chain was replaced this morning, and all swings have been checked.',
    '/files/scene/4.png',
    '/files/document/note-to-the-office.pdf',
  ],
  ['', 'The annual day was wonderful. Our thanks to all the teachers!', undefined, '/files/film.mp4'],
  ['Meals', 'Could there be a fruit with the morning snack?', 'From next month there will be one every day.'],
  ['Teaching', 'The reading hour has made a real difference at home.', 'We are glad to hear it!'],
]

/** The first four are of `first`; the newest stands first. */
export function openFeedback(first: Student, students: Student[], [principal]: Staff[]): Feedback[] {
  // Each entry is dated two days before the previous one. Entry 7 takes remark 7 % 5 = 2 and
  // student (7 * 37) % the number of students, so the list must not be empty.
  return Array.from({ length: 24 }, (_, place) => {
    const [category, text, reply, ...files] = remarks[place % remarks.length]
    return {
      id: 9101 + place,
      student: place < 4 ? first : students[(place * 37) % students.length],
      text,
      category,
      files,
      at: day(-1 - 2 * place, 12, 7),
      reply: reply ? { text: reply, by: principal, at: day(-1 - 2 * place, 15, 30) } : undefined,
    }
  })
}
