import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { Text } from '@/components/Text'
import { Radius } from '@/shared/space'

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

const styles = StyleSheet.create({
  round: { borderRadius: Radius.card },
  cut: { overflow: 'hidden' },
})
