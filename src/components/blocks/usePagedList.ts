import { startTransition, useEffect, useMemo, useRef, useState } from 'react'
import { useLatest } from '@/components/base/useLatest'
import { failureText, type Reply } from '@/services'
import type { Access } from './useAccess'
import { useReturn } from './useReturn'

type RowId = string | number | null | undefined

interface State<Row> {
  rows: Row[]
  /** What runs: the first page of a new list, a further page, a reload behind the rows, or a pull. */
  busy: 'first' | 'next' | 'reload' | 'pull' | null
  /** The page to ask for next; 0 when there is no more. */
  nextPage: number
  failure?: string
  /** The rows are older than the user wanted: told above them, where they were pulled. */
  isPullFailed?: boolean
}

export interface Paged<Row> extends State<Row> {
  /** The user may not see this list. */
  isClosed: boolean
  idOf(row: Row): RowId
  reload(): void
  pull(): void
  next(): void
  /** Asks again for the page that has failed. */
  retry(): void
  change(id: RowId, patch: Partial<Row>): void
  drop(id: RowId): void
}

interface Options<Row, Query> {
  /** Goes with every page; another query starts another list. */
  query?: Query
  /** Lists load when their screen opens; with "focus" also each time that the user comes back to it. */
  when?: 'open' | 'focus'
  perPage?: number
  /** Without the list right nothing is asked. */
  access?: Access
  /** The list waits while this is set: for a year that isn't known yet, say. */
  skip?: boolean
  id?: (row: Row) => RowId
}

const ownId = (row: unknown) => (row as { id?: RowId }).id
const anew = { rows: [], busy: 'first', nextPage: 0, failure: undefined } as const

/** A row that has moved to a later page while the list was read comes twice, and counts once. */
function unknownOf<Row>(more: Row[], rows: Row[], idOf: (row: Row) => RowId) {
  const known = new Map(rows.map(row => [idOf(row), row]))
  return more.filter(row => {
    const same = idOf(row) == null ? undefined : known.get(idOf(row))
    return !same || JSON.stringify(same) !== JSON.stringify(row)
  })
}

/**
 * A list that the service sends page by page. Each new list has a number, and a reply to an earlier one is
 * dropped, so that rows of different searches, tabs or filters never mix.
 */
export function usePagedList<Row, Query extends object = object>(
  load: (params: Query & { perPage: number; page: number }) => Promise<Reply<Row[]>>,
  { query, when = 'open', perPage = 10, access, skip = false, id = ownId }: Options<Row, Query> = {},
): Paged<Row> {
  const isClosed = access ? !access.may('hasListAccess') : false
  const isWaiting = skip || isClosed
  const [state, setState] = useState<State<Row>>({ ...anew, rows: [] })
  // What has come counts at once, also for a press that is quicker than the next drawing.
  const list = useRef({ state, number: 0, page: 0, isAsking: false }).current
  const latest = useLatest({ load, query, id, isWaiting })

  const { begin, ...actions } = useMemo(() => {
    const put = (part: Partial<State<Row>>) => {
      list.state = { ...list.state, ...part }
      setState(list.state)
    }
    const ask = (page: number) => {
      const { number } = list
      list.page = page
      list.isAsking = true
      const end = (part: Partial<State<Row>>) => {
        list.isAsking = false
        // Drawing further rows gives way to the finger that scrolls.
        if (page > 0) startTransition(() => put({ ...part, busy: null }))
        else put({ ...part, busy: null })
      }
      latest.current.load({ ...(latest.current.query as Query), perPage, page }).then(
        reply => {
          if (number !== list.number) return
          const rows = Array.isArray(reply.data) ? reply.data : []
          const { rows: old } = list.state
          const more = page === 0 ? rows : unknownOf(rows, old, latest.current.id)
          // A page without new rows ends the list, whatever the reply says.
          const nextPage = more.length > 0 ? Number(reply.page) || 0 : 0
          end({ rows: page === 0 ? rows : [...old, ...more], nextPage })
        },
        reason =>
          number === list.number &&
          end({ failure: failureText(reason), isPullFailed: list.state.busy === 'pull' }),
      )
    }
    const begin = (busy: 'first' | 'reload' | 'pull') => {
      if (latest.current.isWaiting) return
      list.number += 1
      put(busy === 'first' ? { ...anew, rows: [] } : { busy, failure: undefined })
      ask(0)
    }
    const next = () => {
      if (list.isAsking || list.state.nextPage === 0) return
      startTransition(() => put({ busy: 'next', failure: undefined }))
      ask(list.state.nextPage)
    }
    const idOf = (row: Row) => latest.current.id(row)
    return {
      begin,
      next,
      idOf,
      reload: () => begin('first'),
      pull: () => begin('pull'),
      retry: () => (list.page > 0 ? next() : begin(list.state.rows.length > 0 ? 'pull' : 'first')),
      change: (id: RowId, patch: Partial<Row>) =>
        put({ rows: list.state.rows.map(row => (idOf(row) === id ? { ...row, ...patch } : row)) }),
      drop: (id: RowId) => put({ rows: list.state.rows.filter(row => idOf(row) !== id) }),
    }
  }, [list, latest, perPage])

  const asked = JSON.stringify(query)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed query begins a new list
  useEffect(() => {
    begin('first')
    return () => {
      list.number += 1
    }
  }, [asked, isWaiting, begin])

  useReturn(() => {
    if (when === 'focus') begin('reload')
  })
  return { ...state, ...actions, isClosed }
}
