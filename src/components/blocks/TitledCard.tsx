import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'

/** A card of fields or facts, under its heading where it has one. */
export const TitledCard = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.part}>
    {!!title && (
      <Text kind="heading" accessibilityRole="header">
        {title}
      </Text>
    )}
    <AppShadowView style={styles.card}>{children}</AppShadowView>
  </View>
)

const styles = StyleSheet.create({
  part: { gap: Space.small },
  card: { padding: Space.large, gap: Space.large },
})
