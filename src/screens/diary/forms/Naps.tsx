/*
 * Collects the start and end of a nap, an optional length and a message, which is the one thing
 * required. Both times pass through the same helpers and are told apart by the prefix of their
 * fields.
 */
import type { StaffScreen } from '@/app/routes'
import { RadioField } from '@/components/blocks/RadioField'
import { EntryPage, MessageField, Section, TimeField } from './EntryPage'
import { clockFields, textOf } from './record'
import { FILL_ALL, useEntry } from './useEntry'

const lengths: [string, string][] = [
  ['2 hours', 'Long nap - 2 hours'],
  ['20 minutes', 'Short nap - 20 minutes'],
]

export function Naps(screen: StaffScreen<'Naps'>) {
  const entry = useEntry(screen, {
    start: { sleep: '', wakeup: '', length: '' },
    // A stored length that isn't one of the two, such as "Catnap", is not found and leaves the
    // length unset.
    from: stored => ({
      sleep: textOf(stored.sleep_time),
      wakeup: textOf(stored.wakeup_time),
      length: lengths.find(([length]) => length === stored.activity_option)?.[0],
    }),
    required: [FILL_ALL, ({ message }) => !message],
    // A sleep time of "9:05 PM" becomes sleep_hour 9, sleep_minutes "05" and sleep_time_zone "PM".
    // Without a length null goes out, not an empty text.
    fields: ({ sleep, wakeup, length }) => ({
      ...clockFields(sleep, 'sleep_'),
      ...clockFields(wakeup, 'wakeup_'),
      activity_option: length || null,
    }),
  })
  const { values, set } = entry
  return (
    <EntryPage entry={entry}>
      <TimeField
        heading="Adjust Time : Sleep Time"
        label="Select Sleep Time"
        value={values.sleep}
        onChange={sleep => set({ sleep })}
      />
      <TimeField
        heading="Adjust Time : WakeUp Time"
        label="Select Wake Up Time"
        value={values.wakeup}
        onChange={wakeup => set({ wakeup })}
      />
      <Section heading="Add Naps">
        <RadioField options={lengths} value={values.length} onChange={length => set({ length })} />
      </Section>
      <MessageField entry={entry} required />
    </EntryPage>
  )
}
