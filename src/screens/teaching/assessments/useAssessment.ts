import { useEffect } from 'react'
import { useStored } from '@/components/blocks/useRecord'
import type { RecipientClass } from '@/components/lists/Accordion'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import type { Id } from '@/store/records'

export interface Question {
  id: Id
  /** The address of its picture. */
  question?: string
  mark?: number | string
  /** How many options it has. */
  option_type?: string
  answer_type?: string
  /** JSON text of the right options, counted from 1. */
  answer?: string
  reason?: string
}

export type Result = Partial<
  Record<
    'name' | 'view_status' | 'assessment_status' | 'total_mark' | 'obtain_mark' | 'grade',
    string | number
  >
>

export interface Assessment {
  tutorial_name?: string
  class_name?: string
  section_name?: string
  schedule_date?: number
  end_date?: number
  assessment_time?: number | string
  added_by?: string
  questionData?: Question[]
  classData?: RecipientClass<Result>[]
}

/** An assessment with its questions and results, and why it has failed in an alert, too. */
export function useAssessment(id: Id) {
  const record = useStored<Assessment>(Services.viewAssessmentAdmin, { id })
  useEffect(() => {
    if (record.failure && !record.data) alert(record.failure)
  }, [record.failure, record.data])
  return record
}
