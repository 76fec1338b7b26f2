import { View } from 'react-native'
import type { ReachProps } from './Reach'

/** Takes the presses beside a small control, as a phone does by itself. */
export function Reach({ by }: ReachProps) {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof by === 'number' ? { top: by, bottom: by, left: by, right: by } : by
  return <View style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }} />
}
