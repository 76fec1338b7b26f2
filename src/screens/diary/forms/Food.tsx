/*
 * Collects a meal: when, how much was eaten and which meal, with an optional message. useEntry
 * keeps the values and fills them from a stored entry through from; on "Next" it checks required
 * and hands the result of fields to the choice of recipients.
 */
import type { StaffScreen } from '@/app/routes'
import { Choices } from './Choices'
import { EntryPage, MessageField, Section, TimeField } from './EntryPage'
import { clockFields, textOf } from './record'
import { FILL_ALL, useEntry } from './useEntry'

/**
 * The labels carry the sign, the kept value doesn't: pressing "25%" sets "25", and a stored 50
 * ticks "50%". With nothing chosen the form looks for "%", which matches no label.
 */
const shares = ['0%', '25%', '50%', '75%', '100%']
const meals = ['Breakfast', 'Lunch', 'Brunch', 'Snacks']

export function Food(screen: StaffScreen<'Food'>) {
  const entry = useEntry(screen, {
    start: { time: '', eaten: '', meal: '' },
    from: stored => ({
      time: textOf(stored.time_of_update),
      eaten: textOf(stored.food_percentage),
      meal: textOf(stored.activity_option),
    }),
    required: [FILL_ALL, ({ meal }) => !meal],
    fields: ({ time, eaten, meal }) => ({
      ...clockFields(time),
      food_percentage: eaten,
      activity_option: meal,
    }),
  })
  const { values, set } = entry
  return (
    <EntryPage entry={entry}>
      <TimeField value={values.time} onChange={time => set({ time })} />
      <Section heading="Select Percentage">
        <Choices
          labels={shares}
          ticked={`${values.eaten}%`}
          onPress={share => set({ eaten: share.replace('%', '') })}
        />
      </Section>
      <Section heading="Select Type" required>
        <Choices labels={meals} ticked={values.meal} onPress={meal => set({ meal })} />
      </Section>
      <Section heading="Add Activity">
        <MessageField entry={entry} />
      </Section>
    </EntryPage>
  )
}
