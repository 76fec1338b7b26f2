/*
 * Collects a time and a message through useEntry, and refuses "Next" while the message is empty.
 */
import type { StaffScreen } from '@/app/routes'
import { EntryPage, MessageField, Section, TimeField } from './EntryPage'
import { clockFields, textOf } from './record'
import { FILL_ALL, useEntry } from './useEntry'

export function Medication(screen: StaffScreen<'Medication'>) {
  const entry = useEntry(screen, {
    start: { time: '' },
    from: stored => ({ time: textOf(stored.time_of_update) }),
    required: [FILL_ALL, ({ message }) => !message],
    // The time may stay empty: clockFields then gives three empty texts, which go out in place of
    // hour, minutes and marker.
    fields: ({ time }) => clockFields(time),
  })
  return (
    <EntryPage entry={entry}>
      <TimeField value={entry.values.time} onChange={time => entry.set({ time })} />
      <Section heading="Medication" required>
        <MessageField entry={entry} label="" placeholder="Enter message" height={20} />
      </Section>
    </EntryPage>
  )
}
