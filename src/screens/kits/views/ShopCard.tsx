/*
 * Wraps its children in a shadowed, rounded card with even gaps between them, so that the sections
 * of a detail page look alike.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Radius, Space } from '@/shared/space'

/** A card of a detail page. */
export const ShopCard = ({ children }: { children: ReactNode }) => (
  <AppShadowView style={styles.card}>{children}</AppShadowView>
)

const styles = StyleSheet.create({
  card: { gap: Space.medium, padding: Space.large, borderRadius: Radius.card },
})
