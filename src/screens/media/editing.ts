import type { Access } from '@/components/blocks/useAccess'
import type { Test } from '@/components/blocks/useForm'
import { type RecordState, recordIn, useStored } from '@/components/blocks/useRecord'
import type { Operation } from '@/services'
import type { Id } from '@/store/records'

/** The record that the gallery has handed to a form, as the service has it now; failing that, as it was handed over. */
export function useHandedRecord<Stored extends { id?: Id }>(load: Operation, data?: Stored[]) {
  const handed = recordIn(data)
  const id = handed?.id
  const stored: RecordState<Stored> = useStored<Stored>(
    async params => {
      const reply = await load<Stored[]>(params).catch(() => undefined)
      // What has come once is newer than what was handed over.
      return { status: 'success', data: recordIn(reply?.data) ?? stored.data ?? (handed as Stored) }
    },
    id ? { id } : null,
  )
  return { id, stored }
}

/** Whatever has opened the form, it adds nothing without the right. */
export const addRight = (access: Access, id?: Id): Test<unknown> => [
  "Sorry! You don't have the permission to add.",
  () => !id && !access.may('hasAddAccess'),
]
