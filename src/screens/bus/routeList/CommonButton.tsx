/*
 * Hands its props on to `SubmitButton` under that component's own names: `loading` becomes
 * `isLoading`, `labelStyle` becomes `fontParams` and `onPress` becomes `onPr`.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { SubmitButton } from '@/components/buttons/SubmitButton'

interface Props {
  title: string
  onPress(): void
  loading?: boolean
  disabled?: boolean
  /**
   * Spread into single props of `SubmitButton`, hence a plain object and not an array of styles.
   */
  style?: Omit<ViewStyle, 'backgroundColor'>
  labelStyle?: StyleProp<Omit<TextStyle, 'color'>>
}

/** The button of the alert form, always in the school's colour. */
export const CommonButton = ({ title, onPress, loading, disabled, style, labelStyle }: Props) => (
  <SubmitButton
    {...style}
    {...{ title, disabled }}
    isLoading={loading}
    fontParams={labelStyle}
    onPr={onPress}
  />
)
