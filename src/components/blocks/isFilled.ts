/** A field of a reply, or what `condition && text` leaves of it. */
export type Value = string | number | false | null | undefined

/** Whether there is something to show. The service also writes "null" for nothing; 0 is a value. */
export const isFilled = (value: unknown): value is string | number =>
  typeof value === 'string' ? !['', 'null', 'undefined'].includes(value.trim()) : Number.isFinite(value)

const textOf = (value: unknown) => String(value ?? '')

/** Whether each of the named values stands in the others too, as a number or a text; a missing one is empty. */
export const sameValues = <Values extends object>(named: Partial<NoInfer<Values>>, others: Partial<Values>) =>
  (Object.keys(named) as (keyof Values)[]).every(name => textOf(named[name]) === textOf(others[name]))

/** The filled parts as one text, so that a missing section leaves no "Nursery | null". */
export const joinFilled = (parts: readonly Value[], between = ' | ') => parts.filter(isFilled).join(between)
