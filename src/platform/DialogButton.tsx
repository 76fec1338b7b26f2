import { Pressable, StyleSheet } from 'react-native'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { takeFocus } from './takeFocus'

interface Props {
  text: string
  /** In the school's colour; the Enter key presses it. */
  isMain?: boolean
  onPress: () => void
}

export function DialogButton({ text, isMain = false, onPress }: Props) {
  const colour = isMain ? Colors.themeColor : Colors.BackGroundColorFirst
  return (
    <Pressable
      ref={isMain ? takeFocus : undefined}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        // A browser rings the button that its keys would press.
        { backgroundColor: colour, outlineColor: Colors.themeColor, opacity: pressed ? 0.7 : 1 },
      ]}
    >
      <Text style={[styles.text, { color: inkOn(colour) }]}>{text}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    flexBasis: 'auto',
    minWidth: 110,
    maxWidth: '100%',
    minHeight: 46,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 12,
    outlineOffset: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontFamily: Fonts.Bold, fontSize: 15, lineHeight: 20, textAlign: 'center' },
})
