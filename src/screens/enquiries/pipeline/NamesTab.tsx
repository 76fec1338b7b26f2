/*
 * Lists named entries, either enquiry sources or drop reasons, and lets them be added, edited and
 * deleted. The `kind` object decides which: it carries the access right, the names of the service
 * calls, the question before deleting and the form to open. One access value is passed to the
 * list, the row menu and the add button, so they go by the same right. The menu's header is handed
 * up through `head`, which draws what stands above the list.
 */
import { NumberedRow } from '@/components/blocks/NumberedRow'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { Services } from '@/services'
import type { NamedEntry } from '../enquiry'
import { deleting, type TabProps } from './tab'

/**
 * `as const` keeps the service and form names as literal types, so `Services[kind.list]` and
 * `navigate(kind.form)` are checked against names that exist. Both kinds need the same keys, since
 * the tab reads them without asking which kind it has.
 */
export const sources = {
  right: 'enquirySources',
  list: 'getEnquirySourcesListAdmin',
  remove: 'deleteEnquirySourcesAdmin',
  question: 'Are you sure want to delete this Enquiry Source ?',
  form: 'UpdateEnquirySource',
  toAdd: { id: null },
} as const

/**
 * Here the form opens without parameters, while a source passes an id of null. Neither holds an
 * id, so both forms add a new entry.
 */
export const reasons = {
  right: 'dropReasons',
  list: 'getEnquiryReasonListAdmin',
  remove: 'deleteEnquiryReasonAdmin',
  question: 'Are you sure want to delete this Drop Reason?',
  form: 'AddReason',
  toAdd: undefined,
} as const

/** The enquiry sources, or the drop reasons. */
export function NamesTab({ navigation, head, kind }: TabProps & { kind: typeof sources | typeof reasons }) {
  const access = useAccess(kind.right)
  const entries = usePagedList<NamedEntry>(Services[kind.list], { access, when: 'focus' })
  const { run } = useAction()
  // The entry leaves the list only in `ok`, after the service has succeeded, so a refused question
  // or a failed call leaves the row where it was.
  const remove = ({ id }: NamedEntry) =>
    run(() => Services[kind.remove]({ id }), { ...deleting(kind.question), ok: () => entries.drop(id) })
  const menu = useRowMenu(
    entries,
    [
      {
        name: 'Edit',
        ...editRight,
        // Passing the id of the marked entry is what makes the form rename it instead of adding
        // one.
        run: data => navigation.navigate(kind.form, { id: data.id, data, hasUpdateAccess: true }),
      },
      { name: 'Delete', needs: 'hasDeleteAccess', run: remove },
    ],
    { access },
  )
  return (
    <>
      {head(menu.header)}
      <PagedList
        list={entries}
        hint={menu.hint}
        pull
        renderRow={(entry, position) => (
          <RowCard {...menu.row(entry)} onPress={menu.unmark}>
            <NumberedRow position={position} name={entry.name} />
          </RowCard>
        )}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate(kind.form, kind.toAdd)} />
    </>
  )
}
