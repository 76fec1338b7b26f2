import { useReducer } from 'react'
import { StyleSheet, View } from 'react-native'
import { Facts } from '@/components/blocks/Facts'
import { RowCard } from '@/components/blocks/RowCard'
import { IconPress } from '@/components/headers/IconPress'
import { TextInput } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import type { Amount } from '@/shared/money'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'
import type { Id } from '@/store/records'

export interface AdditionalFeeAllocation {
  id: Id
  name?: string
  class_name?: string
  section_name?: string
  additional_fee_amount?: Amount
}

interface Props {
  allocation: AdditionalFeeAllocation
  /**
   * What was typed for each row. It lies outside the blocks, which go when they are scrolled away, and outside the
   * screen's state, so that a key draws one block only.
   */
  typed: Map<Id, string>
  onSave(amount: Amount): void
  onRemove(): void
}

/** One student's share of a fee. */
export function AllocationBlock({ allocation, typed, onSave, onRemove }: Props) {
  const [, redraw] = useReducer(count => count + 1, 0)
  const amount = typed.get(allocation.id) ?? allocation.additional_fee_amount ?? ''
  const name = allocation.name ?? ''
  const field = (
    <TextInput
      accessibilityLabel={`Amount of ${name}`}
      placeholder="Amount"
      keyboardType="numeric"
      value={`${amount}`}
      onChangeText={text => {
        typed.set(allocation.id, text)
        redraw()
      }}
      style={styles.field}
    />
  )
  return (
    <RowCard style={styles.block}>
      <Facts
        style={styles.facts}
        lines={[
          ['Name : ', name],
          ['Class : ', allocation.class_name],
          ['Section : ', allocation.section_name],
          ['Amount :', field],
        ]}
      />
      <View style={styles.buttons}>
        <IconPress name={`${name}: Deallocate`} onPress={onRemove}>
          <AppSvgIcon name="DeletIcon" fill={inkOf()} />
        </IconPress>
        <IconPress name={`${name}: Save amount`} onPress={() => onSave(amount)}>
          <AppSvgIcon name="SaveIcon" fill={inkOf()} />
        </IconPress>
      </View>
    </RowCard>
  )
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: Space.medium },
  facts: { flex: 1 },
  buttons: { justifyContent: 'space-between' },
  field: {
    ...TextKinds.label,
    height: 40,
    paddingHorizontal: Space.small,
    borderWidth: 1,
    borderColor: Colors.borderLineColor,
    borderRadius: Radius.small,
  },
})
