import type { View } from 'react-native'

/** For the button that the Enter key presses; a phone has no such key. */
export function takeFocus(_button: View | null) {}
