import { Colors } from '@/shared/colors'
import { SmallButton } from './SmallButton'

/** Adds a row to a form, or ends a selection. */
export const CloseButton = ({ plus, onPress }: { plus?: boolean; onPress?: () => void }) => (
  <SmallButton
    name={plus ? 'Add' : 'Close'}
    glyph={plus ? 'plus' : 'close'}
    color={Colors.themeColor}
    onPress={onPress}
  />
)
