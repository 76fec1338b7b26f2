import type { ReactNode } from 'react'
import type { StaffScreen } from '@/app/routes'
import { failedToDelete } from '@/components/blocks/notes'
import type { useRowMenu } from '@/components/blocks/useRowMenu'

export interface TabProps extends Pick<StaffScreen<'Enquiry'>, 'navigation'> {
  /** The header and the tabs, with the menu of this tab's marked row. */
  head(menu: ReturnType<typeof useRowMenu>['header']): ReactNode
}

export const deleting = (question: string) => ({
  ask: { title: 'Delete', text: question, no: 'NO' },
  fail: failedToDelete,
})
