/*
 * Draws one pressable bar across the upper edge, with the title between two optional icons.
 */
import { StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { useInsets } from '@/components/base/useInsets'
import { Text } from '@/components/Text'
import { brand } from '@/platform/brand'
import { inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'

interface Props {
  /**
   * Missing or empty, it gives way to the brand's name.
   */
  title?: string
  isBack?: boolean
  onBack?: () => void
  /** Shows the information icon. */
  isRight?: boolean
}

/** A header that lies over a map. All of it leads back. */
export function TransparentHeader({ title, isBack, onBack, isRight }: Props) {
  // `isBack` decides only about the glyph; a press calls `onBack` with or without it. The inset is
  // known only while rendering, so `top` is set here and not in `styles`.
  return (
    <Press style={[styles.bar, { top: useInsets().top }]} onPress={onBack}>
      {isBack && <Glyph name="back" />}
      <Text kind="title" tone="school" numberOfLines={1} style={styles.title}>
        {title || brand.name}
      </Text>
      {isRight && <AppSvgIcon name="info" fill={inkOf()} />}
    </Press>
  )
}

/**
 * `flex: 1` on the title takes the free width and so pushes the information icon to the far edge.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    padding: Space.large,
  },
  title: { flex: 1 },
})
