import type { ViewStyle } from 'react-native'
import { ownStyle } from '@/components/base/options'
import { StatusColors } from '@/shared/status'
import { SmallButton } from './SmallButton'

/** Takes a row out of a form. Style entries given as properties place it. */
export const RemoveButton = ({ onPress, ...rest }: ViewStyle & { onPress?: () => void }) => (
  <SmallButton
    name="Remove"
    glyph="minus"
    color={StatusColors.bad.ink}
    onPress={onPress}
    style={ownStyle(rest)}
  />
)
