import { type Ref, useState } from 'react'
import { type TextInput as NativeTextInput, StyleSheet, type TextInputProps, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { TextField } from '@/components/blocks/TextField'
import { h, textH } from '@/shared/frame'

interface Props extends TextInputProps {
  label: string
  ref?: Ref<NativeTextInput>
}

/** A password in a form: hidden, unless its own eye is pressed. */
export function SecretField(props: Props) {
  const [isHidden, setHidden] = useState(true)
  return (
    <View>
      <TextField
        autoCapitalize="none"
        autoCorrect={false}
        {...props}
        secureTextEntry={isHidden}
        style={styles.input}
      />
      <Press
        name={`${isHidden ? 'Show' : 'Hide'} ${props.label}`}
        style={styles.eye}
        onPress={() => setHidden(!isHidden)}
      >
        <Glyph name={isHidden ? 'eye' : 'eyeOff'} size={textH(2.8)} />
      </Press>
    </View>
  )
}

const styles = StyleSheet.create({
  input: { paddingRight: 44 },
  eye: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 44,
    // As high as the field's line.
    height: Math.max(h(6), 44),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
})
