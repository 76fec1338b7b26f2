import { Children, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { TitledCard } from '@/components/blocks/TitledCard'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'

/** A white card. With `ruled` a thin line parts its children. */
export const Card = ({ ruled, children }: { ruled?: boolean; children: ReactNode }) => (
  <TitledCard>
    {ruled
      ? Children.map(children, (child, at) => <View style={at > 0 && styles.ruled}>{child}</View>)
      : children}
  </TitledCard>
)

/** The same row some times over, on one card. */
export const SameRows = ({ times, children }: { times: number; children: ReactElement }) => (
  <Card ruled>{Array.from({ length: times }, () => children)}</Card>
)

const styles = StyleSheet.create({
  ruled: { paddingTop: Space.large, borderTopWidth: 1, borderTopColor: Colors.lineColor },
})
