import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { MenuStyles } from './MenuStyles'

interface Props {
  text?: string
  onPress: () => void
  height?: number
  /** Left out, the row is a plain entry that is picked once. */
  chosen?: boolean
  /** One of several choices, or the only one. */
  many?: boolean
}

/** An entry of a menu. Two entries of a long name stay apart: the text wraps, the row grows. */
export function OptionRow({ text, onPress, height = h(6), chosen, many = true }: Props) {
  const role = chosen === undefined ? 'menuitem' : many ? 'checkbox' : 'radio'
  return (
    <Press
      accessibilityRole={role}
      accessibilityState={chosen === undefined ? undefined : { checked: chosen }}
      style={[
        MenuStyles.row,
        { minHeight: Math.max(height, 44) },
        chosen && { backgroundColor: `${Colors.themeColor}15` },
      ]}
      onPress={onPress}
    >
      <Text style={[MenuStyles.menuText, styles.text, chosen && { color: inkOf() }]}>{text}</Text>
      {chosen !== undefined && <View style={styles.mark}>{chosen && <Glyph name="check" size={20} />}</View>}
    </Press>
  )
}

const styles = StyleSheet.create({ text: { flex: 1 }, mark: { width: 20 } })
