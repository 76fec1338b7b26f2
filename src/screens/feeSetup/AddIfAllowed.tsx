import type { Access } from '@/components/blocks/useAccess'
import { AddButton } from '@/components/buttons/AddButton'
import { DisabledButton } from '@/components/buttons/DisabledButton'

/** The floating "+": grey for whoever may not add. */
export const AddIfAllowed = ({ access, go }: { access: Access; go(): void }) =>
  access.may('hasAddAccess') ? <AddButton go={go} /> : <DisabledButton />
