import type { Access } from '@/components/blocks/useAccess'
import { AddButton } from './AddButton'
import { DisabledButton } from './DisabledButton'

interface Props {
  access: Access
  go(): void
  /** Where the screen has its own. */
  refusal?: string
}

/** The floating "+": grey for whoever may not add. */
export const AddIfAllowed = ({ access, go, refusal }: Props) =>
  access.may('hasAddAccess') ? <AddButton go={go} /> : <DisabledButton text={refusal} />
