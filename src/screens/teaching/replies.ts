import type { Reply } from '@/services'
import { listOf } from '@/shared/replies'

/** For `usePagedList`, the rows of a list that the service sends whole. */
export const asOnePage = <Row>(reply: Reply<unknown>, rows: Row[] | null | undefined) =>
  ({ ...reply, data: listOf(rows), page: 0 }) as Reply<Row[]>
