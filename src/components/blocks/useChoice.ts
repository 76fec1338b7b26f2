import { useMemo, useState } from 'react'
import { useLatest } from '@/platform/useLatest'
import type { Id } from '@/store/records'

export interface Choice<Row, RowId> {
  /** The chosen ids, in the order of the rows; with `keep` in the order of choosing. */
  ids: RowId[]
  /** The chosen rows, as far as they have been on offer or were handed in. */
  rows: Row[]
  /** Every row on offer is chosen. */
  isAll: boolean
  has(row: Row): boolean
  /** Stays the same function, so that a memoised row is drawn anew only when its own tick changes. */
  toggle(row: Row): void
  /** Chooses exactly the rows on offer, or nothing. */
  all(on: boolean): void
  /** Chooses exactly these rows or ids: those of a record that has just come, say. */
  set(chosen: (Row | Id)[]): void
}

interface Options<Row> {
  /** The rows or ids that are chosen at first. */
  start?: (Row | Id)[]
  /** What is chosen stays so when it is no longer on offer: after another search, or in another class. */
  keep?: boolean
}

/** Ticked rows and "select all". Unless kept, only what is on offer counts, so rows that have gone are never sent. */
export function useChoice<Row, RowId extends Id>(
  offered: Row[],
  idOf: (row: Row) => RowId,
  { start = [], keep }: Options<NoInfer<Row>> = {},
): Choice<Row, RowId> {
  const [chosen, setChosen] = useState(() => entriesOf(start, idOf))
  const latest = useLatest({ offered, idOf })
  const actions = useMemo(() => {
    const set = (all: (Row | Id)[]) => setChosen(entriesOf(all, latest.current.idOf))
    return {
      set,
      all: (on: boolean) => set(on ? latest.current.offered : []),
      toggle: (row: Row) => {
        const id = latest.current.idOf(row)
        setChosen(old => {
          const next = new Map(old)
          if (id != null && !next.delete(String(id))) next.set(String(id), { id, row })
          return next
        })
      },
    }
  }, [latest])

  const onOffer = entriesOf(
    offered.filter(row => chosen.has(String(idOf(row)))),
    idOf,
  )
  const entries = keep ? [...chosen].map(([key, entry]) => onOffer.get(key) ?? entry) : [...onOffer.values()]
  const has = (row: Row) => chosen.has(String(idOf(row)))
  return {
    ids: entries.map(({ id }) => id),
    rows: entries.flatMap(({ row }) => (row === undefined ? [] : [row])),
    isAll: offered.length > 0 && offered.every(has),
    has,
    ...actions,
  }
}

/** By the id's text: the service sends the same id as a number here and as a text there. */
function entriesOf<Row, RowId>(chosen: (Row | Id)[], idOf: (row: Row) => RowId) {
  const entries = new Map<string, { id: RowId; row?: Row }>()
  for (const each of chosen) {
    if (each == null) continue
    const entry = typeof each === 'object' ? { id: idOf(each), row: each } : { id: each as RowId }
    if (entry.id != null) entries.set(String(entry.id), entry)
  }
  return entries
}
