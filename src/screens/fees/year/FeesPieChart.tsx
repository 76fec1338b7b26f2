/*
 * Draws a year's fees as a ring with the total in its middle, a legend beside it and a link to the
 * fee structure. Ring and legend are made from one list of slices, so their colours and order
 * agree. The ring takes plain numbers, while the legend and the middle take formatted prices. The
 * component loads nothing and works on the record it is given.
 */
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { Legend } from '@/components/home/Legend'
import { Pie } from '@/components/home/Pie'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { paise, price, rupees } from '@/shared/money'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import { type FeeRecord, whole } from './feeRecord'

/**
 * The ring's width, which together with the legend's basis decides when the two no longer fit side
 * by side.
 */
const size = 120
/** What the longest line of the legend needs; a narrower phone has it below the ring. */
const legendWidth = 190

/** What of a year's fees has been paid and what is open. */
export function FeesPieChart({ fees, onStructure }: { fees: FeeRecord; onStructure(): void }) {
  // A setting from the store decides whether the discount is shown. Without it the slice is left
  // out altogether, so neither the ring nor the legend mentions it.
  const showsDiscount = useStore(state => state.CommonCMPTReducer.discount_fee_receipt)
  // The order here is the order in both ring and legend. The discount is last, so switching it on
  // or off doesn't move the others.
  const slices = [
    { label: strings.collected_fee, value: whole(fees.paid), color: Colors.Collected_Fees },
    { label: strings.pending, value: whole(fees.pending), color: Colors.pending_Fees },
    { label: strings.late_fees, value: whole(fees.late_fee), color: Colors.late_Fees },
    ...(showsDiscount
      ? [{ label: strings.discount, value: whole(fees.discount), color: Colors.Discount_Fees }]
      : []),
  ]
  // The late fee comes on top of the year's total. The sum is made in paise, where whole numbers
  // add up exactly, and divided by 100 only at the end: 2690000 + 5025 = 2695025 gives 26950.25.
  // An amount that can't be read as a number counts as 0, so it doesn't turn the whole sum into
  // NaN.
  const total = ((paise(fees.total) || 0) + (paise(fees.late_fee) || 0)) / 100
  return (
    <AppShadowView style={styles.card}>
      <Text kind="heading">Total Fees</Text>
      <View style={styles.row}>
        <View>
          <Pie slices={slices} size={size} hole={44} />
          <View style={styles.hole}>
            <Text kind="caption">INR</Text>
            <Text kind="label" tone="quiet" numberOfLines={1} adjustsFontSizeToFit>
              {price(rupees(total))}
            </Text>
          </View>
        </View>
        <View style={styles.legend}>
          <Legend
            rows={slices.map(slice => ({
              ...slice,
              label: `${slice.label}\u00a0: `,
              value: price(slice.value),
            }))}
          />
        </View>
      </View>
      <Press onPress={onStructure} style={styles.link}>
        <Text kind="label" tone="school" style={styles.underlined}>
          View structure
        </Text>
      </Press>
    </AppShadowView>
  )
}

/**
 * The row wraps as soon as it is narrower than the ring's 120, the gap and the legend's 190
 * together; the legend then grows to the full width below. The hole is laid over the whole ring
 * and centres its text there, with padding to keep a long total off the coloured band.
 */
const styles = StyleSheet.create({
  card: { padding: Space.large, paddingBottom: Space.tiny, borderRadius: Radius.card },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.medium,
    marginTop: Space.small,
  },
  hole: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: Space.large },
  legend: { flexGrow: 1, flexBasis: legendWidth },
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44 },
  underlined: { textDecorationLine: 'underline' },
})
