/*
 * Loads the designations found in the reply about the user and offers them in a picker that
 * reports the picked id alone.
 */
import { PickerField } from '@/components/blocks/PickerField'
import { type Options, useOptions } from '@/components/blocks/useOptions'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Choice, Id } from '@/store/records'

/** The designations that the user may give come with the user's own record. */
export const useDesignations = () =>
  useOptions<Choice>(async () => {
    // A reply without user data or designations gives an empty list, while its other members pass
    // on unchanged.
    const reply = await Services.getUserdata<{ user_data?: { designations?: Choice[] } }>()
    return { ...reply, data: reply.data?.user_data?.designations ?? [] }
  })

interface Props {
  options: Options<Choice>
  value: Id | null
  required?: boolean
  onChange(id: Id): void
}

/**
 * `onChange` is taken out of the spread because it wants an id, whereas the picker hands over the
 * whole choice.
 */
export const DesignationField = ({ onChange, ...field }: Props) => (
  <PickerField
    label={strings.designation}
    placeholder="Select Designation"
    onPick={({ id }) => onChange(id)}
    {...field}
  />
)
