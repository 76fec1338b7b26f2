import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native'
import { Reach } from './Reach'

interface Props extends Omit<PressableProps, 'style' | 'children'> {
  /** What a screen reader says; needed where the control shows no text. */
  name?: string
  style?: StyleProp<ViewStyle>
  /** The opacity while pressed. */
  fade?: number
  children?: React.ReactNode
}

/** Everything that can be pressed: it answers at once, and without an action it is no control at all. */
export function Press({ name, style, fade = 0.6, disabled, onPress, accessibilityRole, ...rest }: Props) {
  if (!onPress && !rest.onLongPress)
    return (
      <View
        accessible={accessibilityRole !== undefined}
        accessibilityRole={accessibilityRole}
        accessibilityLabel={name}
        style={style}
      >
        {rest.children}
      </View>
    )
  return (
    <Pressable
      accessibilityRole={accessibilityRole ?? 'button'}
      accessibilityLabel={name}
      disabled={disabled}
      onPress={onPress}
      {...rest}
      style={({ pressed }) => [style, pressed && { opacity: fade }]}
    >
      {rest.children}
      {rest.hitSlop && <Reach by={rest.hitSlop} />}
    </Pressable>
  )
}
