import type { ViewProps } from 'react-native'
import { View } from 'react-native'
import { useInsets } from '@/components/base/useInsets'
import { Space } from '@/shared/space'

/** The buttons that stay at the bottom of a page. */
export function Foot(props: ViewProps) {
  const { bottom } = useInsets()
  return <View {...props} style={{ paddingHorizontal: Space.large, paddingBottom: bottom + Space.small }} />
}
