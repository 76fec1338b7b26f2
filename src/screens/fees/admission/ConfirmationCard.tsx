import { StyleSheet, View } from 'react-native'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { DownloadButton } from '@/components/buttons/DownloadButton'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { ReadMoreComponent } from '@/components/lists/ReadMoreComponent'
import { usePaid } from '@/components/payments/usePaid'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { isOn } from '@/shared/flags'
import { price } from '@/shared/money'
import { Space } from '@/shared/space'
import { PayButton } from '../PayButton'
import { type AdmissionConfirmation, awaitsPayment, badgeOf, isPending } from './confirmation'

interface Props {
  offer: AdmissionConfirmation
  onPay(): unknown
  onConfirm(): unknown
  onReject(): unknown
  onDownload(): void
}

const button = { height: 44, marginVertical: 0 }

export function ConfirmationCard({ offer, onPay, onConfirm, onReject, onDownload }: Props) {
  const fee = { moduleId: '12', recordId: offer.id }
  const isPaid = usePaid()
  return (
    <RowCard style={styles.card}>
      <View style={styles.row}>
        <Text kind="name" tone="school" style={styles.wide}>
          {offer.name}
        </Text>
        <StatusBadge {...badgeOf(offer)} />
        {isFilled(offer.receipt_file) && <DownloadButton onPress={onDownload} />}
      </View>
      <Facts
        lines={[
          ['Added By: ', offer.added_by],
          ['Note: ', offer.message],
          offer.allow_payment === 'yes' && ['Amount: ', price(offer.amount)],
        ]}
      />
      <Text kind="detail">{`${UnixToDate(offer.start_date, 'dat')} | ${UnixToDate(offer.end_date, 'dat')}`}</Text>
      {isFilled(offer.description) && (
        <ReadMoreComponent msg="Description">{offer.description}</ReadMoreComponent>
      )}
      {isPending(offer) && (
        <View style={styles.row}>
          {!awaitsPayment(offer) && (
            <View style={styles.wide}>
              <SubmitButton {...button} title="Confirm" onPr={onConfirm} />
            </View>
          )}
          {awaitsPayment(offer) && isOn(offer.pay_btn) && (
            <View style={styles.wide}>
              <PayButton title="Pay" fee={fee} onPay={onPay} />
            </View>
          )}
          {!isPaid(fee) && (
            <View style={styles.wide}>
              <QuietButton {...button} title="Reject" onPr={onReject} />
            </View>
          )}
        </View>
      )}
    </RowCard>
  )
}

const styles = StyleSheet.create({
  card: { gap: Space.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  wide: { flex: 1 },
})
