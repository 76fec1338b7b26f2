import { useMemo, useState } from 'react'
import { useLatest } from '@/components/base/useLatest'
import { alert } from '@/platform/dialogs'
import { failureText } from '@/services'
import { type ActionOptions, useAction } from './useAction'
import type { RecordState } from './useRecord'

/** A refusal and when it speaks. */
export type Test<Values> = [text: string, fails: (values: Values) => unknown]

/** Beside the form's own options it takes those of the call that saves it. */
interface Options<Values, Stored, Result> extends ActionOptions<Result> {
  start: Values
  /** The record to change; none for a new one. Nothing can be sent before it is there. */
  stored?: RecordState<Stored>
  /** The stored record as the form's values; without it the record is taken as it is. */
  from?: (stored: Stored) => Partial<Values>
  /** In the order in which they speak: the first that fails is said, and nothing is sent. */
  tests?: Test<Values>[]
  save(values: Values): Promise<Result>
}

export interface Form<Values> {
  values: Values
  set(part: Partial<Values>): void
  submit(): void
  busy: boolean
}

/** The values of a form. What was typed stays until the service has taken it. */
export function useForm<Values extends object, Stored = Values, Result = unknown>({
  start,
  stored,
  from = record => record as unknown as Partial<Values>,
  tests = [],
  save,
  ...action
}: Options<Values, Stored, Result>): Form<Values> {
  const [first] = useState(start)
  const [typed, setTyped] = useState<Partial<Values>>({})
  const { busy, run } = useAction()
  const latest = useLatest(from)
  const record = stored?.data
  // A record that comes late, or anew, never overwrites what was typed.
  const values = useMemo(
    () => ({ ...first, ...(record && latest.current(record)), ...typed }),
    [first, record, typed, latest],
  )

  return {
    values,
    set: part => setTyped(old => ({ ...old, ...part })),
    busy: busy || stored?.state === 'loading',
    submit: () => {
      if (stored?.state === 'loading') return
      if (stored?.state === 'failed') {
        alert(stored.failure ?? failureText(undefined))
        return stored.reload()
      }
      const refusal = tests.find(([, fails]) => fails(values))
      if (refusal) alert(refusal[0])
      else run(() => save(values), action)
    },
  }
}

/** True when each of the named values holds something. */
export const filled = <Values extends object>(values: Values, ...names: (keyof Values)[]) =>
  names.every(name => {
    const value = values[name]
    return Array.isArray(value)
      ? value.length > 0
      : value !== undefined && value !== null && `${value}`.trim() !== ''
  })
