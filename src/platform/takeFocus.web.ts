import type { View } from 'react-native'

export function takeFocus(button: View | null) {
  // The dialog moves the focus to its first button when it opens, so this comes a step later.
  if (button) setTimeout(() => button.focus(), 50)
}
