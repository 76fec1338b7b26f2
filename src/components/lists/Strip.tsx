/*
 * Scrolls its children sideways. The padding belongs to the content, so cards can slide to the
 * screen's edge and shadows have some room.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Space } from '@/shared/space'

/** Cards in a row that scrolls sideways. */
export const Strip = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
    {children}
  </ScrollView>
)

const styles = StyleSheet.create({
  cards: { gap: Space.large, paddingHorizontal: Space.large, paddingVertical: Space.small },
})
