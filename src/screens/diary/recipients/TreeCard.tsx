import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Radius } from '@/shared/space'

/** The card around a tree. It cuts off the corners of a highlighted class, and the line above the first. */
export const TreeCard = ({ children }: { children: ReactNode }) => (
  <AppShadowView style={styles.card}>
    <View style={[styles.card, styles.cut]}>
      <View style={styles.lifted}>{children}</View>
    </View>
  </AppShadowView>
)

const styles = StyleSheet.create({
  card: { borderRadius: Radius.card },
  cut: { overflow: 'hidden' },
  lifted: { marginTop: -1 },
})
