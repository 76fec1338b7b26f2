import { useEffect } from 'react'
import { useOptions } from '@/components/blocks/useOptions'
import { useRecord } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import { send } from '@/store'
import type { Choice, Id } from '@/store/records'
import { sectionsOf } from './enquiryForm'

/** The enquiry form of a branch, and the classes that it can ask for. */
export function useBranchForm(branch: Id | undefined) {
  const hasBranch = branch !== undefined
  const { data: sections = [], ...form } = useRecord(
    async () => {
      const reply = await Services.enquiryStudentFormView({ school_id: branch, form_type: '3' })
      return { ...reply, data: sectionsOf(reply.data) }
    },
    { key: branch, skip: !hasBranch },
  )
  const classes = useOptions<Choice>(Services.getClassDropdown, hasBranch ? { school_id: branch } : null)
  useEffect(() => {
    send({ type: 'ADD_CLASSES', classes })
  }, [classes])
  return { ...form, state: hasBranch ? form.state : 'ready', sections, classes }
}
