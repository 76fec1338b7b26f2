import { StyleSheet } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import type { IconName } from '@/shared/icons/icons'
import { Space } from '@/shared/space'

/** One of the ways from the front page into the app. */
export function WayOn({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  const ink = inkOn(Colors.themeColor)
  return (
    <Press style={styles.way} onPress={onPress}>
      <AppSvgIcon name={icon} fill={ink} />
      <Text numberOfLines={1} adjustsFontSizeToFit kind="caption" tone="onSchool" style={styles.label}>
        {label}
      </Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  // Each is as wide as its word needs, and they share the rest.
  way: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 48,
    alignItems: 'center',
    gap: Space.tiny,
    paddingTop: Space.tiny,
  },
  label: { fontFamily: Fonts.Medium },
})
