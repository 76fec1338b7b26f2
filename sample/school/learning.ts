import { type Audience, audienceOf, isFor } from './audience'
import type { SchoolClass, Student } from './people'
import { day, now } from './time'

export interface Question {
  id: number
  picture: string
  options: number
  isSingle: boolean
  /** The right positions; none where the teacher has not named them. */
  answer: number[]
  mark: number
  reason: string
}

export interface Assessment {
  id: number
  name: string
  subject: string
  startDate: number
  endDate: number
  audience: Audience
  questions: Question[]
}

/** One child's attempt: the positions chosen, by question. */
export interface Attempt {
  studentId: number
  assessmentId: number
  endsAt: number
  isEnded: boolean
  answers: Map<number, number[]>
}

const MINUTES = 20

const assessments: [string, string, number, number, number][] = [
  ['Counting quickly', 'Mathematics', -1, 4, 6],
  ['Look closely', 'Science', -2, 3, 5],
  ['Count and compare', 'Mathematics', 3, 8, 5],
  ['First steps in counting', 'Mathematics', -30, -20, 4],
  ['Counting in tens', 'Mathematics', -5, 2, 4],
  ['Seeds and stones', 'Science', -45, -40, 3],
]

export const openAssessments = (classes: SchoolClass[], children: Student[]): Assessment[] =>
  assessments.map(([name, subject, from, to, count], index) => ({
    id: 1501 + index,
    name,
    subject,
    startDate: day(from, 9),
    endDate: day(to, 20),
    audience: audienceOf(classes, ...children.map(child => child.class.name)),
    questions: Array.from({ length: count }, (_, place) => {
      const answer = place === 2 ? [1, 3] : [1 + ((index + place) % 4)]
      const id = 1600 + index * 20 + place
      return {
        id,
        picture: `/files/question/${id}-${answer.join('')}.png`,
        options: 4,
        isSingle: answer.length === 1,
        answer: index === 1 && place === 4 ? [] : answer,
        mark: answer.length,
        reason: 'Count the balls on the shelf, then those on the cards.',
      }
    }),
  }))

export const newAttempt = (studentId: number, assessmentId: number): Attempt => ({
  studentId,
  assessmentId,
  endsAt: now() + MINUTES * 60,
  isEnded: false,
  answers: new Map(),
})

/** The children have sat two assessments, each with one slip: one that is over, and one that is still open. */
export const openAttempts = (all: Assessment[], children: Student[]): Attempt[] =>
  [all[3], all[4]].flatMap(assessment =>
    children
      .filter(child => isFor(child)(assessment))
      .map(({ id }) => ({
        studentId: id,
        assessmentId: assessment.id,
        endsAt: assessment.startDate + 3600,
        isEnded: true,
        answers: new Map(
          assessment.questions.map(({ id: questionId, answer }, place) => [
            questionId,
            place === id % 2 ? [(answer[0] % 4) + 1] : answer,
          ]),
        ),
      })),
  )

const isSame = (one: number[], other: number[]) => String([...one].sort()) === String([...other].sort())

export const marksFor = ({ answer, mark }: Question, chosen?: number[]) =>
  chosen?.length && isSame(chosen, answer) ? mark : 0
