import { useCallback, useRef, useState } from 'react'
import { alert } from '@/platform/dialogs'
import { failureText } from '@/services'
import { send } from '@/store'
import { type Note, tell } from './notes'
import { useWhileShown } from './useWhileShown'

export interface Question {
  title: string
  text?: string
  yes?: string
  no?: string
}

export interface ActionOptions<Result> {
  /** Asked first; only a "yes" goes on. */
  ask?: Question
  /** Said, or done, when the call has succeeded. */
  ok?: Exclude<Note, () => void> | ((result: Result) => void)
  /** Makes what is said of the service's answer, which often has a message of its own. */
  say?: (result: Result) => string | undefined
  /** Said, or done, when it has failed, in place of the service's own words. */
  fail?: Exclude<Note, () => void> | ((reason: unknown) => void)
  /** The pause between the loader and a dialog, in ms. */
  wait?: number
  /** The global loader covers the screen while the call runs, unless this is false. */
  loader?: boolean
}

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))

const answerTo = ({ title, text, yes = 'Yes', no = 'No' }: Question) =>
  new Promise<boolean>(resolve =>
    alert(title, text, [
      { text: no, onPress: () => resolve(false) },
      { text: yes, onPress: () => resolve(true) },
    ]),
  )

/** Sends a change to the service: question, loader, call, message. A second press while one runs does nothing. */
export function useAction() {
  const [busy, setBusy] = useState(false)
  const isRunning = useRef(false)
  const whileShown = useWhileShown()

  const run = useCallback(
    async <Result>(
      call: () => Promise<Result>,
      { ask, ok, say, fail, wait = 500, loader = true }: ActionOptions<Result> = {},
    ): Promise<boolean> => {
      if (isRunning.current) return false
      isRunning.current = true
      if (ask && !(await answerTo(ask))) {
        isRunning.current = false
        return false
      }
      whileShown(setBusy)(true)
      if (loader) send({ type: 'TOGGLE_LOADER', status: true })
      try {
        const result = await call().finally(() => {
          if (loader) send({ type: 'TOGGLE_LOADER', status: false })
          whileShown(setBusy)(false)
        })
        const words = say?.(result)
        if (words) {
          await pause(wait)
          tell(words)
        }
        if (typeof ok === 'function') whileShown(ok)(result)
        else if (ok) {
          await pause(wait)
          tell(typeof ok === 'string' ? ok : { ...ok, after: whileShown(() => ok.after?.()) })
        }
        return true
      } catch (reason) {
        await pause(wait)
        if (typeof fail === 'function') fail(reason)
        else tell(fail ?? failureText(reason))
        return false
      } finally {
        isRunning.current = false
      }
    },
    [whileShown],
  )
  return { busy, run }
}
