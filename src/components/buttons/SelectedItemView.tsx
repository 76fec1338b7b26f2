import { StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Colors } from '@/shared/colors'
import { Radius } from '@/shared/space'

interface Props {
  onPress?: () => void
  /** Rounds the corners like the card's beneath. */
  style?: boolean
}

/** The veil over a marked card; a press takes the mark away. */
export const SelectedItemView = ({ onPress, style }: Props) => (
  <Press name="Selected" fade={0} onPress={onPress} style={[styles.veil, style && styles.round]}>
    <Glyph name="check" size={34} color={Colors.white} />
  </Press>
)

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.markVeil,
  },
  round: { borderRadius: Radius.card },
})
