import { useCallback, useEffect, useRef, useState } from 'react'
import { failureText, type Reply } from '@/services'
import { useReturn } from './useReturn'

export interface RecordState<T> {
  data?: T
  state: 'loading' | 'ready' | 'failed'
  failure?: string
  /** The data are still those of the old key. */
  isOld?: boolean
  reload(): void
}

interface Options {
  /** What the record belongs to: a month, a child. Another key loads another record. */
  key?: string | number
  when?: 'open' | 'focus'
  skip?: boolean
  /** Shows the record of the old key until the one of the new key is there. */
  keep?: boolean
}

/** One record of the service. Only the newest call may fill it. */
export function useRecord<T>(
  load: () => Promise<Reply<T>>,
  { key, when = 'open', skip = false, keep = false }: Options = {},
): RecordState<T> {
  const [record, setRecord] = useState<Omit<RecordState<T>, 'reload'>>({ state: 'loading' })
  const number = useRef(0)
  const latest = useRef(load)
  latest.current = load

  const ask = useCallback((keepsOld: boolean, isOther = false) => {
    number.current += 1
    const mine = number.current
    setRecord(old =>
      keepsOld && old.data
        ? { data: old.data, state: 'ready', isOld: isOther || old.isOld }
        : { state: 'loading' },
    )
    latest.current().then(
      ({ data }) => {
        if (mine === number.current) setRecord({ data, state: 'ready' })
      },
      reason => {
        if (mine === number.current)
          setRecord(old => ({ ...old, state: 'failed', failure: failureText(reason) }))
      },
    )
  }, [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: another key asks for another record
  useEffect(() => {
    if (!skip) ask(keep, true)
    return () => {
      number.current += 1
    }
  }, [key, skip, ask])
  useReturn(() => {
    if (when === 'focus' && !skip) ask(true)
  })

  const reload = useCallback(() => ask(true), [ask])
  return { ...record, reload }
}
