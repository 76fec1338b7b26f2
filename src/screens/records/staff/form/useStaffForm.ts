/*
 * Runs the form that adds or edits a member of the staff. With an id, the stored record fills the
 * values; the designation then decides which attributes are fetched. Stored attributes, or fetched
 * ones joined with the user's answers, end up in `OtherConfigs`, which the save adds to the
 * request as JSON.
 */
import type { Attribute } from '@/components/blocks/attributes'
import { requiredIn, startOf } from '@/components/blocks/FormFields'
import { sameValues } from '@/components/blocks/isFilled'
import { filled, useForm } from '@/components/blocks/useForm'
import { useRecord } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import { listOf } from '@/shared/replies'
import { accessMessage } from '@/shared/rights'
import { useStore } from '@/store'
import { type Id, sameId } from '@/store/records'
import { newPhoto } from '../../PhotoField'
import { attributesIn, withAnswers } from '../../values'
import { useDesignations } from './DesignationField'
import { fields } from './fields'
import {
  allTexts,
  failureOf,
  incomplete,
  mayNotUpdate,
  plain,
  type StaffRecord,
  type StaffValues,
  saveStaff,
  useStoredStaff,
} from './staffValues'

export interface StaffFormParams {
  id?: Id
  hasUpdateAccess?: boolean
}

interface Values extends StaffValues {
  /** The attributes as the user has answered them. */
  answers?: Attribute[]
  /** The designation whose attributes a new member is asked for; it outlasts "Reset". */
  askedFor?: Id
}

const empty: Values = { ...allTexts(''), image: '', picked: [] }

/** Adds a member of the staff, or changes the one with `id`. */
export function useStaffForm({ id, hasUpdateAccess }: StaffFormParams, onSaved: () => void) {
  const isAdmin = useStore(state => state.UserReducer.isAdmin)
  const designations = useDesignations()
  const stored = useStoredStaff(id)
  // Gives the id as the list has it, or undefined for a designation that is not on offer. While
  // the list is empty no form is complete.
  const offered = (designation?: Id | null) => designations.find(each => sameId(each.id, designation))?.id
  const isComplete = (values: Values) =>
    filled(values, ...requiredIn(fields)) && offered(values.designation) !== undefined

  const form = useForm<Values, StaffRecord>({
    start: empty,
    stored,
    from: record => ({ ...startOf(fields, { ...plain(record) }), image: record.image }),
    tests: [[incomplete, values => !isComplete(values)]],
    // `OtherConfigs` is declared further down, so this function may run only after the hook has
    // got that far, never while `useForm` is being called.
    save: values =>
      saveStaff(id, values, newPhoto(values.image), {
        other_attributes_data: OtherConfigs && JSON.stringify(OtherConfigs),
      }),
    ok: onSaved,
    fail: failureOf(id),
  })
  const { values, set } = form

  // Stored attributes are never replaced, and those that can't be read are left as they are.
  const kept = attributesIn(stored.data?.other_attributes_data)
  // An edit goes by the stored designation, even after another is picked; a new member goes by the
  // last one chosen.
  const designation_id = id ? offered(stored.data?.designation) : values.askedFor
  // Only an empty `kept` lets the request go out: undefined differs from 0 as well, so unreadable
  // attributes fetch nothing. A new member needs no designation for it, but an edit does.
  const asked = useRecord<Attribute[]>(
    () => Services.getDesignationAttributeListJsonAdmin({ designation_id }),
    {
      key: designation_id,
      skip: kept?.length !== 0 || (Boolean(id) && designation_id === undefined),
    },
  )
  // A filled `kept` gives way to the answers once there are some. An undefined one stays
  // undefined, and the request then carries no attributes.
  const OtherConfigs: Attribute[] | undefined =
    kept?.length === 0 ? withAnswers(listOf(asked.data), values.answers) : kept && (values.answers ?? kept)

  return {
    ...form,
    designations,
    asked,
    attributes: OtherConfigs ?? [],
    saved: stored.data?.documents,
    designation: offered(values.designation),
    choose: (designation: Id) => set({ designation, askedFor: designation }),
    isEmpty: sameValues(empty, values),
    reset: () => set(empty),
    // The missing right is reported only for a complete form. An incomplete edit goes on to
    // `form.submit`, whose own test reports the gaps.
    submit: () =>
      id && isComplete(values) && !isAdmin && !hasUpdateAccess ? accessMessage(mayNotUpdate) : form.submit(),
  }
}
