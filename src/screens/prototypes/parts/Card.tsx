import { Children, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

/** A white card. With `ruled` a thin line parts its children. */
export const Card = ({ ruled, children }: { ruled?: boolean; children: ReactNode }) => (
  <AppShadowView style={styles.card}>
    {ruled
      ? Children.map(children, (child, at) => <View style={at > 0 && styles.ruled}>{child}</View>)
      : children}
  </AppShadowView>
)

/** The same row some times over, on one card. */
export const SameRows = ({ times, children }: { times: number; children: ReactElement }) => (
  <Card ruled>{Array.from({ length: times }, () => children)}</Card>
)

const styles = StyleSheet.create({
  card: { gap: Space.large, padding: Space.large, borderRadius: Radius.card },
  ruled: { paddingTop: Space.large, borderTopWidth: 1, borderTopColor: Colors.lineColor },
})
