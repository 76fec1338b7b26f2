/*
 * Holds the events screen together: it owns the chosen month and the tab, and mounts either the
 * calendar or the categories. The header depends on the row marked inside a tab, so each tab gets
 * head as a function and calls it with its own menu.
 */
import type { ReactNode } from 'react'
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import type { useRowMenu } from '@/components/blocks/useRowMenu'
import { useTab } from '@/components/blocks/useTab'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { strings } from '@/shared/strings'
import { useMonth } from '../month'
import { CategoriesTab } from './CategoriesTab'
import { MonthTab } from './MonthTab'

export interface TabProps extends Pick<StaffScreen<'Events'>, 'navigation'> {
  /** The header and the tabs, with the menu of this tab's marked row. */
  head(menu: ReturnType<typeof useRowMenu>['header']): ReactNode
}

/** The school's events month by month, and their categories. */
export function Events({ navigation }: StaffScreen<'Events'>) {
  const tab = useTab()
  // Kept above the tabs, so the chosen month outlives MonthTab, which unmounts when the categories
  // are shown.
  const month = useMonth()
  // The menu is spread last, so its props override the title or back action if they share a name.
  const head: TabProps['head'] = menu => (
    <>
      <Header isBack title={strings.events} onBack={navigation.goBack} {...menu} />
      <TopTabs text1={strings.view_events} text2={strings.category} {...tab.bar} />
    </>
  )
  return (
    <Page>
      {tab.shown === 1 ? (
        <MonthTab key={tab.key} month={month} head={head} navigation={navigation} />
      ) : (
        <CategoriesTab key={tab.key} head={head} navigation={navigation} />
      )}
    </Page>
  )
}
