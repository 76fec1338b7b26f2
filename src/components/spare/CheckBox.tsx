import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ownStyle } from '@/components/base/options'
import { shadow } from '@/components/base/shadow'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { textH } from '@/shared/frame'
import { Space } from '@/shared/space'

interface Props extends Omit<ViewStyle, 'right'> {
  isSelectedCheck?: boolean
  onPress?: () => void
  text?: string
  /** What is ticked, for screen readers, where there is no text. */
  name?: string
  radio?: boolean
  /** The boxed form: it stands off on a shadow, and style entries given as properties place it. */
  custom?: boolean
}

/** The larger box to tick, for the rows of a register. Only the box takes a press, not its label. */
export const CheckBox = ({ isSelectedCheck, onPress, text, name = text, radio, custom, ...rest }: Props) => (
  <View style={[styles.row, custom && ownStyle(rest)]}>
    <View style={custom && !radio && styles.boxed}>
      <TickBox checked={isSelectedCheck} radio={radio} size={textH(3)} name={name} onPress={onPress} />
    </View>
    {!!text && (
      <Text kind="name" tone="quiet" style={styles.text}>
        {text}
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  boxed: { borderRadius: 4, backgroundColor: Colors.white, ...shadow },
  text: { flexShrink: 1 },
})
