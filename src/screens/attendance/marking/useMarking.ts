import { useMemo, useState } from 'react'
import type { Code, RegisterRow } from './register'

export interface Rules<Row> {
  /** The row with a new status, where more than the code changes. */
  marked?(row: Row, status: Code): Row
  /** Which "Mark All" box is ticked after one row was marked. Without it none is. */
  tickedAfter?(rows: Row[], ticked?: Code): Code | undefined
}

export type Marking<Row extends RegisterRow> = ReturnType<typeof useMarking<Row>>

/**
 * The marks of one day's register, until they are sent. Rows are known by their place, as the service names no field
 * that tells them apart. The functions stay the same, and so does each row until it is changed.
 */
export function useMarking<Row extends RegisterRow>(start: () => Row[], rules?: Rules<Row>) {
  const [state, setState] = useState<{ rows: Row[]; ticked?: Code }>(() => ({ rows: start() }))
  const actions = useMemo(() => {
    const { marked = (row: Row, status: Code) => ({ ...row, status }), tickedAfter } = rules ?? {}
    const changed = (rows: Row[], place: number, change: (row: Row) => Row) =>
      rows.map((row, at) => (at === place ? change(row) : row))
    const change = (place: number, patchOf: (row: Row) => Partial<RegisterRow> | Partial<Row>) =>
      setState(old => ({ ...old, rows: changed(old.rows, place, row => ({ ...row, ...patchOf(row) })) }))
    return {
      change: (place: number, patch: Partial<Row>) => change(place, () => patch),
      choose: (place: number) => change(place, row => ({ isSelected: !row.isSelected })),
      chooseAll: (isSelected: boolean) =>
        setState(old => ({ ...old, rows: old.rows.map(row => ({ ...row, isSelected })) })),
      mark: (place: number, status: Code) =>
        setState(old => {
          const rows = changed(old.rows, place, row => marked(row, status))
          return { rows, ticked: tickedAfter?.(rows, old.ticked) }
        }),
      /** Also the press that unticks a box marks every row. */
      markAll: (status: Code) =>
        setState(old => ({
          rows: old.rows.map(row => marked(row, status)),
          ticked: old.ticked === status ? undefined : status,
        })),
    }
  }, [rules])
  return { ...state, ...actions }
}
