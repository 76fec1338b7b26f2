/*
 * Draws a card whose header either runs an action or opens and closes the content below it. The
 * `actions` table decides which: an icon named there makes the card a button, and any other makes
 * it unfold. That choice also sets the arrow and the expanded state told to screen readers. Each
 * card keeps its own open state and starts closed, so several can be open at once.
 */
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { openUrl } from '@/platform/app'
import { brand } from '@/platform/brand'
import { Colors, inkOf, tintOf } from '@/shared/colors'
import { textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import type { IconName } from '@/shared/icons/icons'
import { Radius, Space } from '@/shared/space'

interface Props {
  /** "Call" dials the support line, "Password" and "Username" call `onPress`; the header of any other unfolds. */
  iconName: IconName
  renderTitle: ReactNode
  /**
   * Mounted only while the card is open, so state held inside it is lost on closing.
   */
  renderContent?: ReactNode
  /** Stands in place of the icon and the title. */
  renderHeader?: ReactNode
  /**
   * Ignored unless the icon is "Password" or "Username".
   */
  onPress?: () => void
  /**
   * Applied after the card's own style, so it can override the margins and padding.
   */
  style?: StyleProp<ViewStyle>
}

/**
 * Icons drawn under another name than the one the card goes by; the rest are looked up by their
 * own.
 */
const icons: Partial<Record<Props['iconName'], IconName>> = { Password: 'LOCK', Username: 'USER' }

/** A card that does what its icon says, or unfolds what it holds. */
export function AppCollapsable(props: Props) {
  const { iconName, renderTitle, renderContent, renderHeader, onPress, style } = props
  const [isOpen, setOpen] = useState(false)
  // Built anew on each render, so it holds the current `onPress`.
  const actions: Partial<Record<Props['iconName'], () => void>> = {
    Call: () => openUrl(`tel:${brand.support.phone}`),
    Password: onPress,
    Username: onPress,
  }
  // `in` asks for the key and not its value: "Password" without an `onPress` still counts as an
  // action and doesn't unfold.
  const unfolds = !(iconName in actions)
  return (
    <AppShadowView style={[styles.card, style]}>
      <Press
        accessibilityState={unfolds ? { expanded: isOpen } : undefined}
        style={styles.header}
        onPress={unfolds ? () => setOpen(!isOpen) : actions[iconName]}
      >
        {renderHeader ?? (
          <>
            <View style={[styles.icon, { backgroundColor: tintOf() }]}>
              <AppSvgIcon name={icons[iconName] ?? iconName} customsize size={textH(3)} fill={inkOf()} />
            </View>
            <View style={styles.title}>{renderTitle}</View>
            <Glyph name={unfolds ? (isOpen ? 'up' : 'down') : 'forward'} size={textH(2.6)} />
          </>
        )}
      </Press>
      {isOpen && renderContent}
    </AppShadowView>
  )
}

/**
 * `minHeight` keeps the header easy to hit even when `renderHeader` is small. The title's `flex:
 * 1` pushes the arrow to the far edge.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: Space.large,
    marginTop: Space.large,
    padding: Space.large,
    backgroundColor: Colors.white,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Space.large, minHeight: 44 },
  icon: {
    width: textH(6.5),
    height: textH(6.5),
    borderRadius: Radius.medium,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { flex: 1 },
})
