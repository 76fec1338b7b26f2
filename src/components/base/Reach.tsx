import type { PressableProps } from 'react-native'

export interface ReachProps {
  by: NonNullable<PressableProps['hitSlop']>
}

/** A phone itself takes presses beside a small control; see the browser's twin. */
export const Reach = (_: ReachProps) => null
