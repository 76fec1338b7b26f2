import { NavigationContext } from '@react-navigation/native'
import { useCallback, useContext, useRef, useState } from 'react'
import { alert } from '@/platform/dialogs'
import { failureText, isUnanswered, type Reply, warning } from '@/services'
import { pause } from '@/shared/pause'
import { covered, notYet, type Work } from '@/store/loader'
import { type Note, tell } from './notes'
import { endLate } from './useReturn'
import { useWhileShown } from './useWhileShown'

export interface Question {
  title: string
  text?: string
  /** The words on the two buttons, where they aren't "Yes" and "No". */
  yes?: string
  no?: string
}

type Words = Exclude<Note, () => void>

export interface ActionOptions<Result> {
  /** Asked first; only a "yes" goes on. */
  ask?: Question
  /**
   * Said when the call has succeeded, or done, which may be the next `run`. Nothing is done once the screen has gone:
   * a step that must follow in any case belongs into the call.
   */
  ok?: Words | ((result: Result) => void)
  /** Makes what is said of the service's answer, which often has a message of its own. */
  say?: (result: Result) => string | undefined
  /**
   * Without it a failure is told in the service's words. A text, or a title with a text, is said before them. A function
   * tells it by itself; once the screen has gone, the service's words stand in for it.
   */
  fail?: Words | ((reason: unknown) => void)
  /** The pause between the loader and a dialog, in ms; 500 without it. */
  wait?: number
  /** The global loader covers the screen while the call runs, unless this is false: show `busy` on the button then. */
  loader?: boolean
  /** The call creates or sends something: when its answer is lost, the user is warned of doing it twice. */
  creates?: boolean
  /**
   * The call sends what was entered on this page: behind a late answer the page can only be left. A function leads off
   * it where the way back doesn't, such as past the steps before it.
   */
  leave?: boolean | (() => void)
}

const answerTo = ({ title, text, yes = 'Yes', no = 'No' }: Question) =>
  new Promise<boolean>(resolve =>
    alert(title, text, [
      { text: no, onPress: () => resolve(false) },
      { text: yes, onPress: () => resolve(true) },
    ]),
  )

const textOf = (words: Words) => (typeof words === 'string' ? words : words.text || words.title)

/** Said before how it ended to whoever has left the page meanwhile. */
const [arrived, refused, lost] = [
  'What you sent has arrived',
  'What you sent was refused',
  'What you sent may be lost',
]

/** A fault in what follows a call changes nothing about how the call has ended. */
const logFault = (fault: unknown) => console.error('What follows a call has failed:', fault)

function withReason(fixed: Words | undefined, reason: unknown): Words {
  const join = (text?: string) => [...new Set([text, failureText(reason)])].filter(Boolean).join('\n')
  return typeof fixed === 'object' ? { ...fixed, text: join(fixed.text) } : join(fixed)
}

/**
 * Sends a change to the service: question, loader, call, message. A second press while one runs sends nothing.
 * `run` answers whether the service has taken the change, and never rejects. Its call gets the `work` to cover the
 * screen with, for one that begins with something else.
 */
export function useAction() {
  const [busy, setBusy] = useState(false)
  const running = useRef<Work>(undefined)
  const whileShown = useWhileShown()
  const screen = useContext(NavigationContext)

  const run = useCallback(
    async <Result>(
      call: (work: Work) => Promise<Result>,
      { ask, ok, say, fail, wait = 500, loader = true, creates, leave }: ActionOptions<Result> = {},
    ): Promise<boolean> => {
      const work: Work = { leave: leave === true ? screen?.goBack : leave || undefined }
      /** Who has left the page reads elsewhere how it ended, and first what it is about. */
      const hasLeft = () => work.isLeft && work.leave !== undefined
      const isShown = () => !hasLeft() && whileShown(() => true)()
      const tellUser = (words: Words) =>
        tell(typeof words === 'string' ? words : { ...words, after: () => isShown() && words.after?.() })
      /** The last step comes after the next run has become possible, so that it may begin one. */
      const endWith = async (step: () => unknown) => {
        running.current = undefined
        if (work.isLeft) endLate()
        try {
          await step()
        } catch (fault) {
          logFault(fault)
        }
      }

      if (running.current) {
        if (running.current.isLeft) tell(notYet)
        return false
      }
      running.current = work
      if (ask && !((await answerTo(ask)) && isShown())) {
        running.current = undefined
        return false
      }

      let result: Result
      setBusy(true)
      try {
        result = await (loader ? covered(() => call(work), work) : call(work))
      } catch (failure) {
        const reason = creates || hasLeft() ? warning(failure) : failure
        setBusy(false)
        await pause(wait)
        await endWith(() => {
          const words = withReason(typeof fail === 'function' ? undefined : fail, reason)
          if (hasLeft()) return alert(isUnanswered(failure) ? lost : refused, textOf(words))
          return typeof fail === 'function' && isShown() ? fail(reason) : tellUser(words)
        })
        return false
      }
      setBusy(false)

      if (say || (ok && typeof ok !== 'function')) await pause(wait)
      await endWith(() => {
        const said = say?.(result)
        const note = typeof ok === 'function' ? undefined : ok
        const message = (result as Partial<Reply> | undefined)?.message
        if (hasLeft()) return alert(arrived, said || (note ? textOf(note) : message))
        if (said) tell(said)
        // Who has gone on meanwhile may look elsewhere when the screen shows how it has ended.
        else if (work.isLeft && !note && (message || ok)) tell(message || 'It is done.')
        if (note) return tellUser(note)
        return typeof ok === 'function' && isShown() && ok(result)
      })
      return true
    },
    [whileShown, screen],
  )
  return { busy, run }
}
