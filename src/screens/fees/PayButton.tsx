import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { usePaid } from '@/components/payments/usePaid'
import type { Fee } from '@/payments/payment'
import { mayOrder } from '@/payments/unsettled'

interface Props {
  fee: Fee
  title?: string
  onPay(): unknown
}

const look = { height: 44, minWidth: 100, marginVertical: 0 }

/** Offers to pay a fee, unless that has been done and the school has yet to record it: a press asks once more then. */
export function PayButton({ fee, title = 'Pay now', onPay }: Props) {
  const isPaid = usePaid()

  if (isPaid(fee)) return <QuietButton {...look} title="Payment sent" onPr={() => mayOrder(fee)} />
  return <SubmitButton {...look} title={title} onPr={onPay} />
}
