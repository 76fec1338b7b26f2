/*
 * Draws a pressable edit icon named after its item; an undefined tone, as Subscriptions passes for
 * an inactive plan, falls back to 'school'.
 */
import { Press } from '@/components/base/Press'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { inkFor, type Tone } from '@/shared/textKinds'

interface Props {
  /** What it edits, for screen readers. */
  name?: string
  tone?: Tone
  onPress(): void
}

export const EditButton = ({ name, tone = 'school', onPress }: Props) => (
  <Press name={`Edit ${name ?? ''}`} hitSlop={12} onPress={onPress}>
    <AppSvgIcon name="edit" fill={inkFor(tone)} />
  </Press>
)
