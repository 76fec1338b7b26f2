import type { ReactNode } from 'react'
import { Pressable, StyleSheet, type ViewStyle } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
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
      <Pressable
        accessibilityRole={onPress ? 'button' : undefined}
        disabled={!onPress && !onLongPress}
        onPress={onPress}
        onLongPress={onLongPress}
        style={({ pressed }) => [styles.content, pressed && styles.pressed, style]}
      >
        {children}
      </Pressable>
      {isMarked && <SelectedItemView onPress={onUnmark} style />}
    </AppShadowView>
  )
}

const styles = StyleSheet.create({
  card: { marginHorizontal: h(2), marginTop: h(1.5), borderRadius: 15, overflow: 'hidden' },
  content: { padding: h(2) },
  pressed: { opacity: 0.7 },
})
