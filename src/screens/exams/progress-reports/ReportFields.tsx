/*
 * Draws a label and a box for each field of a report. Nothing typed is kept here: each text goes
 * up through `onType` under the key of its field.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { type MarkBoxes, MarkInput } from '../MarkInput'
import type { ReportField, TypedFields } from './reportMarks'

interface Props {
  fields: ReportField[]
  /**
   * Comes before the stored value, even when empty: with 12 stored and '' typed, the box starts
   * empty, since `??` passes over only null and undefined.
   */
  typed: TypedFields
  /** Takes words, in wider boxes. */
  words?: boolean
  /** Answers whether the text is taken. */
  onType(key: string, text: string): boolean
}

export function ReportFields({ fields, typed, words, onType }: Props) {
  // Shared by the inputs of this block, each of which knows its place in it.
  const boxes: MarkBoxes = useRef([])
  return fields.map(({ key, label, stored }, place) => (
    <View key={key} style={styles.row}>
      <Text kind="body" style={styles.label}>
        {label}
      </Text>
      <MarkInput
        accessibilityLabel={label}
        keyboardType={words ? 'default' : 'numeric'}
        style={words && styles.wide}
        start={typed[key] ?? String(stored ?? '')}
        onType={text => onType(key, text)}
        boxes={boxes}
        place={place}
        isLast={place === fields.length - 1}
      />
    </View>
  ))
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, paddingHorizontal: Space.tiny },
  label: { flex: 1 },
  wide: { width: '50%', textAlign: 'left' },
})
