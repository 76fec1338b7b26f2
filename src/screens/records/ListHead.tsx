import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Space } from '@/shared/space'

/** Tabs and a search, which stay while their list scrolls or is closed to the user. */
export const ListHead = ({ children }: { children: ReactNode }) => <View style={styles.head}>{children}</View>

const styles = StyleSheet.create({
  head: {
    gap: Space.medium,
    paddingTop: Space.medium,
    paddingBottom: Space.tiny,
    paddingHorizontal: Space.large,
  },
})
