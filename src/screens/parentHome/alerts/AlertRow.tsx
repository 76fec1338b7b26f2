/*
 * Draws one alert as a pressable head with its text folded beneath. The row keeps no state:
 * whether it is open or read is part of the alert itself, and a press only hands the alert to
 * onPress. The owner of the list has to change the record for the row to look different.
 */
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { isSeen, unreadName } from '@/components/blocks/useReading'
import { TypeLable } from '@/components/buttons/TypeLable'
import { AppText } from '@/components/html/AppText'
import { Text } from '@/components/Text'
import { Colors, tintOf } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import type { InstantAlert } from './useAlerts'

interface Props {
  alert: InstantAlert
  /** Says whether the alert concerns the school, the daycare or both. */
  hasDaycare: boolean
  /**
   * Gets the alert as it was drawn, with its present isOpen, from which useAlerts works out the
   * opposite.
   */
  onPress(alert: InstantAlert): void
}

/** One alert; a press shows or hides its text. Those that nobody has read stand out. */
export function AlertRow({ alert, hasDaycare, onPress }: Props) {
  const { category_name, insta_alert_type, added_by, created_at, comment, isOpen } = alert
  // Drives both signs of an unread alert: the tinted ground for the eye and the name that a screen
  // reader speaks.
  const isNew = !isSeen(alert)
  // False for an alert that has been read; React Native skips false in a style array.
  const ground = isNew && { backgroundColor: tintOf() }
  // isOpen may be undefined before the first press, hence the Boolean for the accessibility state.
  // The text is mounted only while open.
  return (
    <View style={[styles.alert, ground]}>
      <Press
        accessibilityState={{ expanded: Boolean(isOpen) }}
        style={styles.head}
        onPress={() => onPress(alert)}
      >
        <View style={styles.about}>
          <Text kind="name" accessibilityLabel={unreadName(isNew, category_name)}>
            {category_name}
          </Text>
          {hasDaycare && <TypeLable horizontal lable={insta_alert_type} />}
        </View>
        <View style={styles.sender}>
          <Text numberOfLines={1} kind="detail">
            {added_by}
          </Text>
          <Text kind="detail">{UnixToDate(created_at, 'time')}</Text>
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
 * The sender's side is capped at 45% and its name cut to one line, so a long one can't squeeze out
 * the category, which takes the remaining width.
 */
const styles = StyleSheet.create({
  alert: { paddingHorizontal: Space.large },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    minHeight: h(8),
    paddingVertical: Space.medium,
  },
  about: { flex: 1, alignItems: 'flex-start', gap: Space.small },
  sender: { alignItems: 'flex-end', gap: Space.tiny, maxWidth: '45%' },
  text: {
    marginBottom: Space.medium,
    paddingHorizontal: Space.medium,
    paddingBottom: Space.small,
    borderRadius: Radius.medium,
    backgroundColor: Colors.BackGroundColorFirst,
  },
})
