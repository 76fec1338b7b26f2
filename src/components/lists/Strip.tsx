import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { h } from '@/shared/frame'

/** Cards in a row that scrolls sideways. */
export const Strip = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
    {children}
  </ScrollView>
)

const styles = StyleSheet.create({ cards: { gap: h(2), paddingHorizontal: h(2), paddingVertical: 8 } })
