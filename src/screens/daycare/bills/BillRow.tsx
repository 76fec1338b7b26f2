/*
 * Draws one daycare bill as a numbered card with name, amount, phone, start date and hours. The
 * row knows nothing of tabs: the handlers it is given decide which buttons appear.
 */
import { StyleSheet, View } from 'react-native'
import { joinFilled } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { DownloadButton } from '@/components/buttons/DownloadButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'

/**
 * Amounts may come as text, number or null. They are printed as they are, with '--' for null or
 * undefined, so 0 still reads "Rs 0".
 */
type Amount = string | number | null

/**
 * Also what CollectBill receives as its route parameter; it relies on student_day_care_bill_id and
 * student_name.
 */
export interface DaycareBill {
  student_day_care_bill_id: Id
  student_name?: string
  father_mobile?: string
  from_date?: number | string
  /**
   * Text with its unit. Its spaces become non-breaking ones, so "12 hrs" moves to the next line as
   * a whole and is not split after the 12.
   */
  total_hour?: string
  net_amount?: Amount
  discount?: Amount
  charge?: Amount
  /**
   * Passed to the download on the paid tab.
   */
  receipt_file?: string
}

interface Props {
  bill: DaycareBill
  /** Counted from 1. */
  index: number
  /** For an approved bill. */
  onCollect?: () => void
  /** For a paid one. */
  onDownload?: () => void
}

/** A number stays on one line with its unit. */
const unbroken = (text?: string) => `${text ?? ''}`.replace(/ /g, '\u00a0')

/**
 * onDownload swaps discount and charge for the download button, as both share the same place on
 * the right. onCollect is independent of that and adds a button below the texts.
 */
export const BillRow = ({ bill, index, onCollect, onDownload }: Props) => (
  <RowCard style={styles.card}>
    <IndexNumberComponent index={index} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text kind="name">{nameFormater(bill.student_name, undefined, undefined, 10)}</Text>
        <Text kind="amount" tone="school">{`Rs ${bill.net_amount ?? '--'}`}</Text>
      </View>
      <View style={styles.line}>
        <View style={styles.texts}>
          <Text kind="detail">{bill.father_mobile}</Text>
          <Text kind="detail">
            {joinFilled([UnixToDate(bill.from_date, 'dat'), unbroken(bill.total_hour)])}
          </Text>
        </View>
        {onDownload ? (
          <DownloadButton onPress={onDownload} />
        ) : (
          <View style={styles.amounts}>
            <Text kind="caption">{`Discount : ${bill.discount ?? '--'}`}</Text>
            <Text kind="caption">{`Charge : ${bill.charge ?? '--'}`}</Text>
          </View>
        )}
      </View>
      {onCollect && (
        <SubmitButton title="Collect" width="50%" height={44} marginBottom={0} onPr={onCollect} />
      )}
    </View>
  </RowCard>
)

/**
 * The style `texts` is used twice, for the column beside the number and for the one within a line.
 * In both its flex makes long text wrap within the remaining width.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: Space.small },
  amounts: { alignItems: 'flex-end', justifyContent: 'space-evenly', gap: Space.tiny },
})
