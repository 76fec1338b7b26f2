/*
 * Turns fee amounts into a card with a ring for the collected share and a legend of the amounts.
 * Numbers and texts alike pass through `numberOf`, so the percentage and the written amounts rest
 * on the same values. The user's type and the discount setting come from the store, and the card
 * is drawn again when either changes.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text'
import { textH, w } from '@/shared/frame'
import { price, rupees } from '@/shared/money'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { intoShortForm } from '@/shared/text'
import { useStore } from '@/store'
import { Legend } from './Legend'
import { Ring } from './Ring'

export interface FeeFigures {
  total_fee?: number | string
  collect_fee?: number | string
  pending_fee?: number | string
  discount?: number | string
}

interface Props {
  text1: string
  Data?: FeeFigures
  style?: StyleProp<ViewStyle>
  /** Shows the discount whatever the school's setting says to parents. */
  admin?: boolean
}

/** Amounts may come as texts such as "1500.50". */
const numberOf = (amount?: number | string) => {
  // `parseFloat` stops at the first character that doesn't fit, so amounts must come without
  // thousands separators. A missing amount becomes the text "undefined" and then NaN, which the
  // next line turns into 0.
  const value = Number.parseFloat(String(amount))
  return Number.isFinite(value) ? value : 0
}
const amountText = (amount?: number | string) => {
  const value = numberOf(amount)
  // Exactly 10,000,000 is still written in full; the short form begins above it.
  return price(value > 10_000_000 ? intoShortForm(value) : rupees(value))
}

function collectedPercent({ total_fee, collect_fee }: FeeFigures) {
  const total = numberOf(total_fee)
  // A total that is missing, 0 or negative gives 0 instead of a division by zero. The result isn't
  // capped: 66000 of 60000 gives 110, which the text shows while the ring is simply full.
  return total > 0 ? Math.round((numberOf(collect_fee) * 100) / total) : 0
}

/** How much of the fees has been paid, and the amounts behind it. */
export function PieChartX({ text1, Data, style, admin }: Props) {
  // Both reads of the store stand before the early return, as React needs the same hooks in the
  // same order at every rendering.
  const isStudent = useStore(state => state.UserReducer.userData.userType === 'lv_student')
  const showsDiscount = useStore(state => state.CommonCMPTReducer.discount_fee_receipt)
  // An object without amounts passes this check and shows zeros.
  if (!Data || typeof Data !== 'object')
    return (
      <View style={[styles.card, style]}>
        <Text kind="heading" style={styles.title}>
          {text1}
        </Text>
        <Text kind="detail" align="center" style={styles.nothing}>
          No data available
        </Text>
      </View>
    )

  const percent = collectedPercent(Data)
  // The labels are the legend's keys, so they must differ. `drawn` below has to equal the label of
  // the collected row, or every dot would be hollow.
  const rows = [
    { label: strings.total_fee, value: amountText(Data.total_fee) },
    { label: strings.collected_fee, value: amountText(Data.collect_fee) },
    { label: strings.pending_fee, value: amountText(Data.pending_fee) },
  ]
  // Added last, so the other rows keep their places with or without it.
  if (admin || showsDiscount) rows.push({ label: strings.discount, value: amountText(Data.discount) })
  return (
    <View style={[styles.card, style]}>
      <Text kind="heading" style={styles.title}>
        {text1}
      </Text>
      <View style={styles.row}>
        <Ring percent={percent} size={Math.min(textH(14), w(30))}>
          <Text kind="title">{percent}%</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit kind="caption">
            {isStudent ? 'Fees Paid' : strings.collected}
          </Text>
        </Ring>
        <View style={styles.legend}>
          <Legend rows={rows} drawn={strings.collected_fee} />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: Space.large, padding: Space.large, borderRadius: Radius.card },
  title: { alignSelf: 'flex-start' },
  // The amounts go below the ring where they have no room beside it.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    gap: Space.medium,
  },
  legend: { flexGrow: 1, maxWidth: '100%' },
  nothing: { paddingVertical: Space.huge },
})
