import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { DropdownWithLable } from '@/components/menus/DropdownWithLable'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { type Amount, paise } from '@/shared/money'
import { listOf } from '@/shared/replies'
import { Radius, Space } from '@/shared/space'
import { indexNumber } from '@/shared/text'
import type { Id } from '@/store/records'
import { FeeLine } from '../FeeLine'
import { RuledCard } from '../RuledCard'
import type { FeeHead, Instalment } from './feeRecord'

interface Props {
  schedule: Instalment[]
  /** The fee heads, the discount and the total of the whole year. */
  data?: FeeHead[] | null
  discount?: Amount
  total?: Amount
}

const inr = (amount: Amount) => `INR ${amount ?? 0}`

/** What the year's fees, or one instalment of them, are made of. Nothing is computed here. */
export function InstalmentBreakdown({ schedule, data, discount, total }: Props) {
  const all = { id: 'all' as Id, label: 'All', heads: data, discount, total }
  const entries = [
    all,
    ...schedule
      .filter(({ installment_amount }) => paise(installment_amount) > 0)
      .map(instalment => ({
        id: instalment.student_fee_schedule_id,
        label: `Installment-${instalment.installment_no}`,
        heads: instalment.schedule_deduct,
        discount: instalment.student_discount_amount,
        total: instalment.total_installment_amount || 0,
      })),
  ]
  const [chosen, setChosen] = useState(all.id)
  const shown = entries.find(({ id }) => id === chosen) ?? all
  return (
    <View style={styles.parts}>
      <DropdownWithLable
        Placeholder="Select Installment"
        label={shown.label}
        dropDownData={entries}
        onValueChange={({ id }) => setChosen(id)}
      />
      <View style={styles.heads}>
        <ScrollView
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.shadowRoom}
        >
          <RuledCard>
            {listOf(shown.heads).map(({ fee_type, amount }, position) => (
              <FeeLine
                key={indexNumber(position)}
                number={indexNumber(position + 1)}
                end={
                  <Text kind="amount" tone="school">
                    {inr(amount)}
                  </Text>
                }
              >
                <Text kind="name">{fee_type}</Text>
              </FeeLine>
            ))}
          </RuledCard>
        </ScrollView>
      </View>
      {!!shown.discount && shown.discount !== '0' && (
        <RuledCard>
          <FeeLine
            number={<AppSvgIcon name="discuntSvg" fill={inkOf()} />}
            end={
              <Text kind="amount" tone="bad">
                {inr(shown.discount)}
              </Text>
            }
          >
            <Text kind="name">Discount</Text>
          </FeeLine>
        </RuledCard>
      )}
      {!!total && (
        <View style={[styles.total, { backgroundColor: Colors.themeColor }]}>
          <Text kind="name" tone="onSchool">
            Total Payable
          </Text>
          <Text kind="amount" tone="onSchool">
            {inr(shown.total)}
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  parts: { flexShrink: 1, gap: Space.medium },
  heads: { flexShrink: 1, margin: -Space.small },
  shadowRoom: { padding: Space.small },
  total: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Space.medium,
    padding: Space.large,
    borderRadius: Radius.card,
  },
})
