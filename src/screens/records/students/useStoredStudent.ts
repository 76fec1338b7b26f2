import { noRecord, recordIn, useStored } from '@/components/blocks/useRecord'
import type { Params, Reply } from '@/services'
import type { Id } from '@/store/records'
import type { StoredStudent } from './student'

/** A student with the documents. A reply that holds no student is a failed load. */
export const useStoredStudent = (load: (params: Params) => Promise<Reply<StoredStudent>>, id?: Id) =>
  useStored<StoredStudent>(
    async params => {
      const reply = await load(params)
      if (!recordIn<object>(reply.data?.student_data)) throw new Error(noRecord)
      return reply
    },
    id ? { id } : null,
  )
