import {
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'

const ink = { color: Colors.blackColor, fontFamily: Fonts.Regular }

/** Every text of the app. The phone's text size never enlarges it: the layouts are drawn for their sizes. */
export function Text({ style, ...rest }: TextProps) {
  return <NativeText allowFontScaling={false} {...rest} style={[ink, style]} />
}

export function TextInput({ style, ...rest }: TextInputProps & { ref?: React.Ref<NativeTextInput> }) {
  return (
    <NativeTextInput
      allowFontScaling={false}
      placeholderTextColor={Colors.borderColorFifth}
      {...rest}
      style={[ink, style]}
    />
  )
}
