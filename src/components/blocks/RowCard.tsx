import type { ReactNode } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { SelectedItemView } from '@/components/buttons/SelectedItemView'
import { h } from '@/shared/frame'
import type { RowMarks } from './useRowMenu'

interface Props extends Partial<RowMarks> {
  onPress?: () => void
  style?: ViewStyle
  children: ReactNode
}

/** The card of a list's row. A long press marks it, where the list has a menu for marked rows. */
export function RowCard({ isMarked, onLongPress, onUnmark, onPress, style, children }: Props) {
  return (
    <AppShadowView style={styles.card}>
      <Press fade={0.7} onPress={onPress} onLongPress={onLongPress} style={[styles.content, style]}>
        {children}
      </Press>
      {isMarked && <SelectedItemView onPress={onUnmark} style />}
    </AppShadowView>
  )
}

const styles = StyleSheet.create({
  card: { marginHorizontal: h(2), marginTop: h(1.5), borderRadius: 15 },
  content: { padding: h(2) },
})
