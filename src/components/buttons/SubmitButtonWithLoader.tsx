/*
 * Draws a button with the shared look of `SubmitButton` and a spinner laid over its whole face, so
 * that the spinner takes no room from the title.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { ownStyle } from '@/components/base/options'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { SubmitButtonStyles } from './SubmitButton'

interface Props extends ViewStyle {
  /**
   * Without it only the spinner is drawn, and the button is named "Loading".
   */
  title?: string
  onPr?: () => void
  /** The colour of the spinner. */
  color?: string
  /**
   * Comes after the shared label style, so its entries win.
   */
  fontParams?: StyleProp<TextStyle>
}

/** Stands in a button's place while its request runs. */
export const SubmitButtonWithLoader = ({ title, onPr, color, fontParams, ...rest }: Props) => (
  <Press
    name={title ?? 'Loading'}
    accessibilityState={{ busy: true }}
    fade={0.8}
    onPress={onPr}
    style={[SubmitButtonStyles.button, ownStyle(rest)]}
  >
    {title ? <Text style={[SubmitButtonStyles.lablestyle, fontParams]}>{title}</Text> : null}
    <ActivityIndicator color={color ?? inkOf()} style={StyleSheet.absoluteFill} />
  </Press>
)
