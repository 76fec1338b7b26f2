import { useState } from 'react'

export interface Choice<Row, RowId> {
  /** The chosen rows' ids, in the order of the rows. */
  ids: RowId[]
  isAll: boolean
  has(row: Row): boolean
  toggle(row: Row): void
  all(on: boolean): void
}

/** Ticked rows and "select all". Only what is on offer counts as chosen, so rows that have gone are never sent. */
export function useChoice<Row, RowId>(
  rows: Row[],
  idOf: (row: Row) => RowId,
  start: RowId[] = [],
): Choice<Row, RowId> {
  const [chosen, setChosen] = useState<ReadonlySet<RowId>>(() => new Set(start))
  const ids = rows.map(idOf).filter(id => chosen.has(id))
  return {
    ids,
    isAll: rows.length > 0 && ids.length === rows.length,
    has: row => chosen.has(idOf(row)),
    toggle: row =>
      setChosen(old => {
        const next = new Set(old)
        if (!next.delete(idOf(row))) next.add(idOf(row))
        return next
      }),
    all: on => setChosen(new Set(on ? rows.map(idOf) : [])),
  }
}
