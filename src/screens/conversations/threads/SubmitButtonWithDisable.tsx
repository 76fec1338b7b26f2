/*
 * Draws a button with a title, or with a spinner in the title's place while isLoading holds. Both
 * isLoading and disabled stop presses, but disabled alone leaves the title standing.
 */
import { ActivityIndicator, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Press } from '@/components/base/Press'
import { SubmitButtonStyles } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { inkFor } from '@/shared/textKinds'

interface Props {
  title: string
  /**
   * Called without arguments, so what the press passes on never reaches the handler.
   */
  onPr(): void
  isLoading?: boolean
  disabled?: boolean
  fontParams?: StyleProp<TextStyle>
  /**
   * Laid after the shared style, so its values win.
   */
  buttonStyle?: StyleProp<ViewStyle>
}

/** A form's button that keeps its look while it takes no press. */
export const SubmitButtonWithDisable = ({
  title,
  onPr,
  isLoading,
  disabled,
  fontParams,
  buttonStyle,
}: Props) => (
  <Press
    name={title}
    fade={0.8}
    disabled={disabled || isLoading}
    style={[SubmitButtonStyles.button, buttonStyle]}
    onPress={() => onPr()}
  >
    {isLoading ? (
      <ActivityIndicator color={inkFor('onSchool')} />
    ) : (
      <Text style={[SubmitButtonStyles.lablestyle, fontParams]}>{title}</Text>
    )}
  </Press>
)
