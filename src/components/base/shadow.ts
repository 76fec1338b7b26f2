import type { ViewStyle } from 'react-native'
import { Colors } from '@/shared/colors'

/** The one shadow of everything that stands off from the screen. */
export const shadow: ViewStyle = {
  shadowColor: Colors.borderColorEight,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.25,
  shadowRadius: 3.84,
  elevation: 5,
}
