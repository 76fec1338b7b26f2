import { useEffect, useState } from 'react'
import type { AccessFlags } from '@/shared/rights'
import type { Access } from './useAccess'
import type { Paged } from './usePagedList'

export interface MenuAction<Row> {
  name: string
  needs?: keyof AccessFlags
  /** Gets the marked row; with several marked rows, the first and all of them. */
  run(row: Row, marked: Row[]): void
}

/** What a row needs to be marked: spread it over the row's card. */
export interface RowMarks {
  isMarked: boolean
  onLongPress(): void
  onUnmark(): void
}

interface Options {
  access?: Access
  /** Lets the user mark several rows at once. */
  many?: boolean
}

/**
 * A long press marks a row, and the header's menu acts on it. Marks are kept by the rows' ids and end with the
 * row: after a reload the menu never acts on another one.
 */
export function useRowMenu<Row>(
  list: Paged<Row>,
  actions: MenuAction<Row>[],
  { access, many }: Options = {},
) {
  const [ids, setIds] = useState<unknown[]>([])
  const marked = list.rows.filter(row => ids.includes(list.idOf(row)))
  const isReloading = list.busy !== null && list.busy !== 'next'
  useEffect(() => {
    if (isReloading) setIds([])
  }, [isReloading])

  const header = {
    isMenu: marked.length > 0,
    menuData: actions,
    onMenu: ({ name }: { name: string }) => {
      const action = actions.find(each => each.name === name)
      if (!action || marked.length === 0) return
      const act = () => {
        setIds([])
        action.run(marked[0], marked)
      }
      if (action.needs && access) access.guard(action.needs, act)
      else act()
    },
  }
  const row = (each: Row): RowMarks => {
    const id = list.idOf(each)
    return {
      isMarked: ids.includes(id),
      onLongPress: () => setIds(old => (many ? [...old.filter(other => other !== id), id] : [id])),
      onUnmark: () => setIds(old => old.filter(other => other !== id)),
    }
  }
  return { header, row }
}
