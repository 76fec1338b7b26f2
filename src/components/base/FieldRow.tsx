import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { FieldLabel } from './FieldLabel'
import { Press } from './Press'

interface Props {
  /** A text, or texts in one line, such as a red star after the name. */
  head?: ReactNode
  /** Stands in red behind the head. */
  required?: boolean
  text?: string
  /** The text only hints at what to choose. */
  faded?: boolean
  height?: number
  busy?: boolean
  /** Why there is nothing to choose from; a press is to ask again then. */
  failure?: string
  onPress?: () => void
  /** The menu's arrow or another mark at the end of the row. */
  right?: ReactNode
}

/** A heading over an underlined row that opens something to choose from. */
export function FieldRow({
  head,
  required,
  text,
  faded,
  height = h(6),
  busy,
  failure,
  onPress,
  right,
}: Props) {
  return (
    <View>
      {head != null && <FieldLabel required={required}>{head}</FieldLabel>}
      <Press
        name={typeof head === 'string' ? `${head} ${text ?? ''}` : undefined}
        accessibilityState={{ busy }}
        disabled={busy}
        style={[styles.row, { minHeight: Math.max(height, 44) }]}
        onPress={onPress}
      >
        <Text kind="name" numberOfLines={2} style={[styles.text, faded && styles.faded]}>
          {text}
        </Text>
        {busy ? <ActivityIndicator size="small" color={inkOf()} /> : right}
      </Press>
      {!!failure && (
        <Text kind="caption" tone="bad" role="alert" style={styles.failure} onPress={onPress}>
          {`${failure}\nTap to try again.`}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lineColor,
  },
  text: { flex: 1, paddingVertical: Space.tiny },
  failure: { paddingTop: Space.tiny },
  faded: { color: Colors.borderColorSixth },
})
