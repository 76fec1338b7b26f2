/*
 * Draws instalments as numbered lines, each with its amount, a date badge and an ending that
 * depends on its status. The list itself ends paid rows with a receipt link and leaves the others
 * to renderOpen. The payable variant is the same list with fixed rows and a pay button passed in
 * that way.
 */
import type { ReactNode } from 'react'
import { Press } from '@/components/base/Press'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { FeeLine } from '../FeeLine'
import { RuledCard } from '../RuledCard'
import { DateBadge } from '../year/DateBadge'
import { rowNumber } from '../year/feeRecord'

interface Row {
  amount: string
  date: string
  /** "paid", "processing", or anything else for pending. */
  status: string
}

/**
 * ViewRC is called without the row, so the caller isn't told whose receipt was pressed. Without
 * renderOpen an unpaid row simply has no ending.
 */
interface Props {
  data: Row[]
  ViewRC(): void
  /** What ends a row that isn't paid. */
  renderOpen?(row: Row): ReactNode
}

/** The layout of a list of instalments. */
export const SampleInstalmentList = ({ data, ViewRC, renderOpen }: Props) => (
  <RuledCard>
    {data.map((row, position) => (
      <FeeLine
        key={rowNumber(position)}
        number={rowNumber(position)}
        end={
          row.status === 'paid' ? (
            <Press hitSlop={12} onPress={ViewRC}>
              <Text kind="label" tone="school">
                View Reciept
              </Text>
            </Press>
          ) : (
            renderOpen?.(row)
          )
        }
      >
        <Text kind="amount">{`INR ${row.amount}`}</Text>
        <DateBadge
          text={row.date}
          status={row.status === 'paid' ? 'good' : row.status === 'processing' ? 'bad' : 'neutral'}
        />
      </FeeLine>
    ))}
  </RuledCard>
)

/**
 * Neither row is paid, so both reach renderOpen: the first shows the button enabled, the second
 * disabled.
 */
const payable: Row[] = [
  { amount: '12500', date: '10 October', status: 'processing' },
  { amount: '12500', date: '10 January', status: 'pending' },
]

export const SamplePayableInstalmentList = ({
  ViewRC,
  Go,
}: {
  /**
   * Required by the list's props, though with the fixed rows above no receipt link is drawn.
   */
  ViewRC(): void
  Go(route: 'Payement'): void
}) => (
  <SampleInstalmentList
    data={payable}
    ViewRC={ViewRC}
    renderOpen={({ status }) => (
      <SubmitButton
        title="Pay Now"
        height={44}
        disabled={status !== 'processing'}
        onPr={() => Go('Payement')}
      />
    )}
  />
)
