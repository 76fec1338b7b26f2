import { useRef, useState } from 'react'
import type { Id } from '@/store/records'
import { type ActionOptions, useAction } from './useAction'

/**
 * `useAction` for rows whose buttons show by themselves that they are busy. Each row's call is an action of its own:
 * while one hangs, the others can be pressed.
 */
export function useRowAction() {
  const { run } = useAction()
  const running = useRef(new Set<Id>()).current
  const [busy, setBusy] = useState<Id[]>([])
  const last = useRef<Promise<unknown>>(undefined)
  /** What is asked and told comes one after the other. */
  const inTurn = (step: () => Promise<boolean>) => {
    const ended = Promise.resolve(last.current).then(step)
    last.current = ended
    return ended
  }

  return {
    isBusy: (row: Id) => busy.includes(row),
    async run<Result>(
      row: Id,
      call: () => Promise<Result>,
      { ask, ...options }: Omit<ActionOptions<Result>, 'loader' | 'leave'>,
    ) {
      if (running.has(row)) return
      running.add(row)
      if (!ask || (await inTurn(() => run(async () => {}, { ask, loader: false })))) {
        setBusy([...running])
        const answer = call()
        await answer.catch(() => {})
        await inTurn(() => run(() => answer, { ...options, loader: false }))
      }
      running.delete(row)
      setBusy([...running])
    },
  }
}
