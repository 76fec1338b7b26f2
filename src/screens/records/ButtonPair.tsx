/*
 * Wraps the two children in halves of one row. The tuple type makes the compiler refuse one child
 * or three, which the destructuring could not lay out.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Space } from '@/shared/space'

/** Two buttons side by side, equally wide. */
export const ButtonPair = ({ children: [first, second] }: { children: [ReactNode, ReactNode] }) => (
  <View style={styles.pair}>
    <View style={styles.half}>{first}</View>
    <View style={styles.half}>{second}</View>
  </View>
)

/**
 * In React Native flex: 1 starts from a width of zero, so a longer title takes no more than its
 * half.
 */
const styles = StyleSheet.create({ pair: { flexDirection: 'row', gap: Space.medium }, half: { flex: 1 } })
