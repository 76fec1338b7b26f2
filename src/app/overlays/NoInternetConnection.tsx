/*
 * Shows a `BlockingCard` with a crossed-out network sign and a title, and nothing to press.
 */
import { StyleSheet } from 'react-native'
import { inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { BlockingCard } from './BlockingCard'

export function NoInternetConnection() {
  return (
    <BlockingCard
      title="No Internet Connection"
      style={styles.card}
      picture={<AppSvgIcon name="wifiOff" customsize size={h(12)} fill={inkOf()} />}
    />
  )
}

/**
 * Paddings for single sides win over the general `padding` of `BlockingCard`. The `gap` parts the
 * sign from the title.
 */
const styles = StyleSheet.create({
  card: {
    paddingTop: Space.huge,
    paddingBottom: 2 * Space.huge,
    paddingHorizontal: Space.large,
    gap: Space.large,
  },
})
