import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { ProgressBar } from '@/components/base/ProgressBar'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { price, rupees } from '@/shared/money'
import { Space } from '@/shared/space'
import { FeeLine } from '../FeeLine'
import { PayButton } from '../PayButton'
import { RuledCard } from '../RuledCard'
import { DateBadge } from './DateBadge'
import { type Instalment, isSettled, rowNumber, sharePaid } from './feeRecord'

interface Props {
  data: Instalment[]
  /** The school takes payments online. */
  canPay: boolean
  onPay(instalment: Instalment): unknown
}

/** An instalment of nothing has no row, but keeps its number. */
export function InstalmentList({ data, canPay, onPay }: Props) {
  if (data.length === 0) return <EmptyComponent />
  return (
    <RuledCard>
      {data.map(
        (instalment, position) =>
          `${instalment.installment_amount}` !== '0' && (
            <InstalmentRow
              key={instalment.student_fee_schedule_id}
              instalment={instalment}
              number={rowNumber(position)}
              canPay={canPay}
              onPay={() => onPay(instalment)}
            />
          ),
      )}
    </RuledCard>
  )
}

interface RowProps {
  instalment: Instalment
  number: string
  canPay: boolean
  onPay(): unknown
}

function InstalmentRow({ instalment, number, canPay, onPay }: RowProps) {
  const { student_fee_schedule_id, total_installment_amount, due_date } = instalment
  const isOpen = !isSettled(instalment)
  const share = sharePaid(instalment)
  const end = (
    <View style={styles.end}>
      {share > 0 && (
        <View style={styles.share}>
          <Text kind="caption" align="right">{`${share}% Paid`}</Text>
          <ProgressBar percent={share} />
        </View>
      )}
      {isOpen && canPay && (
        <PayButton fee={{ moduleId: '6', recordId: student_fee_schedule_id }} onPay={onPay} />
      )}
    </View>
  )
  return (
    // It holds a button, so it is none itself.
    <Press accessibilityRole="none" accessible={!(isOpen && canPay)} fade={0.7} onPress={onPay}>
      <FeeLine number={number} end={end}>
        <Text kind="amount">{price(rupees(total_installment_amount))}</Text>
        {isOpen && Number(due_date) > 0 && <DateBadge status="bad" text={UnixToDate(due_date, 'dat')} />}
      </FeeLine>
    </Press>
  )
}

const styles = StyleSheet.create({ end: { minWidth: 100, gap: Space.small }, share: { gap: Space.tiny } })
