import { onlyPage } from '@/components/blocks/pages'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { Services } from '@/services'
import type { Id } from '@/store/records'
import type { SetupRecord, SetupTab } from './tabs'

/** One tab's rights, rows and marks. Its list comes whole, and anew at each return from a form. */
export function useSetupList(tab: SetupTab, edit: (tab: SetupTab, row: SetupRecord) => void) {
  const access = useAccess(tab.right)
  const list = usePagedList<SetupRecord>(() => onlyPage(Services[tab.load]<SetupRecord[]>()), {
    when: 'focus',
    access,
  })
  const { run } = useAction()

  const open = (row: SetupRecord): void => {
    if (tab.unmarksAtEdit) menu.row(row).onUnmark()
    access.guard(editRight.needs, () => edit(tab, row), editRight.refusal)
  }
  const remove = (ids: Id[]) =>
    run(() => Services[tab.remove]({ id: JSON.stringify(ids) }), {
      ask: { title: 'Delete', text: tab.question, no: 'NO' },
      ok: () => list.drop(...ids),
    })
  const menu = useRowMenu(
    list,
    [
      { name: 'Edit', run: open },
      {
        name: 'Delete',
        needs: 'hasDeleteAccess',
        run: (_last, marked) => remove(marked.map(({ id }) => id)),
      },
    ],
    { access, many: true },
  )
  return { tab, access, list, menu }
}
