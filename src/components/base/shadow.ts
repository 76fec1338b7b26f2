import type { ViewStyle } from 'react-native'

/** The one shadow of everything that stands off from the screen. */
export const shadow: ViewStyle = {
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.25,
  shadowRadius: 3.84,
  elevation: 5,
}
