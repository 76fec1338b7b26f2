/*
 * Shows the daily reports as category cards in two columns, with a menu for the marked card and a
 * button leading to the report pages. One access object for the daycare's categories serves the
 * list, the menu and the button alike. The list asks again on focus, which suits a page whose
 * entries are edited on another screen.
 */
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { CommonPlusWithMenu } from '@/components/buttons/CommonPlusWithMenu'
import { DisabledButton } from '@/components/buttons/DisabledButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { CategoryCard, type DaycareCategory } from '../home/CategoryCard'
import { useCategoryMenu } from '../home/useCategoryMenu'

/**
 * `as const` keeps each `navigation` as its literal route name. Without it they would widen to
 * plain strings, which the typed navigation could not check.
 */
const pages = [
  { name: 'Moods', navigation: 'DayMoods' },
  { name: 'Activities', navigation: 'DayActivities' },
  { name: 'Routines', navigation: 'DayRoutines' },
  { name: 'Configuration', navigation: 'DayConfigurations' },
] as const

/** The service's daily reports are the daycare's categories, and are edited and deleted as such. */
export function DaycareReports({ navigation }: StaffScreen<'DaycareReports'>) {
  const access = useAccess('daycareCategories')
  const entries = usePagedList<DaycareCategory>(Services.daycareReportTableDataAdmin, {
    access,
    when: 'focus',
  })
  // The callback opens `AddCat` with the entry's id; without an id that screen would add a new
  // category.
  const menu = useCategoryMenu(entries, access, id =>
    navigation.navigate('AddCat', { id, hasUpdateAccess: true }),
  )
  // With the right to add, the button offers `pages`; without it a disabled one stands in its
  // place.
  return (
    <Page>
      <Header isBack title="Daily reports" onBack={navigation.goBack} {...menu.header} />
      <PagedList
        pull
        columns={2}
        list={entries}
        hint={menu.hint}
        renderRow={entry => <CategoryCard category={entry} title={entry.name} {...menu.row(entry)} />}
      />
      {access.may('hasAddAccess') ? (
        <CommonPlusWithMenu menu={pages} navigation={navigation} />
      ) : (
        <DisabledButton />
      )}
    </Page>
  )
}
