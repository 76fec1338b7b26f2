import { useState } from 'react'

export interface Filter<Values> {
  /** What the sheet shows; the list follows `applied`. */
  draft: Values
  applied: Values
  isOpen: boolean
  set(part: Partial<Values>): void
  apply(): void
  reset(): void
  toggle(): void
}

/** The values of a filter sheet: they count only once they are applied. */
export function useFilter<Values extends object>(start: Values): Filter<Values> {
  const [draft, setDraft] = useState(start)
  const [applied, setApplied] = useState(start)
  const [isOpen, setOpen] = useState(false)
  return {
    draft,
    applied,
    isOpen,
    set: part => setDraft(old => ({ ...old, ...part })),
    apply: () => {
      setApplied(draft)
      setOpen(false)
    },
    reset: () => setDraft(start),
    toggle: () => setOpen(open => !open),
  }
}
