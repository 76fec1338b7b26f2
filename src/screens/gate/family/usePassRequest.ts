import { tell } from '@/components/blocks/notes'
import { filled, useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import type { PickedFile } from '@/components/files/DocumentPickerModal'
import { failureText, Services } from '@/services'
import { dateToUnix } from '@/shared/dates'
import { localNumber } from '@/shared/dial'
import { useStore } from '@/store'
import { type Id, sameId } from '@/store/records'
import { companionOf, OTHER } from '../passes/companions'
import type { GatePassStudentData } from '../passes/records'

/** What goes when somebody else is to fetch the child. */
const ofCompanion = {
  accompanied_name: '',
  accompanied_relation: '',
  photo: undefined as PickedFile | undefined,
  /** Until something is typed, the family's own number stands in. */
  phone: undefined as string | undefined,
  phoneError: '',
}
const start = {
  ...ofCompanion,
  accompanied_id: '',
  purpose: '',
  remarks: '',
  issued_on: undefined as number | undefined,
}
type Values = typeof start

const isOther = ({ accompanied_id }: Values) => accompanied_id === OTHER

/** A family's request for a gate pass. */
export function usePassRequest(onSent: () => void) {
  const student_id = useStore(state => state.UserReducer.userData?.student_id)
  const family = useStored<GatePassStudentData>(Services.gatePassIssuedGatePassGetStudentList, { student_id })
  const settings = useStored<{ photo?: Id }>(Services.gatePassSettingsEdit)
  const needsPhoto = settings.data !== undefined && !sameId(settings.data.photo, 0)

  const phoneOf = (values: Values) => values.phone ?? localNumber(family.data?.phone)
  const lacksPhone = (values: Values) => !phoneOf(values) || values.phoneError
  const hasStoredPhoto = (values: Values) => companionOf(values.accompanied_id, family.data)?.storedPhoto
  const lacksPhoto = (values: Values) => needsPhoto && !values.photo && !hasStoredPhoto(values)

  const form = useForm({
    start,
    tests: [
      ['Select Required Fields', values => !values.accompanied_id],
      [
        'Select Required Fields',
        values =>
          isOther(values) &&
          (lacksPhone(values) || !filled(values, 'accompanied_name', 'accompanied_relation')),
      ],
      ['Please Select photo', values => isOther(values) && lacksPhoto(values)],
      [
        'Please select Required Parameters',
        values => !isOther(values) && (lacksPhone(values) || !filled(values, 'purpose')),
      ],
      ['Please Select Photo', lacksPhoto],
    ],
    save: values =>
      Services.gatePassParentSideAdd({
        student_id,
        accompanied_id: values.accompanied_id,
        accompanied_name: values.accompanied_name,
        accompanied_relation: values.accompanied_relation,
        purpose: values.purpose,
        remarks: values.remarks,
        accompanied_photo: hasStoredPhoto(values) ? '' : (values.photo ?? ''),
        issued_on: values.issued_on ?? dateToUnix(),
        phone: phoneOf(values),
      }),
    ok: { title: 'Succcess', text: 'Successfully Generated', after: onSent },
    fail: reason => tell({ title: failureText(reason) }),
  })

  return {
    ...form,
    needsPhoto,
    /** The form can be sent without what has failed to load. */
    failure: family.failure ?? settings.failure,
    retry: () => {
      for (const each of [family, settings]) if (each.failure) each.reload()
    },
    phone: phoneOf(form.values),
    companion: companionOf(form.values.accompanied_id, family.data),
    choose: (accompanied_id: string) => form.set({ ...ofCompanion, accompanied_id }),
  }
}
