/*
 * Keeps the state of the gate pass form and sends it. The chosen pupil lives outside the form
 * values; its student_id fetches the family record, which supplies a default phone number and the
 * stored photo of a parent. The phone number that is shown, tested and sent comes from one helper,
 * so the three agree.
 */
import { useState } from 'react'
import { tell } from '@/components/blocks/notes'
import { filled, useForm } from '@/components/blocks/useForm'
import { useRecord } from '@/components/blocks/useRecord'
import type { PickedFile } from '@/components/files/DocumentPickerModal'
import { failureText, Services } from '@/services'
import { dateToUnix } from '@/shared/dates'
import { localNumber } from '@/shared/dial'
import type { Id } from '@/store/records'
import { companionOf, OTHER } from './companions'
import type { GatePassStudentData } from './records'

interface Pupil {
  class_id?: Id
  section_id?: Id
  student_id?: Id
}

interface Values {
  accompanied_id: string
  accompanied_name: string
  accompanied_relation: string
  photo?: PickedFile
  /** Until something is typed, the family's own number stands in. */
  phone?: string
  phoneError: string
  issued_on?: number
  purpose: string
  remarks: string
}

/** What belongs to one student, and goes when another is chosen. */
const ofStudent = { accompanied_id: '', photo: undefined, phone: undefined, phoneError: '' }

/** The office's form for a gate pass. */
export function usePassForm(onIssued: () => void) {
  const [pupil, setPupil] = useState<Pupil>({})
  const { student_id } = pupil
  const family = useRecord(
    () => Services.gatePassIssuedGatePassGetStudentList<GatePassStudentData>({ student_id }),
    { key: student_id, skip: !student_id },
  )
  // Uses ?? so that a number cleared to '' stays empty and fails the check, instead of falling
  // back to the family's.
  const phoneOf = (values: Values) => values.phone ?? localNumber(family.data?.phone)
  const hasStoredPhoto = (values: Values) => companionOf(values.accompanied_id, family.data)?.storedPhoto
  // The name, relation and photo are demanded here just for OTHER. For a parent the photo is left
  // to the second test, which passes when the school has one stored.
  const isIncomplete = (values: Values) =>
    !student_id ||
    !phoneOf(values) ||
    values.phoneError ||
    !filled(values, 'accompanied_id', 'purpose') ||
    (values.accompanied_id === OTHER &&
      !(values.photo && filled(values, 'accompanied_name', 'accompanied_relation')))

  const form = useForm<Values>({
    start: { ...ofStudent, accompanied_name: '', accompanied_relation: '', purpose: '', remarks: '' },
    tests: [
      ['Please Select Required Parameters', isIncomplete],
      ['Select Picture', values => !hasStoredPhoto(values) && !values.photo],
    ],
    save: values => {
      // Text typed for OTHER may still be in the form when a parent is chosen afterwards, so it is
      // blanked here rather than sent with the wrong person.
      const isOther = values.accompanied_id === OTHER
      return Services.gatePassIssuedGatePassAdd({
        ...pupil,
        accompanied_id: values.accompanied_id,
        accompanied_name: isOther ? values.accompanied_name : '',
        accompanied_relation: isOther ? values.accompanied_relation : '',
        purpose: values.purpose,
        remarks: values.remarks,
        accompanied_photo: hasStoredPhoto(values) ? '' : values.photo,
        issued_on: values.issued_on ?? dateToUnix(),
        phone: phoneOf(values),
      })
    },
    ok: { title: 'Succcess', text: 'Successfully Generated', after: onIssued },
    fail: reason => tell({ title: failureText(reason) }),
  })

  return {
    ...form,
    pupil,
    family,
    phone: phoneOf(form.values),
    companion: companionOf(form.values.accompanied_id, family.data),
    // Resets the fields of ofStudent along with the pupil, so one child's companion, photo or
    // phone can't go out with another's pass. Purpose and remarks are not in that set and stay.
    choose: (chosen: Pupil) => {
      setPupil(chosen)
      form.set(ofStudent)
    },
  }
}
