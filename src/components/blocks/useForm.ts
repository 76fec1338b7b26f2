import { useEffect, useRef, useState } from 'react'
import { alert } from '@/platform/dialogs'
import { type ActionOptions, useAction } from './useAction'
import type { RecordState } from './useRecord'

/** A refusal and when it speaks. */
export type Test<Values> = [text: string, fails: (values: Values) => unknown]

/** Beside the form's own options it takes those of the call that saves it. */
interface Options<Values, Stored, Result> extends ActionOptions<Result> {
  start: Values
  /** The record to change. Nothing can be sent before it is there. */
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
  const [values, setValues] = useState(start)
  const { busy, run } = useAction()
  const latest = useRef(from)
  latest.current = from

  useEffect(() => {
    const record = stored?.data
    if (record) setValues(old => ({ ...old, ...latest.current(record) }))
  }, [stored?.data])

  return {
    values,
    set: part => setValues(old => ({ ...old, ...part })),
    busy,
    submit: () => {
      if (stored && stored.state !== 'ready') return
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
