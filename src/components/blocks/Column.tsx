import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useInsets } from '@/components/base/useInsets'
import { Space } from '@/shared/space'

/** A few cards below each other that scroll as one. Whatever comes in pages belongs into a `PagedList`. */
export function Column({ children }: { children: ReactNode }) {
  const { bottom } = useInsets()
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingBottom: bottom + Space.huge }]}
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: Space.medium, padding: Space.large } })
