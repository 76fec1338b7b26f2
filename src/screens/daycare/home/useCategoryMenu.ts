import type { Access } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import type { Paged } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { Services } from '@/services'
import type { Id } from '@/store/records'
import type { DaycareCategory } from './CategoryCard'

/** Edits the one marked category, or deletes all marked ones. */
export function useCategoryMenu(categories: Paged<DaycareCategory>, access: Access, edit: (id: Id) => void) {
  const { run } = useAction()
  const remove = (marked: DaycareCategory[]) => {
    const ids = categories.rows.filter(category => marked.includes(category)).map(({ id }) => id)
    run(() => Services.deleteDaycareCategoryAdmin({ id: JSON.stringify(ids) }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this Categories ?', no: 'NO' },
      ok: () => categories.drop(...ids),
    })
  }
  return useRowMenu(
    categories,
    [
      {
        name: 'Edit',
        ...editRight,
        offered: (_last, marked) => marked.length === 1,
        run: ({ id }) => edit(id),
      },
      { name: 'Delete', needs: 'hasDeleteAccess', run: (_last, marked) => remove(marked) },
    ],
    { access, many: true },
  )
}
