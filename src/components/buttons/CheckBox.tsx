import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { ownStyle } from '@/components/base/options'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import { TickBox } from './TickBox'

interface Props extends Omit<ViewStyle, 'right'> {
  isSelectedCheck?: boolean
  onPress?: () => void
  text?: string
  fontParams?: StyleProp<TextStyle>
  /** The boxed form: white, with a label only where there is a text. */
  custom?: boolean
  radio?: boolean
  /** Leaves out the space before the box. */
  right?: boolean
}

/** A box to tick with its label. */
export function CheckBox({
  isSelectedCheck,
  onPress,
  text,
  fontParams,
  custom,
  radio,
  right,
  ...rest
}: Props) {
  return (
    <View style={[styles.row, custom ? styles.boxed : [!right && styles.indented, ownStyle(rest)]]}>
      <TickBox checked={isSelectedCheck} radio={radio === true} name={text} onPress={onPress} />
      {text ? (
        <Text kind="name" tone="quiet" style={[styles.text, !custom && fontParams]}>
          {text}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Space.small },
  indented: { marginLeft: Space.large },
  boxed: { borderRadius: 4, backgroundColor: Colors.white },
  text: { flexShrink: 1 },
})
