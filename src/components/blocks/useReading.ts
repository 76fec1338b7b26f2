import { useMemo } from 'react'
import { useLatest } from '@/platform/useLatest'
import { isOn } from '@/shared/flags'
import type { CounterKind } from '@/store/common'
import { type Id, sameId } from '@/store/records'
import { markSeen } from './markSeen'
import type { Paged } from './usePagedList'

/** A row that opens in its place, and counts as unread until it was open once. */
export interface Readable {
  view_status?: boolean | Id | null
  isOpen?: boolean
}

export const isSeen = ({ view_status }: Readable) => isOn(view_status)

/** What a screen reader says for the title of a row whose tint alone tells that nobody has read it. */
export const unreadName = (isNew: boolean, title: unknown) => (isNew ? `Unread, ${title ?? ''}` : undefined)

/** Opens and closes the rows of a list. Each unread row lowers its counter once. The functions stay the same. */
export function useReading<Row extends Readable>(list: Paged<Row>, moduleName: string, counter: CounterKind) {
  // Answers come late: they meet the list as it is by then.
  const latest = useLatest(list)
  return useMemo(() => {
    // A list that was asked for before the service knew may still call them unread.
    const reported = new Set<string>()
    const change = (row: Row, patch: Readable) =>
      latest.current.change(latest.current.idOf(row), patch as Partial<Row>)
    return {
      find: (id: Id) => latest.current.rows.find(row => sameId(latest.current.idOf(row), id)),
      async show(row: Row, isOpen: boolean) {
        change(row, { isOpen })
        const id = latest.current.idOf(row)
        if (id == null || isSeen(row)) return
        if (!reported.has(String(id)) && !(await markSeen(id, moduleName, counter))) return
        reported.add(String(id))
        change(row, { view_status: true })
      },
      close(isMeant: (row: Row) => boolean = () => true) {
        for (const row of latest.current.rows) if (row.isOpen && isMeant(row)) change(row, { isOpen: false })
      },
    }
  }, [latest, moduleName, counter])
}
