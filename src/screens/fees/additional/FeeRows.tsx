import { StyleSheet } from 'react-native'
import { isFilled } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { DownloadButton } from '@/components/buttons/DownloadButton'
import { Text } from '@/components/Text'
import { endOfDay, UnixToDate } from '@/shared/dates'
import { isOn } from '@/shared/flags'
import { price } from '@/shared/money'
import { Space } from '@/shared/space'
import { indexNumber } from '@/shared/text'
import { FeeLine } from '../FeeLine'
import { PayButton } from '../PayButton'
import { moduleOf, nameOf, type PaidFee, type PendingFee } from './bills'

interface Props<Fee> {
  fee: Fee
  position: number
  onPress(): unknown
}

const Day = ({ caption, seconds }: { caption: string; seconds: unknown }) => (
  <Text kind="detail">{`${caption}${UnixToDate(seconds, 'dat')}`}</Text>
)

/** A fee may be paid until the end of its day. */
function DueDay({ seconds }: { seconds: unknown }) {
  const isOverdue = endOfDay(Number(seconds) * 1000).getTime() < Date.now()
  return (
    <Text kind="detail" tone={isOverdue ? 'bad' : 'quiet'}>
      {`Due date : ${UnixToDate(seconds, 'dat')}${isOverdue ? ' (overdue)' : ''}`}
    </Text>
  )
}

export const PendingRow = ({ fee, position, onPress }: Props<PendingFee>) => (
  <RowCard>
    <FeeLine
      number={indexNumber(position + 1)}
      end={<PayButton fee={{ moduleId: moduleOf(fee), recordId: fee.id }} onPay={onPress} />}
    >
      <Text kind="amount">{price(fee.amount)}</Text>
    </FeeLine>
    <Text kind="label" style={styles.name}>{`Name : ${nameOf(fee)}`}</Text>
    {isOn(fee.start_date) && <Day caption="Bill date : " seconds={fee.start_date} />}
    {isOn(fee.due_date) && <DueDay seconds={fee.due_date} />}
  </RowCard>
)

export const PaidRow = ({ fee, position, onPress }: Props<PaidFee>) => (
  <RowCard>
    <FeeLine
      number={indexNumber(position + 1)}
      end={isFilled(fee.download_link) && <DownloadButton onPress={onPress} />}
    >
      <Text kind="amount">{price(fee.amount)}</Text>
    </FeeLine>
    <Text kind="label" style={styles.name}>{`Name : ${fee.fee_name ?? ''}`}</Text>
    <Day caption="Bill date : " seconds={fee.bill_date} />
    {isOn(fee.receipt_date) && <Day caption="Receipt date : " seconds={fee.receipt_date} />}
  </RowCard>
)

const styles = StyleSheet.create({ name: { marginTop: Space.tiny } })
