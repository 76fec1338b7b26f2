import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Colors } from '@/shared/colors'

/** The ground of a screen. */
export function Page({ children, style }: { children: ReactNode; style?: ViewStyle }) {
  return <View style={[styles.page, style]}>{children}</View>
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.backColor } })
