import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { failureText, type Reply } from '@/services'
import { useReturn } from './useReturn'

type RowId = string | number | null | undefined

interface State<Row> {
  rows: Row[]
  /** What runs: the first page of a new list, a further page, a reload behind the rows, or a pull. */
  busy: 'first' | 'next' | 'reload' | 'pull' | null
  /** The page to ask for next; 0 when there is no more. */
  nextPage: number
  failure?: string
}

export interface Paged<Row> extends State<Row> {
  idOf(row: Row): RowId
  reload(): void
  pull(): void
  next(): void
  change(id: RowId, patch: Partial<Row>): void
  drop(id: RowId): void
}

interface Options<Row, Query> {
  /** Goes with every page; another query starts another list. */
  query?: Query
  /** Lists load when their screen opens; with "focus" also each time that the user comes back to it. */
  when?: 'open' | 'focus'
  perPage?: number
  /** Nothing is asked while this is set, for a user who may not see the list for one. */
  skip?: boolean
  id?: (row: Row) => RowId
}

const ownId = (row: unknown) => (row as { id?: RowId }).id

/**
 * A list that the service sends page by page. Each new list has a number, and a reply to an earlier one is
 * dropped, so that rows of different searches, tabs or filters never mix.
 */
export function usePagedList<Row, Query extends object = object>(
  load: (params: Query & { perPage: number; page: number }) => Promise<Reply<Row[]>>,
  { query, when = 'open', perPage = 10, skip = false, id = ownId }: Options<Row, Query> = {},
): Paged<Row> {
  const [state, setState] = useState<State<Row>>({ rows: [], busy: skip ? null : 'first', nextPage: 0 })
  const current = useRef({ number: 0, isAsking: false })
  const latest = useRef({ load, query, id })
  latest.current = { load, query, id }

  const ask = useCallback(
    (page: number) => {
      const { number } = current.current
      const isCurrent = () => number === current.current.number
      current.current.isAsking = true
      latest.current.load({ ...(latest.current.query as Query), perPage, page }).then(
        reply => {
          if (!isCurrent()) return
          current.current.isAsking = false
          const rows = Array.isArray(reply.data) ? reply.data : []
          setState(old => ({
            rows: page === 0 ? rows : [...old.rows, ...rows],
            busy: null,
            // A page without rows ends the list, whatever the reply says.
            nextPage: rows.length > 0 ? Number(reply.page) || 0 : 0,
          }))
        },
        reason => {
          if (!isCurrent()) return
          current.current.isAsking = false
          setState(old => ({ ...old, busy: null, failure: failureText(reason) }))
        },
      )
    },
    [perPage],
  )

  const begin = useCallback(
    (busy: 'first' | 'reload' | 'pull') => {
      current.current.number += 1
      setState(old =>
        busy === 'first' ? { rows: [], busy, nextPage: 0 } : { ...old, busy, failure: undefined },
      )
      ask(0)
    },
    [ask],
  )

  const asked = JSON.stringify(query)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed query begins a new list
  useEffect(() => {
    if (!skip) begin('first')
    return () => {
      current.current.number += 1
    }
  }, [asked, skip, begin])

  useReturn(() => {
    if (when === 'focus' && !skip) begin('reload')
  })

  const actions = useMemo(
    () => ({
      idOf: (row: Row) => latest.current.id(row),
      reload: () => begin('first'),
      pull: () => begin('pull'),
      change: (id: RowId, patch: Partial<Row>) =>
        setState(old => ({
          ...old,
          rows: old.rows.map(row => (latest.current.id(row) === id ? { ...row, ...patch } : row)),
        })),
      drop: (id: RowId) =>
        setState(old => ({ ...old, rows: old.rows.filter(row => latest.current.id(row) !== id) })),
    }),
    [begin],
  )

  const next = useCallback(() => {
    if (current.current.isAsking || state.nextPage === 0) return
    setState(old => ({ ...old, busy: 'next', failure: undefined }))
    ask(state.nextPage)
  }, [ask, state.nextPage])

  return { ...state, ...actions, next }
}
