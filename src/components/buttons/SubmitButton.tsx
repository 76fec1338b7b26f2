import { useRef } from 'react'
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { ownStyle } from '@/components/base/options'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Colors, inkOn } from '@/shared/colors'
import { h, textH } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'
import { notYet, patience } from '@/store/loader'

const fixed = StyleSheet.create({
  button: {
    height: Math.max(h(6.5), 44),
    marginVertical: Space.small,
    paddingHorizontal: Space.medium,
    borderRadius: Radius.medium,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Two lines must fit the lowest button, also in a script whose own lines are taller.
  lablestyle: { ...TextKinds.name, lineHeight: textH(2.6), textAlign: 'center' },
})

export const SubmitButtonStyles = {
  get button(): ViewStyle {
    return { ...fixed.button, backgroundColor: Colors.themeColor }
  },
  get lablestyle(): TextStyle {
    return { ...fixed.lablestyle, color: inkOn(Colors.themeColor) }
  },
}

export interface SubmitButtonProps extends ViewStyle {
  title?: string
  /** While the promise that it may give runs, further presses do nothing. */
  onPr?: () => unknown
  isLoading?: boolean
  /** So is a button without an action. */
  disabled?: boolean
  fontParams?: StyleProp<TextStyle>
}

/** The button of forms and dialogs. Style entries given as properties win over its own look. */
export function SubmitButton({
  title,
  onPr,
  isLoading,
  disabled = !onPr,
  fontParams,
  ...rest
}: SubmitButtonProps) {
  /** When the press came that still runs. */
  const since = useRef<number>(undefined)
  const press = async () => {
    if (isLoading) return
    // Who presses again after that has gone on behind the loader.
    if (since.current) return Date.now() - since.current < patience ? undefined : alert(notYet)
    since.current = Date.now()
    try {
      await onPr?.()
    } finally {
      since.current = undefined
    }
  }
  const look = ownStyle(rest)
  const ground = typeof look.backgroundColor === 'string' ? look.backgroundColor : Colors.themeColor
  const ink = { color: StyleSheet.flatten(fontParams)?.color ?? inkOn(ground) }
  return (
    <Press
      name={title}
      fade={0.8}
      disabled={disabled}
      accessibilityState={{ busy: isLoading, disabled }}
      onPress={press}
      style={[SubmitButtonStyles.button, look, disabled && styles.off]}
    >
      {isLoading ? (
        <ActivityIndicator color={ink.color} />
      ) : (
        <Text numberOfLines={2} style={[SubmitButtonStyles.lablestyle, fontParams, ink]}>
          {title}
        </Text>
      )}
    </Press>
  )
}

const styles = StyleSheet.create({ off: { opacity: 0.45 } })
