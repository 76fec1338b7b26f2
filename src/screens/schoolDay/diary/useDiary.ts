import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { groupByDay } from '@/components/blocks/days'
import { type Grouping, inRuns } from '@/components/blocks/groups'
import { rowsOf } from '@/components/blocks/pages'
import type { Filter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useReading } from '@/components/blocks/useReading'
import { Services } from '@/services'
import { dateToUnix, startOfDay, UnixToDate } from '@/shared/dates'
import type { Id } from '@/store/records'
import type { DiaryChoice } from './DiaryFilter'
import type { DiaryEntry } from './entry'

/** Each page is sorted into days by itself, so that nothing moves above the reader when the next one comes. */
async function loadPage(params: { page: number }) {
  const reply = await Services.getSchoolDiaryListParent<DiaryEntry[]>(params)
  const data = groupByDay(rowsOf(reply), entry => entry.created_at).flatMap(({ day, rows }) =>
    rows.map((entry): DiaryEntry => ({ ...entry, group: `${params.page} ${day}` })),
  )
  return { ...reply, data }
}

export const byGroup: Grouping<DiaryEntry> = entries =>
  inRuns(entries, entry => entry.group ?? '').map(({ rows }) => ({
    heading: UnixToDate(rows[0].created_at, 'dat'),
    rows,
  }))

/**
 * The child's diary. The entry that `wanted` names opens by itself, once, as soon as it is among those loaded. A list
 * from before it was wanted may be older than the entry, so it is loaded anew, once, and then down to the entry's day.
 */
export function useDiary(
  { applied: { kinds, activity_for }, round, button: { isFiltered } }: Filter<DiaryChoice>,
  wanted?: { id?: Id; time?: number },
) {
  const entries = usePagedList<DiaryEntry>(loadPage, {
    query: { activity_type: JSON.stringify(kinds), activity_for },
    key: round,
    perPage: 20,
    id: entry => entry.dairy_activity_id,
  })
  const { find, show, close } = useReading(entries, 'schoolDiary', 'diary')

  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) close()
  }, [isFocused, close])

  const followed = useRef<typeof wanted>(undefined)
  const loadedFor = useRef(wanted)
  const { busy, failure, rows, nextPage, reload, next } = entries
  useEffect(() => {
    if (!isFocused || busy || wanted?.id == null || followed.current === wanted) return
    const entry = find(wanted.id)
    if (entry) {
      followed.current = wanted
      show(entry, true)
    } else if (loadedFor.current !== wanted) {
      loadedFor.current = wanted
      reload()
    } else if (!failure) {
      const day = dateToUnix(startOfDay(Number(wanted.time) * 1000))
      if (nextPage > 0 && Number(rows.at(-1)?.created_at) >= day) next()
      // It has been deleted, unless the filter hides it.
      else if (!isFiltered) followed.current = wanted
    }
  }, [isFocused, busy, failure, rows, nextPage, isFiltered, wanted, find, show, reload, next])

  const toggle = useCallback(
    (entry: DiaryEntry) => {
      close(other => other.group === entry.group)
      show(entry, !entry.isOpen)
    },
    [close, show],
  )
  return { entries, toggle }
}
