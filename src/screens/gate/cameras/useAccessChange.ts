import { useCallback, useRef } from 'react'
import { tell } from '@/components/blocks/notes'
import { failureText, Services } from '@/services'
import type { Id } from '@/store/records'
import type { CCTVAccessRecord, CCTVStudentAccess } from './records'

export const termsOf = (student: CCTVStudentAccess): CCTVAccessRecord => student.assign_data?.[0] ?? {}

const sendTerms = (id: Id, terms: CCTVAccessRecord) =>
  Services.updateCCTVAccessDataadmin({
    student_id: JSON.stringify([id]),
    choose_plan: terms.plan_id,
    cctv_access: terms.cctv_access_status,
    pack_id: null,
    ...(terms.validity_date ? { validity_date: terms.validity_date } : {}),
  })

/**
 * Changes a student's terms on the screen at once and then sends them, one request for each student at a time, with
 * the newest state after it. A refusal puts back what the service last accepted.
 */
export function useAccessChange(changeRow: (id: Id, patch: Partial<CCTVStudentAccess>) => void) {
  const underWay = useRef(new Map<Id, { accepted: CCTVAccessRecord; wanted: CCTVAccessRecord }>()).current
  return useCallback(
    async (student: CCTVStudentAccess, part: CCTVAccessRecord) => {
      const id = student.student_id
      const isSending = underWay.has(id)
      const row = underWay.get(id) ?? { accepted: termsOf(student), wanted: termsOf(student) }
      row.wanted = { ...row.wanted, ...part }
      changeRow(id, { assign_data: [row.wanted] })
      if (isSending) return

      underWay.set(id, row)
      try {
        while (row.accepted !== row.wanted) {
          const terms = row.wanted
          await sendTerms(id, terms)
          row.accepted = terms
        }
      } catch (reason) {
        tell(failureText(reason))
      }
      underWay.delete(id)
      changeRow(id, { assign_data: [row.accepted] })
    },
    [changeRow, underWay],
  )
}
