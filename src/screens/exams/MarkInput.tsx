import { StyleSheet, type TextInputProps } from 'react-native'
import { TextInput } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'

/** The box of one mark. */
export const MarkInput = ({ style, ...input }: TextInputProps) => (
  <TextInput keyboardType="numeric" autoCorrect={false} {...input} style={[styles.box, style]} />
)

const styles = StyleSheet.create({
  box: {
    ...TextKinds.name,
    width: 76,
    minHeight: 44,
    paddingHorizontal: Space.small,
    borderWidth: 1,
    borderColor: Colors.lineColor,
    borderRadius: Radius.small,
    backgroundColor: Colors.white,
    textAlign: 'center',
  },
})
