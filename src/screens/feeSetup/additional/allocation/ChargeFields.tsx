import { StyleSheet, View } from 'react-native'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { type Options, useOptions } from '@/components/blocks/useOptions'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Services } from '@/services'
import type { Amount } from '@/shared/money'
import { Space } from '@/shared/space'
import type { Choice, Id } from '@/store/records'

/** One additional fee that a student is about to be given. */
export interface Charge {
  key: number
  category_id?: Id
  fee_id: Id
  /** As typed, or as the fee's list gave it. */
  amount: string | number
}

interface Props {
  charge: Charge
  categories: Options<Choice>
  year: Id
  onChange(part: Partial<Charge>): void
  onDelete(): void
  onAdd(): void
}

export function ChargeFields({ charge, categories, year, onChange, onDelete, onAdd }: Props) {
  const { category_id } = charge
  const fees = useOptions<Choice & { amount?: Amount }>(
    Services.additionalFeesDropdownAdmin,
    category_id === undefined ? null : { category_id, year },
  )
  return (
    <View style={styles.fields}>
      <PickerField
        label="Category"
        placeholder="Select Category"
        options={categories}
        value={category_id}
        onPick={({ id }) => onChange({ category_id: id, fee_id: '', amount: '' })}
      />
      <PickerField
        label="Additional Fee"
        placeholder="Select Category"
        options={fees}
        value={charge.fee_id}
        onPick={({ id, amount }) => onChange({ fee_id: id, amount: amount ?? '' })}
      />
      <TextField
        label="Amount"
        placeholder="Enter Amount"
        keyboardType="numeric"
        value={`${charge.amount}`}
        onChangeText={amount => onChange({ amount })}
      />
      <View style={styles.buttons}>
        <QuietButton title="Delete" flex={1} onPr={onDelete} />
        <SubmitButton title="Assign" flex={1} onPr={onAdd} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  fields: { gap: Space.large },
  buttons: { flexDirection: 'row', gap: Space.medium },
})
