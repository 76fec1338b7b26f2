import { useState } from 'react'
import { sameValues } from './isFilled'

/** What the button needs that opens the sheet: it also shows whether the list is narrowed. */
export interface FilterDoor {
  onFilterPress?: () => void
  isFiltered?: boolean
}

export interface Filter<Values> {
  /** What the sheet shows; the list follows `applied`. */
  draft: Values
  applied: Values
  /** Rises with each applying, also of unchanged values. Hand the filter to `usePagedList`, or this as a `key`. */
  round: number
  isOpen: boolean
  /** Spread it over the `TextBoxWithFilter` or the `FilterButton`. */
  button: FilterDoor
  /** Opens the sheet with what is applied. */
  open(): void
  /** Closes it and forgets what wasn't applied. */
  close(): void
  set(part: Partial<Values>): void
  /** Lets the draft count, and closes the sheet. */
  apply(): void
  /** Changes what is applied from outside the sheet: a chip that is taken away. */
  applyWith(part: Partial<Values>): void
  /** Puts the draft back to the start; that counts once it is applied. */
  reset(): void
  /** Goes back to the start at once, and closes the sheet. */
  clear(): void
}

/** The values of a filter sheet: they count only once they are applied. */
export function useFilter<Values extends object>(start: Values): Filter<Values> {
  const [state, setState] = useState({ draft: start, applied: start, round: 0, isOpen: false })
  const show = (isOpen: boolean) => setState(old => ({ ...old, draft: old.applied, isOpen }))
  const count = (valuesOf: (old: typeof state) => Values) =>
    setState(old => ({ draft: valuesOf(old), applied: valuesOf(old), round: old.round + 1, isOpen: false }))
  const open = () => show(true)
  return {
    ...state,
    button: { onFilterPress: open, isFiltered: !sameValues(state.applied, start) },
    open,
    close: () => show(false),
    set: part => setState(old => ({ ...old, draft: { ...old.draft, ...part } })),
    apply: () => count(({ draft }) => draft),
    applyWith: part => count(({ applied }) => ({ ...applied, ...part })),
    reset: () => setState(old => ({ ...old, draft: start })),
    clear: () => count(() => start),
  }
}
