/*
 * Draws a year's receipts as numbered lines with the way of payment, the amount and the day, or a
 * note when there are none. A download button ends a line only if its receipt has a file.
 */
import { isFilled } from '@/components/blocks/isFilled'
import { DownloadButton } from '@/components/buttons/DownloadButton'
import { useDownload } from '@/components/files/useDownload'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { price } from '@/shared/money'
import { FeeLine } from '../FeeLine'
import { RuledCard } from '../RuledCard'
import { DateBadge } from './DateBadge'
import { type Receipt, rowNumber } from './feeRecord'

export function FeeReceiptList({ data }: { data: Receipt[] }) {
  // Stays above the early return: React needs the same hooks on each render, and the list may go
  // from empty to filled while mounted.
  const download = useDownload('File Downloaded Successfully')
  if (data.length === 0) return <EmptyComponent />
  return (
    <RuledCard>
      {data.map(({ payment_mode, total_collect_amount, receipt_date, receipt_file }, position) => (
        <FeeLine
          key={rowNumber(position)}
          number={rowNumber(position)}
          end={isFilled(receipt_file) && <DownloadButton onPress={() => download(receipt_file)} />}
        >
          <Text kind="caption" tone="school">
            {payment_mode}
          </Text>
          <Text kind="amount">{price(total_collect_amount)}</Text>
          <DateBadge status="good" text={UnixToDate(receipt_date, 'dat')} />
        </FeeLine>
      ))}
    </RuledCard>
  )
}
