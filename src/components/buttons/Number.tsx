import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { textH } from '@/shared/frame'

interface Props {
  number?: string | number
  /** The step's position, from 0. */
  index: number
  isTabSelect?: boolean
  /** Three steps with long lines between them, not four with short ones. */
  isNumber?: boolean
  onSelect?: () => void
}

/** One numbered step of a form, with the line to the next. */
// biome-ignore lint/suspicious/noShadowRestrictedNames: the step circle's name throughout the app
export function Number({ number, index, isTabSelect, isNumber, onSelect }: Props) {
  const color = isTabSelect ? Colors.themeColor : Colors.fillColor
  return (
    <View style={styles.step}>
      <Press
        name={`Step ${number}`}
        accessibilityState={{ selected: isTabSelect }}
        hitSlop={6}
        onPress={onSelect}
        style={[styles.circle, { borderColor: color }, isTabSelect && { backgroundColor: color }]}
      >
        <Text kind="name" style={{ color: isTabSelect ? inkOn(color) : color }}>
          {number}
        </Text>
      </Press>
      {index !== (isNumber ? 2 : 3) && <View style={[styles.line, { width: isNumber ? 89 : 45 }]} />}
    </View>
  )
}

const side = textH(4.8)
const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  circle: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: side / 2,
    backgroundColor: Colors.white,
  },
  line: { flexShrink: 1, height: 1, backgroundColor: Colors.borderLineColor },
})
