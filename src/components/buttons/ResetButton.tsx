import { alert } from '@/platform/dialogs'
import { strings } from '@/shared/strings'
import { QuietButton } from './QuietButton'
import type { SubmitButtonProps } from './SubmitButton'

interface Props extends Omit<SubmitButtonProps, 'title'> {
  /** What is lost by it. */
  warning?: string
  /** Nothing would be lost, so nothing is asked. */
  isEmpty?: boolean
  onPr: () => void
}

/** Stands beside the button that saves, so a slip must not cost what was entered. */
export const ResetButton = ({
  warning = 'This clears the fields of the form.',
  isEmpty,
  onPr,
  ...look
}: Props) => (
  <QuietButton
    {...look}
    title={strings.reset}
    onPr={() =>
      isEmpty ? onPr() : alert(strings.reset, warning, [{ text: 'No' }, { text: 'Yes', onPress: onPr }])
    }
  />
)
