/*
 * Brings together what the student form works on: the stored student or enquiry, the school's
 * rules, the offered admission number and the attributes it asks for. The values shown and the
 * values sent both pass through `completed`, so the user sees the number and attributes that will
 * be saved. Saving for an enquiry takes two calls, adding the student and then closing the
 * enquiry. Once the first has been answered, `submit` only repeats the second.
 */
import { useMemo, useRef, useState } from 'react'
import type { StaffReach } from '@/app/routes'
import type { Attribute } from '@/components/blocks/attributes'
import { useAction } from '@/components/blocks/useAction'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { type RecordState, recordIn, useRecord, useStored } from '@/components/blocks/useRecord'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { isOn } from '@/shared/flags'
import { useStore } from '@/store'
import type { Id } from '@/store/records'
import { withAnswers } from '../../values'
import type { StoredStudent, StudentRecord } from '../student'
import { useStoredStudent } from '../useStoredStudent'
import { missingIn, testsOf, useRules } from './settings'
import { fromEnquiry, fromStudent, noStudent, requestOf, type StudentValues } from './studentValues'

const stillOpen = 'The student is added, but the enquiry is still open.'

interface Ways {
  onSaved(): void
  onConverted(): void
}

/** Adds a student, changes the one with `id`, or admits the child of the enquiry `eid`. */
export function useStudentForm({ id, eid, fromEnq }: NonNullable<StaffReach['AddStudent']>, ways: Ways) {
  // An `id` wins over an enquiry: when both are given, the enquiry is neither loaded nor closed.
  const enquiryId = fromEnq && !id ? eid : undefined
  const student = useStoredStudent(Services.editStudentModuleListAdmin, id)
  const enquiry = useStored<StudentRecord>(Services.editEnquiryAdmin, enquiryId ? { id: enquiryId } : null)
  const { rules, settings } = useRules()
  const numbering = useRecord(() => Services.studentEnrollmentSettingShowAdmin<StudentRecord>({}), {
    skip: Boolean(id),
  })
  const enrolment = recordIn<StudentRecord>(numbering.data)
  const asked = useOptions<Attribute>(Services.getStudentAttributeListJsonAdmin, id ? null : {})
  const conversion = useConversion(enquiryId, ways.onConverted)
  const isShown = useWhileShown()(() => true)

  // The number that the school offers stands until the user touches its field.
  const [isNumberOwn, setNumberOwn] = useState(false)
  // A prefix 'ALP' and a next number 7 offer 'ALP7', which fills in only where the values have no
  // number. After the user's first touch the offer is empty, or clearing the field would bring it
  // straight back.
  const offered = isNumberOwn ? '' : `${enrolment?.se_prefix ?? ''}${enrolment?.new_se_no ?? ''}`
  const completed = (values: StudentValues): StudentValues => ({
    ...values,
    admission_number: values.admission_number || offered,
    attributes,
  })

  const form = useForm<StudentValues, object>({
    start: noStudent,
    stored: (id ? student : enquiry) as RecordState<object>,
    from: record => (id ? fromStudent(record as StoredStudent) : fromEnquiry(record as StudentRecord)),
    tests: testsOf(rules, student.data?.student_data.email ?? enquiry.data?.father_email),
    async save(values) {
      const request = requestOf(completed(values), id)
      if (id) return Services.updateStudentAdmin(request)
      // The reply is kept before any closing is tried. If closing then fails, the next save finds
      // the conversion begun and doesn't add the student twice.
      conversion.admitted((await Services.addStudentAdmin(request)) as { student_id?: Id })
      // Else the enquiry is closed once the user has read that the student is added.
      if (enquiryId && !isShown()) await conversion.close().catch(() => Promise.reject(stillOpen))
    },
    ok: {
      title: 'Success',
      text: id ? 'Student Updated Successfully' : 'Student Added Successfully',
      after: enquiryId ? conversion.finish : ways.onSaved,
    },
    fail: { title: 'Failed' },
  })
  // In an edit these pass through as they are; undefined keeps them out of the request. A new
  // student gets the asked attributes combined with any answers, or an empty list if there are
  // neither.
  const answered = form.values.attributes
  const attributes = useMemo(
    () => (id ? answered : asked.length > 0 ? withAnswers(asked, answered) : (answered ?? [])),
    [id, asked, answered],
  )
  // Has to stay below `attributes`: `completed` reads that constant when it is called and would
  // throw any earlier.
  const values = completed(form.values)

  const set = useMemo(
    () => (part: Partial<StudentValues>) => {
      // Clearing the field counts as a touch too, since the key is present even when its text is
      // empty.
      if ('admission_number' in part) setNumberOwn(true)
      form.set(part)
    },
    [form.set],
  )
  function submit() {
    // Comes before all checks, because the student exists by now and only the enquiry is left to
    // close.
    if (conversion.isBegun()) return conversion.finish()
    const missing = missingIn(values, rules).map(label => `• ${label}`)
    if (missing.length === 0) return form.submit()
    alert('Required Fields', ['Please fill in the following required fields:', '', ...missing].join('\n'))
  }
  // The form works without the school's set-up, but then it may lack fields, checks and the next number.
  const setUp = {
    failure: settings.failure ?? numbering.failure ?? asked.failure,
    retry() {
      // What has loaded well isn't asked for again.
      for (const { failure, reload } of [settings, numbering]) if (failure) reload()
      asked.retry?.()
    },
  }
  return { ...form, values, set, submit, rules, setUp }
}

/** Closes the enquiry of a child who has been admitted. However often that fails, the child is admitted once. */
function useConversion(id: Id | undefined, ok: () => void) {
  const namesStudent = useStore(state => isOn(state.UserReducer.userData.show_pre_admission))
  // A ref, not state: `save` may call `close` right after `admitted`, with no render in between to
  // bring a new state.
  const student = useRef<{ student_id?: Id }>(undefined)
  const { run } = useAction()
  const close = () =>
    Services.convertEnquiryAdmin({ id, student_id: namesStudent ? student.current?.student_id : undefined })
  return {
    close,
    // Without an enquiry nothing is kept, so a plain addition never counts as begun.
    admitted(reply: { student_id?: Id }) {
      if (id) student.current = reply
    },
    isBegun: () => student.current !== undefined,
    finish: () =>
      run(close, {
        leave: true,
        ok,
        fail: {
          title: 'Failed',
          text: `${stillOpen} Save again to close it.`,
        },
      }),
  }
}
