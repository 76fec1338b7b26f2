/*
 * Draws a floating card with two rows. The upper one puts the facts of the bus beside a column of
 * three stops, the lower one holds two icon buttons and a wide one. Texts and places are fixed
 * here; only the two icon buttons report back, through the callbacks of the caller.
 */
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Facts } from '@/components/blocks/Facts'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { StopDot } from '../Timeline'

/**
 * The colours are functions so that `inkOf` is asked at each render and not once when the module
 * loads. `as const` keeps the glyph names as literals, which also lets the check for 'down' be
 * typed.
 */
const stops = [
  { label: 'Previous Stop', place: 'Rose Garden', glyph: 'up', color: () => Colors.red },
  { label: 'Current Stop', place: 'Temple Square', glyph: 'dot', color: () => inkOf() },
  { label: 'Next Stop', place: 'Market Yard', glyph: 'down', color: () => Colors.borderColorThird },
] as const

/** The facts of a sample journey, floating at the lower edge of a map. */
export function TravelDistance({
  onHistory,
  onQrcodePressed,
}: {
  onHistory(): void
  onQrcodePressed(): void
}) {
  // Built during rendering for the same reason: the border follows the current ink, which a fixed
  // style sheet could not do.
  const outlined = [styles.square, { borderColor: inkOf() }]
  // Three small dots lead from each marker to the one below. The last stop, with the glyph 'down',
  // has nothing below it and gets none, so three stops make two runs of three dots.
  return (
    <AppShadowView style={styles.card}>
      <View style={styles.line}>
        <Facts
          layout="below"
          style={styles.facts}
          lines={[
            ['Distance :', '12KM'],
            ['Bus Number', 'MH 12 AB 4501'],
            ['School Sr.No', '04'],
          ]}
        />
        <View style={styles.stops}>
          {stops.map(({ label, place, glyph, color }) => (
            <View key={label} style={styles.line}>
              <View style={styles.way}>
                <View style={[styles.marker, { backgroundColor: color() }]}>
                  <Glyph name={glyph} size={16} color={Colors.white} />
                </View>
                {glyph !== 'down' && [1, 2, 3].map(key => <StopDot key={key} state="ahead" size={4} />)}
              </View>
              <Facts layout="below" lines={[[label, place]]} />
            </View>
          ))}
        </View>
      </View>
      <View style={styles.line}>
        <Press name="History" style={outlined} onPress={onHistory}>
          <AppSvgIcon name="history" fill={inkOf()} />
        </Press>
        <Press name="QR code" style={outlined} onPress={onQrcodePressed}>
          <AppSvgIcon name="QrCode" fill={inkOf()} />
        </Press>
        <SubmitButton title="Call Bus Driver" flex={6} marginVertical={0} disabled={false} />
      </View>
    </AppShadowView>
  )
}

/**
 * A left edge of 5% and a width of 90% centre the card. In the lower row the squares take 2 parts
 * each beside the 6 of the wide button, so a fifth each of the width left after the gaps.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    bottom: Space.large,
    left: '5%',
    width: '90%',
    gap: Space.large,
    padding: Space.large,
    borderRadius: Radius.card,
  },
  line: { flexDirection: 'row', gap: Space.medium },
  facts: { flex: 1, borderRightWidth: 1, borderRightColor: Colors.lineColor },
  stops: { flex: 1, gap: Space.tiny },
  way: { alignItems: 'center', gap: Space.tiny },
  marker: { padding: 2, borderRadius: Radius.round },
  square: {
    flex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Radius.medium,
  },
})
