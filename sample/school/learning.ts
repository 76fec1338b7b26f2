/*
 * Holds the sample assessments, the children's attempts at them, and the rules for marks and
 * grades. Each assessment gets its questions from `sampleQuestions`, which works them out from the
 * assessment's id. An attempt stores the chosen positions by question id; `marksFor` compares them
 * with a question's answer, and `gradeOf` turns marks obtained and a total into a grade.
 * `openAttempts` picks its two assessments by their place in the list, so the order of the rows
 * matters.
 */
import { type Audience, audienceOf, isFor } from './audience'
import type { SchoolClass, Student } from './people'
import { day, now } from './time'

interface Question {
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
  minutes: number
  /**
   * Set only where the assessment has no class of its own and its subject is listed in
   * `materials`.
   */
  tutorialId?: number
  addedBy: string
  documents: { title: string; file_name: string }[]
  audience: Audience
  questions: Question[]
}

/** One child's attempt: the positions chosen, by question. */
export interface Attempt {
  studentId: number
  assessmentId: number
  endsAt: number
  isEnded: boolean
  /**
   * Keyed by question id. A question without an entry counts as not answered and earns nothing.
   */
  answers: Map<number, number[]>
}

/** Without a class of its own, one is for the classes of the children who have an account. */
const assessments: [name: string, subject: string, from: number, to: number, count: number, of?: string][] = [
  ['Counting quickly', 'Mathematics', -1, 4, 6],
  ['Look closely', 'Science', -2, 3, 5],
  ['Count and compare', 'Mathematics', 3, 8, 5],
  ['First steps in counting', 'Mathematics', -30, -20, 4],
  ['Counting in tens', 'Mathematics', -5, 2, 4],
  ['Seeds and stones', 'Science', -45, -40, 3],
  ['Naming words', 'English', -3, 5, 4, 'IV'],
  ['Rivers of India', 'Social Studies', 2, 9, 0, 'V'],
  ['Keys and clicks', 'Computer Science', -60, -50, 3, 'a class that has closed'],
]

export function sampleQuestions(assessmentId: number, count: number): Question[] {
  // Turns the id back into the row's place, 1501 becoming 0; `openAssessments` numbers the rows
  // from the same 1501, so the two must change together.
  const index = assessmentId - 1501
  return Array.from({ length: count }, (_, place) => {
    // The third question has two right positions, the others one, which moves on with each
    // question and starts one further in each assessment. For index 0 the answers run 1, 2, [1,
    // 3], 4, 1, 2. The slips in `openAttempts` fall on the first two questions, where there is a
    // single position to replace.
    const answer = place === 2 ? [1, 3] : [1 + ((index + place) % 4)]
    // Each assessment has a block of 20 ids, 1600 to 1619 for the first, so more than 20 questions
    // would run into the next block.
    const id = 1600 + index * 20 + place
    // The picture's name carries the computed answer even where `answer` is left empty: the fifth
    // question of the second assessment is 1624-2.png, yet names no right position.
    return {
      id,
      picture: `/files/question/${id}-${answer.join('')}.png`,
      options: 4,
      isSingle: answer.length === 1,
      answer: index === 1 && place === 4 ? [] : answer,
      mark: answer.length,
      reason: 'Count the balls on the shelf, then those on the cards.',
    }
  })
}

const materials: Record<string, number> = { Mathematics: 14_011, Science: 14_041 }

export const openAssessments = (classes: SchoolClass[], children: Student[]): Assessment[] =>
  assessments.map(([name, subject, from, to, count, className], index) => ({
    id: 1501 + index,
    name,
    subject,
    tutorialId: className ? undefined : materials[subject],
    startDate: day(from, 9),
    endDate: day(to, 20),
    minutes: 20,
    addedBy: 'Kavita Joshi',
    documents: [],
    audience: audienceOf(classes, ...(className ? [className] : children.map(child => child.class.name))),
    questions: sampleQuestions(1501 + index, count),
  }))

/**
 * Times are in seconds: 20 minutes add 1200 to the present moment.
 */
export const newAttempt = (studentId: number, { id, minutes }: Assessment): Attempt => ({
  studentId,
  assessmentId: id,
  endsAt: now() + minutes * 60,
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

/**
 * Compares regardless of order but not of repeats: [3, 1] equals [1, 3], while [1, 1] differs from
 * [1]. Sorting copies leaves the stored answers in their order.
 */
const isSame = (one: number[], other: number[]) => String([...one].sort()) === String([...other].sort())

/**
 * All or nothing: for the answer [1, 3], choosing [3, 1] earns 2 and [1] earns 0. The check of the
 * length keeps an empty choice from matching a question whose answer is not named, which therefore
 * gives no marks whatever is chosen.
 */
export const marksFor = ({ answer, mark }: Question, chosen?: number[]) =>
  chosen?.length && isSame(chosen, answer) ? mark : 0

/** A range of the score out of ten. */
interface Band {
  id: number
  from_value: number
  to_value: number
  grade: string
  remarks: string
}

/**
 * Neighbouring ranges share their ends, so the order decides: a score of 9 meets A+ before A. The
 * last two overlap the ten above them and come into play only in a list without those.
 */
const bands: [from: number, to: number, grade: string, remarks: string][] = [
  [9, 10, 'A+', 'Outstanding'],
  [8, 9, 'A', 'Excellent'],
  [7, 8, 'B+', 'Very good'],
  [6, 7, 'B', 'Good'],
  [5, 6, 'C+', 'Above average'],
  [4, 5, 'C', 'Average'],
  [3, 4, 'D+', 'Getting there'],
  [2, 3, 'D', 'Needs practice'],
  [1, 2, 'E+', 'Needs help'],
  [0, 1, 'E', 'Needs a fresh start'],
  [4, 10, 'P', 'Passed'],
  [0, 4, 'R', 'To be repeated'],
]

export const openBands = (): Band[] =>
  bands.map(([from_value, to_value, grade, remarks], at) => ({
    id: at + 1,
    from_value,
    to_value,
    grade,
    remarks,
  }))

/** Of several bands that hold a score, the first counts. */
export function gradeOf(all: Band[], obtained: number, total: number) {
  // Brings any total to the scale of ten: 9 out of 12 is 7.5, a B+. A total of 0 counts as a score
  // of 0 instead of dividing by it.
  const score = total ? (obtained * 10) / total : 0
  // Both ends belong to the range. A score that falls in no band, as in an empty list, gets a
  // dash.
  return all.find(({ from_value, to_value }) => from_value <= score && score <= to_value)?.grade ?? '-'
}
