import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { Card } from './Card'

/** A card of fields or facts, under its heading where it has one. */
export const TitledCard = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.part}>
    {!!title && (
      <Text kind="heading" accessibilityRole="header">
        {title}
      </Text>
    )}
    <Card gap={Space.large}>{children}</Card>
  </View>
)

const styles = StyleSheet.create({
  part: { gap: Space.small },
})
