import { inkOf } from '@/shared/colors'
import { SubmitButton, type SubmitButtonProps } from './SubmitButton'

/** Stands beside a `SubmitButton` for the other way: outlined in the school's colour. */
export function QuietButton(props: SubmitButtonProps) {
  const color = inkOf()
  return (
    <SubmitButton
      backgroundColor="white"
      borderWidth={1}
      borderColor={color}
      fontParams={{ color }}
      {...props}
    />
  )
}
