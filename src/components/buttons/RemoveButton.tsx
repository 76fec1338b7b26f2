import type { ViewStyle } from 'react-native'
import { ownStyle } from '@/components/base/options'
import { SmallButton } from './SmallButton'

/** Takes a row out of a form. Style entries given as properties place it. */
export const RemoveButton = ({ onPress, ...rest }: ViewStyle & { onPress?: () => void }) => (
  <SmallButton name="Remove" glyph="minus" color="#FF0000" onPress={onPress} style={ownStyle(rest)} />
)
