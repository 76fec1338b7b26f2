import { StyleSheet, View } from 'react-native'
import { Facts } from '@/components/blocks/Facts'
import { RowCard } from '@/components/blocks/RowCard'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { datediff } from '@/shared/dates'
import { type Amount, price } from '@/shared/money'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'

export interface FamilyPlan {
  id: Id
  name?: string
  rate?: Amount
  days?: Id
  /** 1 is the family's active plan, 2 a previous one, 0 any other. */
  status?: Id
  end_date?: Id | null
}

export function CurrentPlan({ plan }: { plan: FamilyPlan }) {
  const end = Number(plan.end_date) * 1000
  return (
    <View style={[styles.current, { backgroundColor: Colors.themeColor }]}>
      <View style={styles.texts}>
        <Text kind="heading" tone="onSchool">
          Current Plan
        </Text>
        <Text
          kind="detail"
          tone="onSchool"
        >{`Remaining Days: ${end ? datediff(Date.now(), end) : '--'}`}</Text>
        <Text kind="detail" tone="onSchool">{`Total Days: ${plan.days ?? '--'}`}</Text>
      </View>
      <View style={styles.end}>
        <Text kind="amount" tone="onSchool">{`INR ${plan.rate ?? '--'}`}</Text>
        <View style={styles.activated}>
          <Text kind="label" tone="school">
            Activated
          </Text>
        </View>
      </View>
    </View>
  )
}

interface Props {
  plan: FamilyPlan
  /** The words on its button. */
  action: string
  /** Without it the button is grey. */
  onPress?: () => unknown
}

export const PlanCard = ({ plan, action, onPress }: Props) => (
  <RowCard>
    <View style={styles.texts}>
      <Text kind="name">{nameFormater(plan.name)}</Text>
      <Text kind="title" tone="school">
        {price(plan.rate)}
      </Text>
      <Facts layout="below" blank="--" lines={[['Total Days', plan.days]]} />
    </View>
    <View style={styles.foot}>
      {onPress ? (
        <SubmitButton title={action} height={44} marginVertical={0} onPr={onPress} />
      ) : (
        <View style={styles.closed}>
          <Text kind="name" tone="neutral">
            {action}
          </Text>
        </View>
      )}
    </View>
  </RowCard>
)

const styles = StyleSheet.create({
  current: { flexDirection: 'row', gap: Space.medium, padding: Space.large, borderRadius: Radius.card },
  texts: { flexGrow: 1, flexShrink: 1, gap: Space.tiny },
  end: { alignItems: 'flex-end', justifyContent: 'space-between', gap: Space.small },
  activated: {
    paddingHorizontal: Space.large,
    paddingVertical: Space.small,
    borderRadius: Radius.round,
    backgroundColor: Colors.white,
  },
  foot: {
    marginTop: Space.small,
    paddingTop: Space.medium,
    borderTopWidth: 1,
    borderTopColor: Colors.lineColor,
  },
  closed: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.medium,
    backgroundColor: StatusColors.neutral.tint,
  },
})
