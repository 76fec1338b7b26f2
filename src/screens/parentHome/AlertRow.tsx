/*
 * Draws one alert as a head that can be pressed and, while the alert is open, its text below. The
 * row keeps no state: `isOpen` comes with the alert, and a press only hands the alert to
 * `onPress`. Whoever holds the list must change the record and pass it down again before the row
 * looks different.
 */
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { isSeen } from '@/components/blocks/useReading'
import { TypeLable } from '@/components/buttons/TypeLable'
import { AppText } from '@/components/screens/AppText'
import { Text } from '@/components/Text'
import { Colors, pSBC } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import type { InstantAlert } from './useAlerts'

interface Props {
  /**
   * The fields drawn here, and whether the row is open, are read from this record.
   */
  alert: InstantAlert
  /** Says whether the alert concerns the school, the daycare or both. */
  hasDaycare: boolean
  /**
   * Gets the whole alert, so one handler can serve many rows without a closure for each.
   */
  onPress(alert: InstantAlert): void
}

/** One alert; a press shows or hides its text. Those that nobody has read stand out. */
export function AlertRow({ alert, hasDaycare, onPress }: Props) {
  // `isOpen` may be missing, which counts as closed. That is why the accessibility state below
  // turns it into a real boolean.
  const { category_name, insta_alert_type, added_by, created_at, comment, isOpen } = alert
  const isNew = !isSeen(alert)
  // For an alert already seen this is `false`, which React Native skips in a list of styles, so
  // the row keeps its plain ground.
  const ground = isNew && { backgroundColor: pSBC(0.7, Colors.themeColor) }
  return (
    <View style={[styles.alert, ground]}>
      <Press
        accessibilityState={{ expanded: Boolean(isOpen) }}
        style={styles.head}
        onPress={() => onPress(alert)}
      >
        <View style={styles.about}>
          <Text style={styles.category}>{category_name}</Text>
          {hasDaycare && <TypeLable horizontal lable={insta_alert_type} />}
        </View>
        <View style={styles.sender}>
          <Text numberOfLines={1} style={styles.name}>
            {added_by}
          </Text>
          <Text style={styles.time}>{UnixToDate(created_at, 'time')}</Text>
        </View>
        <Glyph name={isOpen ? 'down' : 'forward'} size={18} color={Colors.TextColorFirst} />
      </Press>
      {isOpen && (
        <View style={styles.text}>
          <AppText withLable title="Description">
            {comment}
          </AppText>
        </View>
      )}
    </View>
  )
}

/**
 * The sender's column is held to 45% and its name to one line, so a long name is cut off rather
 * than squeezing the category, which takes the remaining width.
 */
const styles = StyleSheet.create({
  alert: { paddingHorizontal: h(2) },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: h(8), paddingVertical: h(1) },
  about: { flex: 1, alignItems: 'flex-start', gap: 6 },
  category: { fontFamily: Fonts.Medium, fontSize: textH(2) },
  sender: { alignItems: 'flex-end', gap: 4, maxWidth: '45%' },
  name: { color: Colors.TextColorFirst, fontSize: textH(1.7) },
  time: { color: Colors.TextColorFirst, fontSize: textH(1.6) },
  text: {
    marginBottom: h(1.5),
    paddingHorizontal: h(1.5),
    paddingBottom: h(1),
    borderRadius: 10,
    backgroundColor: Colors.BackGroundColorFirst,
  },
})
