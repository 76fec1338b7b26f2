import { Pressable, StyleSheet } from 'react-native'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

interface Props {
  text: string
  /** In the school's colour. */
  isMain?: boolean
  onPress: () => void
}

export function DialogButton({ text, isMain = false, onPress }: Props) {
  const colour = isMain ? Colors.themeColor : Colors.BackGroundColorFirst
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, { backgroundColor: colour, opacity: pressed ? 0.7 : 1 }]}
    >
      <Text kind="name" align="center" style={{ color: inkOn(colour) }}>
        {text}
      </Text>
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
    paddingHorizontal: Space.large,
    paddingVertical: Space.small,
    borderRadius: Radius.medium,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
