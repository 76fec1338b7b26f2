import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useInsets } from '@/components/base/useInsets'
import { Space } from '@/shared/space'

/** The buttons that stay at the lower edge of a `Page` while its list or form scrolls. */
export function Footer({ children }: { children: ReactNode }) {
  return <View style={[styles.footer, { paddingBottom: useInsets().bottom + Space.tiny }]}>{children}</View>
}

const styles = StyleSheet.create({ footer: { paddingHorizontal: Space.large } })
