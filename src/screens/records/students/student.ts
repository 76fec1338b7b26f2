/*
 * Gives the shapes of a student, as a row of the directory and as a stored record, and the actions
 * that lists and details share. Deleting, restoring and sending details go through one `run`, each
 * with its question to the user; a change of status has its own hook.
 */
import { useAction } from '@/components/blocks/useAction'
import { Services } from '@/services'
import type { Id } from '@/store/records'
import { useStatusChange } from '../useStatusChange'

export interface StudentRow {
  id: Id
  name: string
  username?: string
  email?: string
  phone?: string
  avatar?: string
  class_name?: string
  section_name?: string
  status?: string
  left_on?: number | string
}

/** A student as the service keeps one, under the names of the form's fields. */
export type StudentRecord = Record<string, string | number | null | undefined>

export interface StoredStudent {
  student_data: StudentRecord
  /**
   * Of no known shape; `fromStudent` passes it through `listOf` before the form uses it.
   */
  student_document?: unknown
}

/** What the directory and the details do to a student. */
export function useStudentActions() {
  const { run } = useAction()
  const changeStatus = useStatusChange()
  return {
    // A row without a status counts as ''. The inner `status` hides the row's own, so the request
    // carries the one handed to the callback.
    changeStatus: ({ id, status = '' }: Pick<StudentRow, 'id' | 'status'>, show: (status: string) => void) =>
      changeStatus(status, show, status => Services.updateStudentStatusAdmin({ id, status })),
    remove: (id: Id, ok: () => void) =>
      run(() => Services.DeleteStudentModuleAdmin({ id }), {
        ask: { title: 'Delete', text: 'Are you sure want to delete this Student ?', no: 'NO' },
        ok,
        fail: { title: '', text: 'Failed to delete' },
      }),
    restore: (id: Id, ok: () => void) =>
      run(() => Services.restoreStudentListAdmin({ id }), {
        ask: { title: 'Restore', text: 'Are you sure want to Restore this Student ?', no: 'NO' },
        ok,
        fail: { title: '', text: 'Failed to Restore' },
      }),
    // The ids travel as one JSON text: [4, 7] is sent as "[4,7]". `after` is part of `ok` because
    // a success message is shown here, which deleting and restoring don't have.
    sendDetails: (ids: Id[], after?: () => void) =>
      run(() => Services.studentSendDetailAdmin({ student_id: JSON.stringify(ids) }), {
        creates: true,
        leave: true,
        ask: { title: 'Confirmation', text: 'Are you sure with your selection' },
        ok: { title: 'Successful', text: 'Details sent successfully', after },
      }),
  }
}
