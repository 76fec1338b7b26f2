/*
 * Makes up the sample notes for absent children. `openAbsences` puts two recent notes for every
 * child before twelve older ones for the first child, so the list of children must not be empty.
 * Dates are offsets passed to `day`.
 */
import type { Student } from './people'
import { day } from './time'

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
   * The three reply fields are filled together or not at all; a note without them is still
   * unanswered.
   */
  reply?: string
  repliedAt?: number
  repliedBy?: string
}

const reasons = ['A cold and a cough.', 'A visit to the dentist.', 'An upset stomach.', 'A cousin’s wedding.']

/** A child who was often away; every third note has a doctor's paper. */
const earlier = (student: Student) =>
  Array.from({ length: 12 }, (_, at): Absence => {
    // Notes go back in steps of 13 days, from -34 to -177. `at % 3` lets them last one, two or
    // three days.
    const first = -34 - at * 13
    return {
      id: 712 - at,
      student,
      name: at % 2 ? student.father : student.mother,
      startDate: day(first),
      endDate: day(first + (at % 3)),
      reason: reasons[at % reasons.length],
      attachment: at % 3 === 0 ? '/files/document/doctors-note.pdf' : '',
      reply: 'Thank you for telling us.',
      repliedAt: day(first, 10),
      repliedBy: 'Kavita Joshi',
    }
  })

export const openAbsences = (children: Student[]): Absence[] => [...recent(children), ...earlier(children[0])]

/**
 * Each child gets an unanswered note for the days ahead and an answered one from about three weeks
 * ago. Ids count up from 731 and 721, above the older notes' 701 to 712, and stay distinct for up
 * to ten children.
 */
const recent = (children: Student[]): Absence[] =>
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
