import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph, type GlyphName } from '@/components/base/Glyph'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { textH } from '@/shared/frame'
import { price } from '@/shared/money'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { TextKinds } from '@/shared/textKinds'

/** As the service sent it; it is shown as it is. */
type Amount = number | string | null

interface Props {
  total_fee?: Amount
  pending_fee?: Amount
  paid_fee?: Amount
  layoutOverrides?: ViewStyle
  isGettingFeesStatuses?: boolean
}

const isThere = (amount?: Amount) => amount != null && amount !== '' && amount !== 0

/** What was to pay, what is due and what came in, side by side. */
export function FeeListing({
  total_fee,
  pending_fee,
  paid_fee,
  layoutOverrides,
  isGettingFeesStatuses,
}: Props) {
  if (isGettingFeesStatuses)
    return (
      <AppShadowView style={[styles.card, layoutOverrides]}>
        <ActivityIndicator color={inkOf()} accessibilityLabel="Loading" style={styles.wait} />
      </AppShadowView>
    )
  const hasTotal = total_fee != null && total_fee !== ''
  const isLong = [total_fee, pending_fee, paid_fee].some(amount => `${amount ?? ''}`.length > 9)
  return (
    <AppShadowView style={[styles.card, layoutOverrides]}>
      <Figure
        icon="cash"
        label={hasTotal ? strings.total : undefined}
        amount={total_fee}
        color={inkOf()}
        isLong={isLong}
      />
      {isThere(pending_fee) && (
        <Figure icon="wallet" label={strings.pending} amount={pending_fee} isLong={isLong} divided />
      )}
      {isThere(paid_fee) && (
        <Figure icon="walletFull" label={strings.paid} amount={paid_fee} isLong={isLong} divided />
      )}
    </AppShadowView>
  )
}

interface FigureProps {
  icon: GlyphName
  label?: string
  amount?: Amount
  color?: string
  /** The figures beside each other take one size. */
  isLong?: boolean
  divided?: boolean
}

const Figure = ({ icon, label, amount, color = Colors.blackColor, isLong, divided }: FigureProps) => (
  <View style={[styles.figure, isLong ? styles.fitted : styles.equal, divided && styles.divided]}>
    {label && (
      <View style={styles.label}>
        <Glyph name={icon} size={18} color={Colors.TextColorFirst} />
        <Text kind="detail" numberOfLines={1} style={styles.labelText}>
          {label}
        </Text>
      </View>
    )}
    <Text kind="amount" style={[isLong && styles.long, { color }]}>
      {price(amount)}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'center',
    marginVertical: Space.large,
    paddingVertical: Space.large,
  },
  figure: { alignItems: 'center', gap: Space.small },
  equal: { flex: 1, paddingHorizontal: Space.small },
  // A third of a small phone would break a whole school's sum.
  fitted: { flexGrow: 1, flexShrink: 1, paddingHorizontal: Space.tiny },
  // As high as the figures that come.
  wait: { height: textH(4.4) + 6 },
  divided: { borderLeftWidth: 1, borderLeftColor: Colors.borderLineColor },
  label: { flexDirection: 'row', alignItems: 'center', gap: Space.tiny },
  // The letters of some languages stand higher; the amounts keep one line.
  labelText: { flexShrink: 1, lineHeight: textH(2.5) },
  long: { fontSize: TextKinds.detail.fontSize },
})
