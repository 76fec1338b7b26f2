import type { Reply } from '@/services'

/** A list within a reply, which may be missing or have gaps. */
export const listOf = <Row>(rows: Row[] | null | undefined): Row[] =>
  Array.isArray(rows) ? rows.filter(row => row != null) : []

/** For `usePagedList`, the rows of a list that the service sends whole. */
export const asOnePage = <Row>(reply: Reply<unknown>, rows: Row[] | null | undefined) =>
  ({ ...reply, data: listOf(rows), page: 0 }) as Reply<Row[]>
