/*
 * Draws the five required inputs of an expense for a form that lives elsewhere. The component
 * keeps no state: each input shows its value from `values` and reports a change through `set` with
 * just its own field. The caller supplies the wording and the loaded options.
 */
import { DateField } from '@/components/blocks/DateField'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import type { Form } from '@/components/blocks/useForm'
import type { Options } from '@/components/blocks/useOptions'
import type { Choice } from '@/store/records'
import type { ExpenseValues } from './expense'

type Wording = { label: string; placeholder: string }

interface Props {
  /**
   * Asking for these two members alone lets a form with further values, such as a remark, be
   * passed in as well.
   */
  form: Pick<Form<ExpenseValues>, 'values' | 'set'>
  words: Record<'name' | 'type' | 'mode' | 'amount', Wording>
  types: Options<Choice>
  modes: Options<Choice>
  /** The day of the payment counts from its midnight, not from the time of the pick. */
  startOfDay?: boolean
}

/**
 * The pickers store the id of the chosen option, not its name. The amount stays the text that was
 * typed, as the numeric keyboard alone doesn't turn it into a number.
 */
export const ExpenseFields = ({ form: { values, set }, words, types, modes, startOfDay }: Props) => (
  <>
    <TextField required {...words.name} value={values.name} onChangeText={name => set({ name })} />
    <PickerField
      required
      {...words.type}
      options={types}
      value={values.expenses_type_id}
      onPick={({ id }) => set({ expenses_type_id: id })}
    />
    <PickerField
      required
      {...words.mode}
      options={modes}
      value={values.payment_type}
      onPick={({ id }) => set({ payment_type: id })}
    />
    <DateField
      required
      label="Payment Date"
      placeholder="Select Payment Date"
      startOfDay={startOfDay}
      value={values.payment_date}
      onChange={payment_date => set({ payment_date })}
    />
    <TextField
      required
      {...words.amount}
      keyboardType="numeric"
      value={values.amount}
      onChangeText={amount => set({ amount })}
    />
  </>
)
