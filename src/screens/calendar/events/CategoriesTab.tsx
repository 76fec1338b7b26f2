/*
 * Lists the event categories and lets a permitted user add, edit or delete them. Rows, the header
 * and the hint share one row menu, so marking a row changes what the header offers. Editing and
 * adding leave for the AddEventsCategory screen, while deleting happens in place.
 */
import { NumberedRow } from '@/components/blocks/NumberedRow'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { alert } from '@/platform/dialogs'
import { failureText, Services } from '@/services'
import type { TabProps } from './Events'
import { askToDelete, type EventCategoryRecord } from './event'

export function CategoriesTab({ navigation, head }: TabProps) {
  const access = useAccess('eventCategories')
  // Loading is tied to focus because names are changed on another screen.
  const categories = usePagedList<EventCategoryRecord>(Services.getEventCategoryListAdmin, {
    access,
    when: 'focus',
  })
  const { run } = useAction()
  // The whole row goes along as data, so the form can fill in the name without a fetch.
  const edit = (data: EventCategoryRecord) =>
    navigation.navigate('AddEventsCategory', { id: data.id, data, hasUpdateAccess: true })
  // menu is declared further down, yet it is read only when a delete fails, long after this render
  // has set it. The written return type spares TypeScript from inferring remove and menu from each
  // other.
  const remove = ({ id }: EventCategoryRecord): unknown =>
    run(() => Services.deleteEventCategoryAdmin({ id }), {
      ask: askToDelete,
      // The row is taken out of the loaded list by its id, with no new request.
      ok: () => categories.drop(id),
      fail: reason => {
        menu.unmark()
        alert(failureText(reason))
      },
    })
  // Each action carries the right it needs, and access is passed along to check it against.
  const menu = useRowMenu(
    categories,
    [
      { name: 'Edit', ...editRight, run: edit },
      { name: 'Delete', needs: 'hasDeleteAccess', run: remove },
    ],
    { access },
  )
  return (
    <>
      {head(menu.header)}
      <PagedList
        list={categories}
        hint={menu.hint}
        pull
        renderRow={(category, position) => (
          <RowCard {...menu.row(category)} onPress={menu.unmark}>
            <NumberedRow position={position} name={category.name} />
          </RowCard>
        )}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate('AddEventsCategory')} />
    </>
  )
}
