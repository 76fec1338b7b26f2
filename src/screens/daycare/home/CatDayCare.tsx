/*
 * Shows the daycare's history, an entry form and the categories as three tabs. Both paged lists
 * are set up on every render, but each is skipped unless its own tab is shown. The category menu
 * spans the page: it feeds the header, the hint of the list and the single cards. Editing leads to
 * other screens, and `when: 'focus'` ties the loading of the lists to coming back.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { CommonPlusWithMenu } from '@/components/buttons/CommonPlusWithMenu'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { CategoryCard, type DaycareCategory } from './CategoryCard'
import { daycareMenu } from './daycareMenu'
import { type DaycareHistoryRecord, HistoryRow } from './HistoryRow'
import { StudentEntry } from './StudentEntry'
import { useCategoryMenu } from './useCategoryMenu'

/**
 * These follow the order of `text1` to `text3` in the tab bar and have to change along with it.
 */
const [HISTORY, ENTRY, CATEGORY] = [1, 2, 3]

export function CatDayCare({ navigation }: StaffScreen<'CatDayCare'>) {
  const tab = useTab()
  // Kept here and not in the History tab, so the search text is still there after a visit to
  // another tab.
  const [student_name, setSearch] = useState('')
  const history = usePagedList<DaycareHistoryRecord>(Services.studentDaycareHistoryAdmin, {
    query: { student_name, category_id: '' },
    access: useAccess('daycareHistory'),
    key: tab.key,
    when: 'focus',
    skip: tab.shown !== HISTORY,
    // Falls back to `in_out_id` when a record has no `id` of its own.
    id: record => record.id || record.in_out_id,
  })

  // Used for more than the categories: its `isAdmin` also decides what the plus button on the
  // History tab offers.
  const access = useAccess('daycareCategories')
  const categories = usePagedList<DaycareCategory>(Services.getDaycareCategoryListAdmin, {
    access,
    key: tab.key,
    when: 'focus',
    skip: tab.shown !== CATEGORY,
  })
  // With `hasUpdateAccess: true` AddCat lets the save through without its permission message, so
  // the right to edit has to be settled before this callback runs.
  const menu = useCategoryMenu(categories, access, id =>
    navigation.navigate('AddCat', { id, hasUpdateAccess: true }),
  )

  // Just the chosen tab is mounted. Leaving "Entry" unmounts `StudentEntry`, and state held inside
  // it goes too.
  return (
    <Page>
      <Header isBack title={strings.daycare} onBack={navigation.goBack} {...menu.header} />
      <TopTabs three text1={strings.history} text2="Entry" text3={strings.category} {...tab.bar} />
      {tab.shown === HISTORY && (
        <>
          <PagedList
            pull
            joined
            list={history}
            header={
              <TextBoxWithFilter
                hideFilter
                placeholder="Search student..."
                value={student_name}
                onTextChange={setSearch}
              />
            }
            renderRow={record => (
              <HistoryRow
                record={record}
                onEdit={() => navigation.navigate('EditDayCareHistory', { record })}
              />
            )}
          />
          <CommonPlusWithMenu menu={daycareMenu(access.isAdmin)} navigation={navigation} />
        </>
      )}
      {tab.shown === ENTRY && <StudentEntry />}
      {tab.shown === CATEGORY && (
        <PagedList
          pull
          columns={2}
          list={categories}
          hint={menu.hint}
          renderRow={category => <CategoryCard category={category} {...menu.row(category)} />}
        />
      )}
    </Page>
  )
}
