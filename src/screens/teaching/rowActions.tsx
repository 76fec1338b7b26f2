import type { Access } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import type { Paged } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import type { Id } from '@/store/records'

interface Options<Row> {
  access: Access
  edit(row: Row): void
  question: string
  remove(params: { id: Id }): Promise<unknown>
  /** Tells of a failed delete in place of the alert. */
  fail?(reason: unknown): void
}

/** "Edit" and "Delete" for the marked row. A deleted row leaves the list, which isn't loaded anew. */
export function useEditAndDelete<Row extends { id: Id }>(
  list: Paged<Row>,
  { access, edit, question, remove, fail }: Options<Row>,
) {
  const { run } = useAction()
  const ask = { title: 'Delete', text: question, no: 'NO' }
  return useRowMenu(
    list,
    [
      { name: 'Edit', ...editRight, run: edit },
      {
        name: 'Delete',
        needs: 'hasDeleteAccess',
        run: ({ id }) => run(() => remove({ id }), { ask, ok: () => list.drop(id), fail }),
      },
    ],
    { access },
  )
}
