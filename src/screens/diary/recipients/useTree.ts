import { useMemo, useState } from 'react'
import type { Id } from '@/store/records'
import type { Branch } from './branches'

export interface Opening {
  open: ReadonlySet<Branch>
  onPressOfClass(branch: Branch): void
  onPessOfSection(branch: Branch): void
}

export interface Ticks {
  chosen: ReadonlySet<Id>
  selectAll(branch: Branch, on: boolean): void
  selectSpecificStudent(id: Id, on: boolean): void
  selectAllPlease(on: boolean): void
}

function withEntries<Entry>(old: Iterable<Entry>, entries: Entry[], on: boolean) {
  const next = new Set(old)
  for (const entry of entries) next[on ? 'add' : 'delete'](entry)
  return next
}

/** What is open of a tree. With `one`, opening a branch at its top closes the other. The functions stay the same. */
export function useOpening({ one = false } = {}): Opening {
  const [open, setOpen] = useState<ReadonlySet<Branch>>(() => new Set())
  const actions = useMemo(() => {
    const flip = (alone: boolean) => (branch: Branch) =>
      setOpen(old => withEntries(alone ? [] : old, [branch], !old.has(branch)))
    return { onPressOfClass: flip(one), onPessOfSection: flip(false) }
  }, [one])
  return { open, ...actions }
}

/** The chosen students of a tree: one set of ids, from which every box is worked out. */
export function useTicks(List: Branch[]): Ticks {
  const [chosen, setChosen] = useState<ReadonlySet<Id>>(() => new Set())
  const actions = useMemo(
    () => ({
      selectAll: ({ ids }: Branch, on: boolean) => setChosen(old => withEntries(old, ids, on)),
      selectSpecificStudent: (id: Id, on: boolean) => setChosen(old => withEntries(old, [id], on)),
    }),
    [],
  )
  return {
    chosen,
    ...actions,
    selectAllPlease: on => setChosen(new Set(on ? List.flatMap(({ ids }) => ids) : [])),
  }
}
