import { useEffect, useState } from 'react'
import type { AccessFlags } from '@/shared/rights'
import { strings } from '@/shared/strings'
import { sameId } from '@/store/records'
import type { Access } from './useAccess'
import type { Paged } from './usePagedList'
import { useReturn } from './useReturn'

interface MenuAction<Row> {
  name: string
  /** The right that it takes; a user without it is told so. */
  needs?: keyof AccessFlags
  /** Told in place of the right's usual refusal. */
  refusal?: string
  /** Leaves the entry out: for a user (`access.may('hasDeleteAccess')`), or for what is marked. */
  offered?: boolean | ((row: Row, marked: Row[]) => boolean)
  /** Gets the row that was marked last, and all marked rows in the order of marking. */
  run(row: Row, marked: Row[]): void
}

/** For an "Edit" that takes the right to update, though its refusal speaks of editing. */
export const editRight = {
  needs: 'hasUpdateAccess',
  refusal: "Sorry! You don't have the permission to edit.",
} as const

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
 * A long press marks a row, and the header's menu acts on it. A mark outlasts a "No" and a failed call. It ends
 * with its row, with a new list, on return from another screen, and by `unmark`.
 */
export function useRowMenu<Row>(
  list: Pick<Paged<Row>, 'rows' | 'idOf' | 'busy'>,
  actions: MenuAction<Row>[],
  { access, many }: Options = {},
) {
  const [ids, setIds] = useState<string[]>([])
  const marked = ids.flatMap(id => list.rows.find(row => sameId(list.idOf(row), id)) ?? []) as Row[]
  const last: Row | undefined = marked[marked.length - 1]
  const unmark = () => setIds(old => (old.length > 0 ? [] : old))
  const isReloading = list.busy !== null && list.busy !== 'next'
  // biome-ignore lint/correctness/useExhaustiveDependencies: `unmark` only sets state
  useEffect(() => {
    if (isReloading) unmark()
  }, [isReloading])
  useReturn(unmark)

  const entries = last
    ? actions.filter(({ offered = true }) =>
        typeof offered === 'function' ? offered(last, marked) : offered,
      )
    : []
  const mayAct = actions.some(
    ({ offered = true, needs }) => offered && (!needs || !access || access.may(needs)),
  )
  return {
    /** For the `PagedList`: what a long press is good for, where this user may do any of it. */
    hint: mayAct ? strings.hold_for_more : undefined,
    /** Spread it over the screen's header. */
    header: {
      isMenu: entries.length > 0,
      menuData: entries.map(({ name }) => ({ name })),
      onMenu: ({ name }: { name: string }) => {
        const action = entries.find(each => each.name === name)
        if (!action || !last) return
        const act = () => action.run(last, marked)
        if (action.needs && access) access.guard(action.needs, act, action.refusal)
        else act()
      },
    },
    row: (row: Row): RowMarks => {
      const id = String(list.idOf(row) ?? '')
      const without = (old: string[]) => old.filter(other => other !== id)
      return {
        isMarked: ids.includes(id),
        onLongPress: () => id && setIds(old => (many ? [...without(old), id] : [id])),
        onUnmark: () => setIds(without),
      }
    },
    /** The marked rows, in the order of marking. */
    marked,
    unmark,
  }
}
