import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Fonts } from '@/shared/fonts'
import { Radius, Space } from '@/shared/space'
import { type Status, StatusColors } from '@/shared/status'
import { isFilled, type Value } from './isFilled'

export interface Badge {
  /** Without one nothing is drawn. */
  text?: Value
  /** "neutral" unless said. */
  status?: Status
}

interface Props extends Badge {
  /** For a status that a press turns over; the badge then has the rim of a button. */
  onPress?: () => void
}

/**
 * How a record stands, in a word. Keep a table of `Badge`s by the service's codes and spread the record's own:
 * `<StatusBadge {...badges[leave.status]} />`. A code that the table lacks draws nothing.
 */
export function StatusBadge({ text, status = 'neutral', onPress }: Props) {
  if (!isFilled(text)) return null
  const { ink, tint } = StatusColors[status]
  return (
    <View style={styles.place}>
      <Press
        hitSlop={10}
        onPress={onPress}
        style={[styles.badge, { backgroundColor: tint, borderColor: onPress ? ink : tint }]}
      >
        <Text kind="caption" tone={status} numberOfLines={1} style={styles.text}>
          {text}
        </Text>
      </Press>
    </View>
  )
}

const styles = StyleSheet.create({
  // As wide as its word, in a column as in a row.
  place: { flexDirection: 'row', flexShrink: 1 },
  badge: {
    flexShrink: 1,
    paddingHorizontal: 9,
    paddingVertical: Space.tiny - 1,
    borderWidth: 1,
    borderRadius: Radius.round,
  },
  text: { flexShrink: 1, fontFamily: Fonts.Medium },
})
