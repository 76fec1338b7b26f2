import { parseIds } from '@/components/base/options'
import type { Id } from '@/store/records'
import { marksIn } from '../Results'
import type { Answer } from './answerQueue'

export interface AssessmentQuestionEntry {
  question_id: Id
  /** The address of its picture. */
  question?: string
  /** How many options it has. */
  option_type?: string | number
  /** "1" takes one option; anything else several. */
  answer_type?: string | number
  answer?: string
  mark?: number | string
  reason?: string
  summited_question?: { answer?: string; mark?: number | string }[] | null
}

export type Question = ReturnType<typeof questionOf>

const ascending = (positions: Answer) => [...positions].sort((one, other) => one - other)
const positionsIn = (text: unknown) =>
  ascending(
    parseIds(text)
      .map(Number)
      .filter(position => position > 0),
  )

export function questionOf(entry: AssessmentQuestionEntry) {
  const saved = entry.summited_question?.[0]
  return {
    id: entry.question_id,
    picture: entry.question,
    options: Math.min(Math.max(Math.trunc(Number(entry.option_type)) || 0, 0), 26),
    isMultiple: String(entry.answer_type) !== '1',
    right: positionsIn(entry.answer),
    marks: marksIn(entry.mark),
    reason: entry.reason,
    stored: positionsIn(saved?.answer),
    obtained: marksIn(saved?.mark),
  }
}

/** The answer after a press on an option. */
export function pressed({ isMultiple }: Question, answer: Answer, position: number): Answer {
  if (!isMultiple) return [position]
  return answer.includes(position)
    ? answer.filter(each => each !== position)
    : ascending([...answer, position])
}

export const letterOf = (position: number) => String.fromCharCode(64 + position)
