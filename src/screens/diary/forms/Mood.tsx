/*
 * Collects a time, one mood and an optional message. A mood is either one of the labels or a word
 * of the user's own, so OpenChoices gets the whole set of values and writes back through
 * entry.set.
 */
import type { StaffScreen } from '@/app/routes'
import { noChoice, OpenChoices, storedChoice } from './Choices'
import { EntryPage, MessageField, Section, TimeField } from './EntryPage'
import { clockFields, textOf } from './record'
import { FILL_ALL, useEntry } from './useEntry'

const moods = ['Fussy', 'Giggly', 'Happy', 'Silly', 'Sleepy', 'Smiley']

/**
 * Compares without regard to case, so a stored "happy" ticks "Happy". "Calm" matches no label and
 * ticks "Others" with the word beside it; an empty mood ticks nothing.
 */
const storedMood = (mood: string) =>
  mood ? storedChoice(mood, moods, label => label.toUpperCase() === mood.toUpperCase()) : noChoice

export function Mood(screen: StaffScreen<'Mood'>) {
  const entry = useEntry(screen, {
    start: { time: '', ...noChoice },
    from: stored => ({ time: textOf(stored.time_of_update), ...storedMood(textOf(stored.activity_option)) }),
    required: [FILL_ALL, ({ option }) => !option],
    fields: ({ time, option }) => ({ ...clockFields(time), activity_option: option }),
  })
  return (
    <EntryPage entry={entry}>
      <TimeField value={entry.values.time} onChange={time => entry.set({ time })} />
      <Section heading="Select Type" required>
        <OpenChoices multiline labels={moods} value={entry.values} onChange={entry.set} />
      </Section>
      <Section heading="Add Activity">
        <MessageField entry={entry} multiline={false} />
      </Section>
    </EntryPage>
  )
}
