import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { TickBox } from '@/components/buttons/TickBox'
import { Text, TextInput } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { price, rupees } from '@/shared/money'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { inkFor, TextKinds } from '@/shared/textKinds'
import { fullAmount, isAdjustable, nameOf, type PreAdmissionFeeItem } from './seatFee'

interface Props {
  fee: PreAdmissionFeeItem
  /** Only the chosen row has them. */
  chosen?: { amount: string; message?: string }
  onChoose(): void
  onType(text: string): void
  onLeave(): void
}

export function SeatFeeRow({ fee, chosen, onChoose, onType, onLeave }: Props) {
  const hasField = chosen && isAdjustable(fee)
  return (
    <View style={styles.place}>
      <View style={[styles.row, chosen && { borderColor: inkOf(), backgroundColor: Colors.lightBlue }]}>
        <Press
          accessibilityRole="radio"
          accessibilityState={{ checked: Boolean(chosen) }}
          onPress={onChoose}
          style={styles.choice}
        >
          <TickBox radio checked={Boolean(chosen)} />
          <Text kind="name" style={styles.name}>
            {nameOf(fee)}
          </Text>
          <Text kind="amount">{hasField ? '₹' : price(rupees(fullAmount(fee)))}</Text>
        </Press>
        {hasField && (
          <TextInput
            accessibilityLabel="Amount"
            placeholder="Amount"
            keyboardType="numeric"
            returnKeyType="done"
            value={chosen.amount}
            onChangeText={onType}
            onBlur={onLeave}
            style={[styles.field, !!chosen.message && styles.wrong]}
          />
        )}
      </View>
      {!!chosen?.message && (
        <View style={styles.message}>
          <AppSvgIcon name="Warning" customsize size={16} fill={inkFor('bad')} />
          <Text kind="detail" tone="bad" role="alert" style={styles.name}>
            {chosen.message}
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  place: { gap: Space.small },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    paddingRight: Space.large,
    borderWidth: 1,
    borderColor: Colors.borderLineColor,
    borderRadius: Radius.card,
    backgroundColor: Colors.white,
  },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    minHeight: 68,
    paddingLeft: Space.large,
    paddingVertical: Space.small,
  },
  name: { flex: 1 },
  field: {
    ...TextKinds.amount,
    width: 96,
    height: 44,
    paddingHorizontal: Space.small,
    textAlign: 'right',
    borderWidth: 1,
    borderColor: Colors.BorderColorFirst,
    borderRadius: Radius.small,
    backgroundColor: Colors.white,
  },
  wrong: { borderColor: StatusColors.bad.ink },
  message: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
})
