/** A field of a reply, or what `condition && text` leaves of it. */
export type Value = string | number | false | null | undefined

/** Whether there is something to show. The service also writes "null" for nothing; 0 is a value. */
export const isFilled = (value: unknown): value is string | number =>
  typeof value === 'string' ? !['', 'null', 'undefined'].includes(value.trim()) : Number.isFinite(value)

/** The filled parts as one text, so that a missing section leaves no "Nursery | null". */
export const joinFilled = (parts: readonly Value[], between = ' | ') => parts.filter(isFilled).join(between)
