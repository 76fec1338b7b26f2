import { StyleSheet } from 'react-native'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { FileButton } from '@/components/buttons/FileButton'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { isOn } from '@/shared/flags'
import { type Amount, paise, price } from '@/shared/money'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'
import { PayButton } from '../PayButton'

export interface DaycareBill {
  student_day_care_bill_id: Id
  bill_no?: Id | null
  category_name?: string | null
  bill_type?: Id | null
  month?: string | null
  due_date?: number | string | null
  net_amount?: Amount
  receipt_file?: string | null
}

const frequencies: Record<string, string | undefined> = { 1: 'Monthly', 2: 'Quarterly' }

interface Props {
  bill: DaycareBill
  isPaid: boolean
  onPay(): unknown
  onDownload(): void
}

export const BillCard = ({ bill, isPaid, onPay, onDownload }: Props) => (
  <RowCard style={styles.card}>
    <Facts
      blank="N/A"
      lines={[
        ['Bill No', bill.bill_no],
        ['Category', bill.category_name],
        ['Bill Frequency', frequencies[`${bill.bill_type}`]],
        ['Bill Month', bill.month],
        !isPaid && isOn(bill.due_date) && ['Due Date', UnixToDate(bill.due_date, 'dat')],
        [
          'Amount',
          isFilled(bill.net_amount) && (
            <Text key="amount" kind="amount">
              {price(bill.net_amount)}
            </Text>
          ),
        ],
      ]}
    />
    {isPaid
      ? isFilled(bill.receipt_file) && <FileButton title="Download Receipt" onPress={onDownload} />
      : paise(bill.net_amount) > 0 && (
          <PayButton fee={{ moduleId: '4', recordId: bill.student_day_care_bill_id }} onPay={onPay} />
        )}
  </RowCard>
)

const styles = StyleSheet.create({ card: { gap: Space.medium } })
