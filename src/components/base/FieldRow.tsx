import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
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
  onPress?: () => void
  /** The menu's arrow or another mark at the end of the row. */
  right?: ReactNode
}

/** A heading over an underlined row that opens something to choose from. */
export function FieldRow({ head, required, text, faded, height = h(6), busy, onPress, right }: Props) {
  return (
    <View>
      {head != null && (
        <Text style={styles.head}>
          {head}
          {required && <Text style={styles.star}> *</Text>}
        </Text>
      )}
      <Press
        name={typeof head === 'string' ? `${head} ${text ?? ''}` : undefined}
        accessibilityState={{ busy }}
        disabled={busy}
        style={[styles.row, { minHeight: Math.max(height, 44) }]}
        onPress={onPress}
      >
        <Text numberOfLines={2} style={[styles.text, faded && styles.faded]}>
          {text}
        </Text>
        {busy ? <ActivityIndicator size="small" color={Colors.themeColor} /> : right}
      </Press>
    </View>
  )
}

const styles = StyleSheet.create({
  head: { fontSize: textH(1.65), color: Colors.TextColorFirst, letterSpacing: 0.6 },
  star: { color: Colors.red },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: 1,
    borderBottomColor: '#DFDFDF',
  },
  text: { flex: 1, paddingVertical: 6, fontFamily: Fonts.Medium, fontSize: textH(1.97), letterSpacing: 0.6 },
  faded: { color: Colors.borderColorFifth },
})
