/*
 * Collects only a message, and carries a stored option along without showing it.
 */
import type { StaffScreen } from '@/app/routes'
import { EntryPage, MessageField } from './EntryPage'
import { keptOption } from './record'
import { FILL_ALL, useEntry } from './useEntry'

export function Note(screen: StaffScreen<'Note'>) {
  const entry = useEntry(screen, {
    start: { option: '' },
    from: stored => ({ option: keptOption(stored) }),
    required: [FILL_ALL, ({ message }) => !message],
    // An empty option is left out altogether, so a new note hands on no activity_option key.
    fields: ({ option }) => (option ? { activity_option: option } : {}),
  })
  return (
    <EntryPage entry={entry}>
      <MessageField entry={entry} label="Note" placeholder="Enter Note" required height={30} />
    </EntryPage>
  )
}
