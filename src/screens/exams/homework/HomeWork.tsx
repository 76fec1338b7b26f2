/*
 * Lists homework in two tabs, current and archived, grouped under headings, with a menu to edit or
 * delete the marked row. The chosen tab sets both the query and the headings. The list feeds the
 * row menu, whose header props go into the page header, and a deletion takes the row out of that
 * same list. One access value governs the list, the menu, viewing and adding.
 */
import type { StaffScreen } from '@/app/routes'
import { byHeading } from '@/components/blocks/groups'
import { failedToDelete } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { useTab } from '@/components/blocks/useTab'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { groupOf, type HomeworkRecord, HomeworkRow } from './HomeworkRow'

/**
 * The headings must be spelled exactly as `groupOf` returns them. Both groupings depend on nothing
 * in the component, so they are made once, outside it.
 */
const current = byHeading(['Active', 'Upcoming', 'Completed'], groupOf)
const archived = byHeading(['Expired'], groupOf)

export function HomeWork({ navigation }: StaffScreen<'HomeWork'>) {
  const access = useAccess('homework')
  const tab = useTab()
  // The second tab is the archive and asks the service for status 1; the other one asks for 0.
  const isArchive = tab.shown === 2
  const list = usePagedList<HomeworkRecord>(Services.getHomeworkListAdmin, {
    query: { status: isArchive ? 1 : 0 },
    key: tab.key,
    when: 'focus',
    access,
  })
  const { run } = useAction()
  // Delete is wrapped in an arrow function because `remove` is declared below. Naming it here
  // directly would throw during the render, while the arrow looks it up when the item is chosen.
  const menu = useRowMenu(
    list,
    [
      {
        name: 'Edit',
        ...editRight,
        run: data => navigation.navigate('AddHomeWork', { id: data.id, data, hasUpdateAccess: true }),
      },
      { name: 'Delete', needs: 'hasDeleteAccess', run: homework => remove(homework) },
    ],
    { access },
  )
  const remove = ({ id }: HomeworkRecord) =>
    run(() => Services.deleteHomeworkAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this Homework ?', no: 'NO' },
      // Runs only after the service has succeeded, so a failed deletion leaves the row in the
      // list.
      ok: () => list.drop(id),
      fail: failedToDelete,
    })
  // The mark is cleared before the access check, so it goes even when the user may not view the
  // homework.
  const view = ({ id, subject }: HomeworkRecord) => {
    menu.unmark()
    access.guard('hasViewAccess', () => navigation.navigate('ViewSubject', { id, name: subject }))
  }

  return (
    <Page>
      <Header isBack title={strings.homework} onBack={navigation.goBack} {...menu.header} />
      <TopTabs text1={strings.active} text2={strings.archieved} {...tab.bar} />
      <PagedList
        pull
        joined
        list={list}
        hint={menu.hint}
        groups={isArchive ? archived : current}
        renderRow={homework => (
          <HomeworkRow homework={homework} onPress={() => view(homework)} {...menu.row(homework)} />
        )}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate('AddHomeWork')} />
    </Page>
  )
}
