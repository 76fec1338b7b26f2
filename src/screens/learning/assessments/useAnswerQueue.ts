import { useEffect, useReducer, useState } from 'react'
import { alert } from '@/platform/dialogs'
import { failureText, getToken, Services } from '@/services'
import type { Id } from '@/store/records'
import { AnswerQueue } from './answerQueue'

interface Answers {
  queue: AnswerQueue
  /** Of the visit that has shown them last. */
  redraw?: () => void
}

/**
 * By student and assessment: a second visit takes over the first one's queue, so no answer is given twice, and no old
 * save overtakes a new one.
 */
const attempts = new Map<string, Answers>()

function answersOf(assessment_id: Id): Answers {
  // A save may outlast the screen; it never goes out in the name of a sister or brother.
  const student = getToken()
  const key = `${student} ${assessment_id}`
  const answers: Answers = attempts.get(key) ?? {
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
  attempts.set(key, answers)
  answers.queue.forgetSaved()
  return answers
}

async function leave(answers: Answers) {
  const { queue, redraw } = answers
  const isSaved = await queue.settle()
  if (!isSaved && answers.redraw === redraw)
    alert('Some answers are not saved yet. Check your connection and open the assessment again.')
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
