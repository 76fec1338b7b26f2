/*
 * Shows an error banner for a failed delete, with the reason on its second line.
 */
import { banner } from '@/components/blocks/notes'
import { failureText } from '@/services'

export const tellFailedDelete = (reason: unknown) =>
  banner('error', 'Error', `Failed to Delete\n${failureText(reason)}`)()
