import type { Reply } from '@/services'
import { listOf } from '@/shared/replies'
import type { Id } from '@/store/records'

/** Asks for one page. The reply's `page` names the next one, or is 0 or missing after the last. */
export type PageLoad<Row, Extra = unknown, Query = object> = (
  params: Query & { perPage: number; page: number },
) => Promise<Reply<Row[]> & Extra>

export const rowsOf = <Row>({ data }: Reply<Row[]>) => listOf(data)

/** For `usePagedList`: a list of which only this one reply is shown, whatever it says of further pages. */
export const onlyPage = async <Row>(reply: Promise<Reply<Row[]>>) => ({ ...(await reply), page: 0 })

/** A row that has moved to a later page while the list was read comes twice, and counts once. */
export function unknownOf<Row>(more: Row[], rows: Row[], idOf: (row: Row) => Id | null | undefined) {
  const known = new Set(rows.map(row => String(idOf(row))))
  return more.filter(row => idOf(row) == null || !known.has(String(idOf(row))))
}

/**
 * All pages as one reply, for a list that is of use only when it is whole: a class to mark, the stops of a route.
 * One failed page fails the whole. It serves as the call of `useAction`, `useRecord` or `usePagedList`.
 */
export async function allPages<Row, Extra = unknown, Query extends object = object>(
  load: PageLoad<Row, Extra, Query>,
  query?: Query,
): Promise<Reply<Row[]> & Extra> {
  const data: Row[] = []
  for (let page = 0; ; ) {
    const reply = await load({ perPage: 10, ...(query as Query), page })
    const rows = rowsOf(reply)
    data.push(...rows)
    const next = Number(reply.page) || 0
    if (rows.length === 0 || next <= page) return { ...reply, data, page: 0 }
    page = next
  }
}
