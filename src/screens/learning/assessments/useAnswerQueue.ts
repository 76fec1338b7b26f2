import { useEffect, useReducer, useState } from 'react'
import { alert } from '@/platform/dialogs'
import { failureText, Services } from '@/services'
import { store, useStore } from '@/store'
import type { Id } from '@/store/records'
import { tokenOf } from '@/store/user'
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
  const { userId } = store.getState().UserReducer
  const key = `${userId} ${assessment_id}`
  const answers: Answers = attempts.get(key) ?? {
    queue: new AnswerQueue({
      save(question_id, answer) {
        // The student may have signed in anew since, or a sister or brother, in whose name it must never go out.
        const token = tokenOf(store.getState().UserReducer, userId)
        const fields = { assessment_id, question_id, answer: JSON.stringify(answer) }
        return token ? Services.AssessmentSubmitParent(fields, token) : Promise.reject()
      },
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
  const token = useStore(state => state.UserReducer.userData.authentication_key)
  useEffect(() => {
    answers.redraw = redraw
    return () => void leave(answers)
  }, [answers])
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was refused for an old token goes again with the new one
  useEffect(() => answers.queue.resend(), [answers, token])
  return answers.queue
}
