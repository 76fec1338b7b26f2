import { type ComponentProps, lazy, Suspense } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { StatusColors } from '@/shared/status'

/** Zooming takes the largest packages of the app: their code comes when a picture is first opened. */
const fetchCode = () => import('./ZoomPager')

const Pager = lazy(async () => ({ default: (await fetchCode()).ZoomPager }))
const Frame = lazy(async () => ({ default: (await fetchCode()).ZoomFrame }))

export const ZoomPager = (props: ComponentProps<typeof Pager>) => (
  <Suspense fallback={<ActivityIndicator style={styles.fill} color={StatusColors.neutral.fill} />}>
    <Pager {...props} />
  </Suspense>
)

export const ZoomFrame = ({ children }: ComponentProps<typeof Frame>) => (
  <Suspense fallback={<View style={styles.fill}>{children}</View>}>
    <Frame>{children}</Frame>
  </Suspense>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
