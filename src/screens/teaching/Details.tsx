import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { Retry } from '@/components/blocks/PagedList'
import type { RecordState } from '@/components/blocks/useRecord'
import { CenterLoader } from '@/components/lists/CenterLoader'
import { Text } from '@/components/Text'
import { Radius, Space } from '@/shared/space'

/** One card of a record's page. */
export const Card = ({ children }: { children: ReactNode }) => (
  <AppShadowView style={styles.card}>{children}</AppShadowView>
)

/** A card for what reaches to its edges: a film, a tree of classes. */
export const FullCard = ({ children }: { children: ReactNode }) => (
  <AppShadowView style={styles.round}>
    <View style={[styles.round, styles.cut]}>{children}</View>
  </AppShadowView>
)

/** A label and its value in one line; without a value there is no line. */
export const Labelled = ({ label, value }: { label: string; value: Value }) =>
  isFilled(value) && (
    <Text kind="body" tone="quiet">
      {label}
      <Text kind="label">{value}</Text>
    </Text>
  )

/** Stands in for a record that is on its way, or has not come. */
export const Missing = ({ record: { failure, reload } }: { record: RecordState<unknown> }) =>
  failure ? <Retry reason={failure} onPress={reload} /> : <CenterLoader />

const styles = StyleSheet.create({
  card: { gap: Space.small, padding: Space.large, borderRadius: Radius.card },
  round: { borderRadius: Radius.card },
  cut: { overflow: 'hidden' },
})
