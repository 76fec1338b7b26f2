/*
 * The form for an activity entry: a time, one activity from a list or in the teacher's own words,
 * and a message. `useEntry` holds the values, and `OpenChoices` changes several of them at once.
 */
import type { StaffScreen } from '@/app/routes'
import { noChoice, OpenChoices, storedChoice } from './Choices'
import { EntryPage, MessageField, Section, TimeField } from './EntryPage'
import { clockFields, textOf } from './record'
import { FILL_ALL, useEntry } from './useEntry'

const activities = [
  'I am playing',
  'I am writing',
  'I am rolling',
  'I am singing',
  'I am dancing',
  'I am identifying colors',
]

export function Activity(screen: StaffScreen<'Activity'>) {
  const entry = useEntry(screen, {
    start: { time: '', ...noChoice },
    // A stored 'I am writing' ticks that box. 'I am hopping' matches none, so it ticks "Others"
    // and stands in its field.
    from: stored => {
      const option = textOf(stored.activity_option)
      return {
        time: textOf(stored.time_of_update),
        ...storedChoice(option, activities, label => label === option),
      }
    },
    required: [FILL_ALL, ({ option }) => !option],
    // Just the option goes out; `ticked` and `OtherSelected` serve the boxes on the page.
    fields: ({ time, option }) => ({ ...clockFields(time), name: '', activity_option: option }),
  })
  return (
    <EntryPage entry={entry}>
      <TimeField value={entry.values.time} onChange={time => entry.set({ time })} />
      <Section heading="Select Activity" required>
        <OpenChoices labels={activities} value={entry.values} onChange={entry.set} />
      </Section>
      <Section heading="Activity Details">
        <MessageField entry={entry} />
      </Section>
    </EntryPage>
  )
}
