/*
 * The form for a diaper entry: a time, one of three states and a message, held by `useEntry`.
 */
import type { StaffScreen } from '@/app/routes'
import { RadioField } from '@/components/blocks/RadioField'
import { EntryPage, MessageField, Section, TimeField } from './EntryPage'
import { clockFields, textOf } from './record'
import { useEntry } from './useEntry'

/**
 * These words are at once the labels, the values sent and what a stored option is compared with,
 * so rewording one stops older entries from matching it.
 */
const states = ['Soiled', 'Wet', 'Dry']

export function Diaper(screen: StaffScreen<'Diaper'>) {
  const entry = useEntry(screen, {
    start: { time: '', state: '' },
    // A stored option outside the list gives undefined; no state is then chosen, and the check
    // below asks for one.
    from: stored => ({
      time: textOf(stored.time_of_update),
      state: states.find(state => state === stored.activity_option),
    }),
    required: ['Please fill all the details', ({ state }) => !state],
    fields: ({ time, state }) => ({ ...clockFields(time), activity_option: state }),
  })
  const { values, set } = entry
  return (
    <EntryPage entry={entry}>
      <TimeField heading="" value={values.time} onChange={time => set({ time })} />
      <Section heading="Select Type" required>
        <RadioField
          options={states.map(state => [state, state])}
          value={values.state}
          onChange={state => set({ state })}
        />
      </Section>
      <MessageField entry={entry} />
    </EntryPage>
  )
}
