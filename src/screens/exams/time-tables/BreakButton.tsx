import type { ViewStyle } from 'react-native'
import { ownStyle } from '@/components/base/options'
import { SmallButton } from '@/components/buttons/SmallButton'
import { Colors } from '@/shared/colors'

/** Adds a break to a day's plan. Style entries given as properties place it. */
export const BreakButton = ({ onPress, ...rest }: ViewStyle & { onPress?: () => void }) => (
  <SmallButton
    name="New break"
    glyph="cup"
    color={Colors.themeColor}
    onPress={onPress}
    style={ownStyle(rest)}
  />
)
