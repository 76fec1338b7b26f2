import { useEffect, useReducer, useState } from 'react'
import { alert } from '@/platform/dialogs'
import { failureText, getToken, Services } from '@/services'
import type { Id } from '@/store/records'
import { AnswerQueue } from './answerQueue'

interface Answers {
  key: string
  queue: AnswerQueue
  /** Of the visit that has shown them last. */
  redraw?: () => void
}

/** Of attempts that were left before all their answers had arrived, by student and assessment. */
const leftBehind = new Map<string, Answers>()

/** A second visit takes over the first one's queue: no answer is given twice, and no old save overtakes a new one. */
function answersOf(assessment_id: Id): Answers {
  // A save may outlast the screen; it never goes out in the name of a sister or brother.
  const student = getToken()
  const key = `${student} ${assessment_id}`
  const answers: Answers = leftBehind.get(key) ?? {
    key,
    queue: new AnswerQueue({
      save: (question_id, answer) =>
        Services.AssessmentSubmitParent(
          { assessment_id, question_id, answer: JSON.stringify(answer) },
          student,
        ),
      onChange: () => answers.redraw?.(),
      onRefused: message => alert(failureText(message)),
    }),
  }
  answers.queue.forgetSaved()
  return answers
}

async function leave(answers: Answers) {
  const { key, queue, redraw } = answers
  leftBehind.set(key, answers)
  const isSaved = await queue.settle()
  if (answers.redraw !== redraw) return
  if (!isSaved) alert('Some answers are not saved yet. Check your connection and open the assessment again.')
  else if (!queue.isAwaiting) leftBehind.delete(key)
}

/** The answers of one attempt on their way to the service; the screen is drawn anew as they go. */
export function useAnswerQueue(assessment_id: Id) {
  const [, redraw] = useReducer(count => count + 1, 0)
  const [answers] = useState(() => answersOf(assessment_id))
  useEffect(() => {
    answers.redraw = redraw
    answers.queue.resend()
    return () => void leave(answers)
  }, [answers])
  return answers.queue
}
