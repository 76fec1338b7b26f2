import { useState } from 'react'
import { StyleSheet, type TextInputProps, View } from 'react-native'
import { Text, TextInput } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

export const codeLength = 6
const places = Array.from({ length: codeLength }, (_, place) => place)

interface Props extends Pick<TextInputProps, 'keyboardType' | 'onSubmitEditing'> {
  value: string
  onChangeText(code: string): void
}

/** A code from a message, a box for each character. The one field behind them takes what the phone fills in. */
export function CodeBoxes({ value, ...input }: Props) {
  const [isFocused, setFocused] = useState(false)
  const next = Math.min(value.length, codeLength - 1)
  return (
    <View style={styles.row}>
      {places.map(place => (
        <View key={place} style={[styles.box, isFocused && place === next && styles.current]}>
          <Text kind="figure">{value[place]}</Text>
          {isFocused && place === value.length && <View style={styles.caret} />}
        </View>
      ))}
      <TextInput
        accessibilityLabel="Code"
        autoFocus
        autoComplete="one-time-code"
        maxLength={codeLength}
        caretHidden
        contextMenuHidden
        value={value}
        {...input}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.field}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: Space.small, marginVertical: Space.large },
  box: {
    flex: 1,
    maxWidth: 52,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Radius.medium,
    borderColor: Colors.BorderColorFirst,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  current: { borderColor: Colors.borderColorEight, backgroundColor: Colors.white },
  caret: { position: 'absolute', width: 2, height: 22, borderRadius: 1, backgroundColor: Colors.blackColor },
  // Lies over the boxes, unseen, so that a press on any of them brings up the keyboard.
  field: { ...StyleSheet.absoluteFill, opacity: 0.02, color: 'transparent' },
})
