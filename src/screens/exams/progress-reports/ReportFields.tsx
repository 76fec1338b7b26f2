import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { MarkInput } from '../MarkInput'
import type { ReportField, TypedFields } from './reportMarks'

interface Props {
  fields: ReportField[]
  typed: TypedFields
  /** Takes words, in wider boxes. */
  words?: boolean
  /** Must stay the same function, so that a key draws only its own row anew. */
  onType(key: string, text: string): void
}

export const ReportFields = ({ fields, typed, words, onType }: Props) =>
  fields.map(({ key, label, stored }) => (
    <Field
      key={key}
      place={key}
      label={label}
      text={typed[key] ?? String(stored ?? '')}
      words={words}
      onType={onType}
    />
  ))

interface FieldProps extends Pick<Props, 'words' | 'onType'> {
  place: string
  label?: string
  text: string
}

const Field = memo(({ place, label, text, words, onType }: FieldProps) => (
  <View style={styles.row}>
    <Text kind="body" style={styles.label}>
      {label}
    </Text>
    <MarkInput
      accessibilityLabel={label}
      keyboardType={words ? 'default' : 'numeric'}
      style={words && styles.wide}
      value={text}
      onChangeText={typed => onType(place, typed)}
    />
  </View>
))

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, paddingHorizontal: Space.tiny },
  label: { flex: 1 },
  wide: { width: '50%', textAlign: 'left' },
})
