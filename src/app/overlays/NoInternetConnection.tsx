import { StyleSheet } from 'react-native'
import { inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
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

const styles = StyleSheet.create({
  card: { paddingTop: 30, paddingBottom: 50, paddingHorizontal: h(2), gap: h(2) },
})
