/*
 * Shows one receipt as a numbered card with its facts and two icon actions. It keeps no state and
 * makes no request: downloading, emailing and settling are callbacks from whatever renders it.
 * Where awaitsClearing holds for the receipt, the cheque buttons appear below the facts, and the
 * chosen outcome goes straight to onSettle.
 */
import { StyleSheet, View } from 'react-native'
import { Facts } from '@/components/blocks/Facts'
import { RowCard } from '@/components/blocks/RowCard'
import { IconPress } from '@/components/headers/IconPress'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { ChequeButtons } from './ChequeButtons'
import { awaitsClearing, type ChequeOutcome, type CollectionReportRow, linesOf } from './receipts'

interface Props {
  receipt: CollectionReportRow
  /**
   * Counted from zero; the card adds one, so position 0 is shown as 1.
   */
  position: number
  onSettle(outcome: ChequeOutcome): unknown
  onDownload(): void
  onEmail(): void
}

export function ReceiptCard({ receipt, position, onSettle, onDownload, onEmail }: Props) {
  // The facts are taken by name, so their order on the card is set by the array given to Facts,
  // not by linesOf.
  const { number, amount, date, mode, remark, cheque, status } = linesOf(receipt, 'dat')
  return (
    <RowCard style={styles.card}>
      <View style={styles.top}>
        <IndexNumberComponent index={position + 1} />
        <View style={styles.actions}>
          <IconPress name="Download receipt" onPress={onDownload}>
            <AppSvgIcon name="DOWNLOAD" fill={inkOf()} />
          </IconPress>
          <IconPress name="Email receipt" onPress={onEmail}>
            <AppSvgIcon name="MailX" fill={inkOf()} />
          </IconPress>
        </View>
      </View>
      <Facts lines={[number, amount, date, mode, remark, cheque, status]} />
      {awaitsClearing(receipt) && (
        <View>
          <Text kind="detail">Cheque Status :</Text>
          <ChequeButtons onSettle={onSettle} />
        </View>
      )}
    </RowCard>
  )
}

const styles = StyleSheet.create({
  card: { gap: Space.small },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  actions: { flexDirection: 'row', gap: Space.small },
})
