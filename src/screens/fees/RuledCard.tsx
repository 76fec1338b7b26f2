import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

/** A few rows on one card, with a line between them. */
export const RuledCard = ({ children }: { children: ReactNode }) => (
  <AppShadowView style={styles.card}>
    {Children.toArray(children).map((row, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the frame of a place; its row has a key of its own
      <View key={place} style={[styles.row, place > 0 && styles.ruled]}>
        {row}
      </View>
    ))}
  </AppShadowView>
)

const styles = StyleSheet.create({
  card: { paddingHorizontal: Space.large, borderRadius: Radius.card },
  row: { paddingVertical: Space.medium },
  ruled: { borderTopWidth: 1, borderTopColor: Colors.lineColor },
})
