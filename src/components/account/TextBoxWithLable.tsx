import { type Ref, useState } from 'react'
import {
  type TextInput as NativeTextInput,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { Press } from '@/components/base/Press'
import { Text, TextInput } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'

interface Props
  extends Pick<
    TextInputProps,
    | 'placeholder'
    | 'value'
    | 'editable'
    | 'secureTextEntry'
    | 'autoComplete'
    | 'returnKeyType'
    | 'onSubmitEditing'
    | 'submitBehavior'
    | 'selectTextOnFocus'
  > {
  ref?: Ref<NativeTextInput>
  lable?: string
  IconName?: string
  /** The first text, for a screen that doesn't hold the text itself. */
  defultValue?: string
  onChangeText?: (text: string) => void
  style?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  lableStyle?: StyleProp<TextStyle>
}

/** A field of the coloured sign-in screens. What it hides can be looked at. */
export function TextBoxWithLable(props: Props) {
  const { lable, IconName, defultValue, onChangeText, style, containerStyle, lableStyle, ...input } = props
  const [bright, setBright] = useState(false)
  const [isHidden, setHidden] = useState(Boolean(props.secureTextEntry))
  const ink = inkOn(Colors.themeColor)
  const shades = ink === Colors.white ? '255,255,255' : '41,41,41'
  const color = bright ? ink : `rgba(${shades},0.7)`
  return (
    <View style={[styles.block, containerStyle]}>
      <View style={styles.labelRow}>
        {IconName && <AppSvgIcon name={IconName} customsize size={h(2)} fill={ink} />}
        <Text style={[styles.label, lableStyle, { color: ink }]}>{lable}</Text>
      </View>
      <View style={[styles.row, style, { borderBottomColor: color }]}>
        <TextInput
          accessibilityLabel={lable}
          autoCapitalize="none"
          autoCorrect={false}
          placeholderTextColor={`rgba(${shades},0.6)`}
          {...input}
          defaultValue={defultValue}
          secureTextEntry={isHidden}
          onFocus={() => !props.value && setBright(true)}
          onBlur={() => !props.value && setBright(false)}
          onChangeText={text => {
            setBright(text !== '')
            onChangeText?.(text)
          }}
          style={[styles.input, { color }]}
        />
        {props.secureTextEntry && (
          <Press
            name={isHidden ? 'Show what I type' : 'Hide what I type'}
            style={styles.eye}
            onPress={() => setHidden(!isHidden)}
          >
            <AppSvgIcon name={isHidden ? 'OPEN' : 'CLOSE'} customsize size={h(2.5)} fill={ink} />
          </Press>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  eye: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  block: { marginBottom: h(2) },
  labelRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1, fontSize: textH(1.78) },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, borderBottomWidth: 2 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingHorizontal: 0,
    paddingVertical: h(1),
    fontFamily: Fonts.Medium,
    fontSize: textH(2.1),
  },
})
