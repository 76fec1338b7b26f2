import { failedToDelete } from '@/components/blocks/notes'
import type { ActionOptions } from '@/components/blocks/useAction'

/** How the lists of meals ask before a delete, and tell of one that has failed. */
export const deleting = (text: string): ActionOptions<unknown> => ({
  ask: { title: 'Delete', text, no: 'NO' },
  fail: failedToDelete,
})
