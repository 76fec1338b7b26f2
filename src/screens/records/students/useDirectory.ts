/*
 * Chooses which rows the student directory shows and loads them. The tab on show fixes the right
 * and the service operation, and the filter and the typed text shape the query. Two lists are
 * built on one loader, one paged and one for searching; the list handed out takes its state from
 * one of them but has its own pull, change and drop.
 */
import { useState } from 'react'
import { onlyPage, type PageLoad } from '@/components/blocks/pages'
import { useAccess } from '@/components/blocks/useAccess'
import { useFilter } from '@/components/blocks/useFilter'
import { type Paged, usePagedList } from '@/components/blocks/usePagedList'
import { useReturn } from '@/components/blocks/useReturn'
import { useTab } from '@/components/blocks/useTab'
import { Services } from '@/services'
import type { Id } from '@/store/records'
import type { StudentRow } from './student'

const tabs = [
  { name: 'List', right: 'students', operation: 'getStudentModuleListAdmin' },
  { name: 'ExStudent', right: 'exStudents', operation: 'getExStudentListAdmin' },
  { name: 'History', right: 'deletedStudents', operation: 'getStudentHistoryAdmin' },
] as const

export type Tab = (typeof tabs)[number]['name']

interface StudentFilter {
  class_id?: Id
  section_id?: Id
}

/**
 * Two typed characters still show the paged rows; the third starts the search.
 */
const shortestSearch = 3

/**
 * The list of the tab on show. A search is a list of its own, so that the paged rows wait behind it with their next
 * page; what happens to a student happens in both.
 */
export function useDirectory() {
  const { shown: position, key: round, show } = useTab()
  // Positions count from 1, so position 1 is tabs[0], the List tab.
  const { name: tab, right, operation } = tabs[position - 1]
  const access = useAccess(right)
  const filter = useFilter<StudentFilter>({})
  const [text, setText] = useState('')
  const isSearching = text.length >= shortestSearch

  const { class_id, section_id } = filter.applied
  // Only List sends the class and section. A section of '' or 0 goes out as undefined.
  const query = tab === 'List' ? { class_id, section_id: section_id || undefined } : {}
  const key = [round, filter.round]
  const load: PageLoad<StudentRow> = async params => {
    const reply = await Services[operation]<StudentRow[]>(params)
    // A short page is the last one, and page 0 marks it so: 12 rows with a perPage of 20 end the
    // list. A reply without data passes unchanged, because undefined compares as false.
    return reply.data?.length < params.perPage ? { ...reply, page: 0 } : reply
  }
  const paged = usePagedList(load, { query, key, access, when: 'answer' })
  // The search adds its text to the same query and takes a single page of up to 1000 rows. It is
  // skipped until the text is long enough.
  const found = usePagedList<StudentRow>(params => onlyPage(load(params)), {
    query: { ...query, search: text },
    key,
    access,
    when: 'answer',
    perPage: 1000,
    skip: !isSearching,
  })

  // The text belongs to the tab it was typed in, so a change of tab empties it.
  const showTab = (tab: number) => {
    setText('')
    show(tab)
  }
  const resetFilter = () => {
    setText('')
    filter.clear()
  }
  useReturn(() => showTab(1))

  const list: Paged<StudentRow> = {
    ...(isSearching ? found : paged),
    pull() {
      // With a class applied on List, a pull clears the filter and the text and ends here, without
      // pulling the paged list.
      if (tab === 'List' && class_id) return resetFilter()
      setText('')
      paged.pull()
    },
    change(id, patch) {
      paged.change(id, patch)
      if (isSearching) found.change(id, patch)
    },
    drop(id) {
      paged.drop(id)
      if (isSearching) found.drop(id)
    },
  }
  return { tab, position, showTab, access, list, text, setText, filter, resetFilter }
}
