/*
 * Builds the menu, the hint and the card handlers that a list of events needs, on top of the
 * shared row menu. A press on a card either clears the marks or opens the event, and the menu
 * entries edit or delete. Both routes to another screen pass the access guard first.
 */
import type { StaffScreen } from '@/app/routes'
import type { Access } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import type { Paged } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { Services } from '@/services'
import { askToDelete, type EventRecord, idOfEvent } from './event'

type Navigation = Pick<StaffScreen<'Events'>['navigation'], 'navigate'>

/** What can be done with the events of a list: `header` for the screen's header, `row` for each card. */
export function useEventRows(events: Paged<EventRecord>, access: Access, navigation: Navigation) {
  const { run } = useAction()
  const named = (event: EventRecord) => ({ ...event, event_id: idOfEvent(event) ?? '' })
  const edit = (event: EventRecord) => {
    // `menu` is declared further down, which works because this runs only on a press, after the
    // hook has finished.
    menu.unmark()
    const open = () => navigation.navigate('AddEvents', { id: '', data: named(event), hasUpdateAccess: true })
    // The guard stands here because the menu entry "Edit" names no right of its own, unlike
    // "Delete".
    access.guard(editRight.needs, open, editRight.refusal)
  }
  const remove = (event: EventRecord) => {
    const id = idOfEvent(event)
    run(() => Services.deleteEventAdmin({ id }), { ask: askToDelete, ok: () => events.drop(id) })
  }
  const menu = useRowMenu(
    events,
    [
      { name: 'Edit', run: edit },
      { name: 'Delete', needs: 'hasDeleteAccess', run: remove },
    ],
    { access },
  )
  const view = (event: EventRecord) =>
    access.guard('hasViewAccess', () => navigation.navigate('Calebration', { item: named(event) }))
  return {
    header: menu.header,
    hint: menu.hint,
    row: (event: EventRecord) => ({
      ...menu.row(event),
      // While a row is marked, a press only takes the marks away and opens nothing.
      onPress: () => (menu.marked.length > 0 ? menu.unmark() : view(event)),
    }),
  }
}
