import { onlyPage, type PageLoad } from '@/components/blocks/pages'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { Services } from '@/services'
import type { Id } from '@/store/records'
import { expensesTab, type SetupRecord, type SetupTab } from './tabs'

// A school has few fee types and fines, and their lists come whole; its expenses are those of many years.
const loadOf =
  (tab: SetupTab): PageLoad<SetupRecord> =>
  params =>
    tab === expensesTab
      ? Services[tab.load]<SetupRecord[]>(params)
      : onlyPage(Services[tab.load]<SetupRecord[]>())

/** One tab's rights, rows and marks. Its list comes anew at each return from a form. */
export function useSetupList(tab: SetupTab, edit: (tab: SetupTab, row: SetupRecord) => void) {
  const access = useAccess(tab.right)
  const list = usePagedList(loadOf(tab), { when: 'focus', access })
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
