import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

/** Cards in a row that scrolls sideways. */
export const Strip = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
    {children}
  </ScrollView>
)

const styles = StyleSheet.create({ cards: { gap: 16, paddingHorizontal: 16, paddingVertical: 8 } })
