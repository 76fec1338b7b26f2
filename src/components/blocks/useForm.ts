import { useCallback, useMemo, useState } from 'react'
import { alert } from '@/platform/dialogs'
import { useLatest } from '@/platform/useLatest'
import type { Work } from '@/store/loader'
import { type ActionOptions, useAction } from './useAction'
import { noRecord, type RecordState, recordIn } from './useRecord'

/** A refusal and when it speaks. */
export type Test<Values> = [text: string, fails: (values: Values) => unknown]

type AsStored<Values> = {
  [Name in keyof Values]?: Values[Name] | null | (string extends Values[Name] ? number : never)
}

/** Beside the form's own options it takes those of the call that saves it. */
interface Options<Values, Stored, Result> extends ActionOptions<Result> {
  /** The values of an empty form. Read when the form opens, and again for another stored record. */
  start: Values
  /**
   * The record to change, from `useStored` or `useRecord`; skipped or left out, the form adds a new one. Of a list the
   * first entry counts, and a reply without a record is a failed load. Nothing can be sent before the record is there.
   */
  stored?: RecordState<Stored | Stored[]>
  /**
   * The stored record as the form's values, worked out once for each reply; without it all its fields are taken as they
   * are. Either way a null leaves the start value, and a number becomes a text where the start value is one.
   */
  from?: (stored: Stored) => NoInfer<AsStored<Values>>
  /** What else is on offer for one class only, as its sections are: a category, a material. */
  ofClass?: (keyof Values & string)[]
  /** In the order in which they speak: the first that fails is said, and nothing is sent. */
  tests?: Test<Values>[]
  save(values: Values, work: Work): Promise<Result>
}

/** These go together: a section belongs to its class, and a subject is taught there. */
const place = ['class_id', 'section_id', 'subject_id']
const only = (names: string[], values: object) =>
  Object.fromEntries(Object.entries(values).filter(([name]) => names.includes(name)))

export interface Form<Values> {
  values: Values
  /** Changes the named values and leaves the others: `set({ class_id, section_id: '' })`. */
  set(part: Partial<Values>): void
  /** Forgets what was typed, for a form that stays open after it was sent. */
  reset(): void
  submit(): void
  /** While it is sent, and while its record is on its way. */
  busy: boolean
  /** Only while the record to change is not there: on its way, or with the reason why it has not come. */
  missing?: { failure?: string; reload(): void }
}

/**
 * The values of a form. What was typed stays until the service has taken it. One form both adds and edits:
 *
 *     const stored = useStored<Category>(Services.editDaycareCategoryAdmin, id ? { id } : null)
 *     const form = useForm({
 *       start: { name: '', rate: '' },
 *       stored,
 *       from: ({ name, rate }) => ({ name, rate }),
 *       save: values => (id ? update({ ...values, id }) : add(values)),
 *     })
 *     return <FormPage header={…} form={form}>…</FormPage>
 */
export function useForm<Values extends object, Stored = Values, Result = unknown>({
  start,
  stored,
  from,
  ofClass = [],
  tests = [],
  save,
  ...action
}: Options<Values, Stored, Result>): Form<Values> {
  const { busy, run } = useAction()
  const key = stored?.key
  const [draft, setDraft] = useState({ key, first: start, typed: {} as Partial<Values> })
  // What was typed for one record is never saved for another.
  if (!Object.is(draft.key, key)) setDraft({ key, first: start, typed: {} })
  const { first, typed } = draft

  const record = stored?.isOld ? undefined : recordIn(stored?.data)
  // biome-ignore lint/correctness/useExhaustiveDependencies: `from` is a new function at every drawing
  const known = useMemo(() => filledIn(first, record && from ? from(record) : record), [first, record])
  // A record that comes late, or anew, never overwrites what was typed.
  const values = useMemo(() => ({ ...known, ...typed }), [known, typed])
  const shown = useLatest({ values, together: [...place, ...ofClass] })
  const missing = stored && stored.state !== 'skipped' && !record ? whyMissing(stored) : undefined

  return {
    values,
    set: useCallback(
      part => {
        // Who chooses a section has also chosen the class that it was offered for.
        const { values, together } = shown.current
        const chosen = together.some(name => name in part) && only(together, values)
        setDraft(old => ({ ...old, typed: { ...chosen, ...old.typed, ...part } }))
      },
      [shown],
    ),
    reset: useCallback(() => setDraft(old => ({ ...old, typed: {} })), []),
    busy: busy || (missing !== undefined && !missing.failure),
    missing,
    submit: () => {
      if (missing) {
        if (!missing.failure) return
        alert(missing.failure)
        return missing.reload()
      }
      const refusal = tests.find(([, fails]) => fails(values))
      if (refusal) alert(refusal[0])
      else run(work => save(values, work), { creates: true, leave: true, ...action })
    },
  }
}

function whyMissing({ state, failure, isOld, reload }: RecordState<unknown>) {
  const isOnItsWay = state === 'loading' || (state === 'ready' && isOld)
  return { failure: isOnItsWay ? undefined : (failure ?? noRecord), reload }
}

/** The service also keeps the word "null" where a value was missing. */
function filledIn<Values extends object>(start: Values, record: unknown): Values {
  const isText = (name: string) => typeof start[name as keyof Values] === 'string'
  const given = Object.entries(record ?? {})
    .filter(([, value]) => value != null && value !== 'null')
    .map(([name, value]) => [name, typeof value === 'number' && isText(name) ? `${value}` : value])
  return { ...start, ...Object.fromEntries(given) }
}

/** True when each of the named values holds something; blanks alone are nothing. */
export const filled = <Values extends object>(values: Values, ...names: (keyof Values)[]) =>
  names.every(name => {
    const value = values[name]
    return Array.isArray(value)
      ? value.length > 0
      : value !== undefined && value !== null && `${value}`.trim() !== ''
  })
