/*
 * Draws the part of the homework form that sets its time span and keeps no state: each choice goes
 * up through `set` as a patch of one field. The end date shows once a type is chosen, the start
 * date only for a scheduled one.
 */
import { DateField } from '@/components/blocks/DateField'
import { RadioField } from '@/components/blocks/RadioField'
import type { Form } from '@/components/blocks/useForm'
import { UnixToDate } from '@/shared/dates'
import type { HomeworkValues } from './homeworkForm'

/**
 * Both types are texts because `===` compares them with the form's text value.
 */
const INSTANT = '0'
const SCHEDULE = '1'

/** When a homework begins and ends. */
export function ScheduleFields({ values, set }: Pick<Form<HomeworkValues>, 'values' | 'set'>) {
  // Shared by both date fields; `min` is the moment of the latest render.
  const moment = {
    mode: 'datetime',
    min: new Date(),
    // Passes on the seconds alone, so `UnixToDate` uses its default format.
    text: (seconds: number) => UnixToDate(seconds),
  } as const
  return (
    <>
      <RadioField
        required
        label="Schedule Type :"
        options={[
          [INSTANT, 'Instant'],
          [SCHEDULE, 'Schedule'],
        ]}
        value={values.schedule_type}
        onChange={schedule_type => set({ schedule_type })}
      />
      {values.schedule_type === SCHEDULE && (
        <DateField
          {...moment}
          label="Homework Start Date"
          placeholder="Select Start Date"
          value={values.schedule_date}
          onChange={schedule_date => set({ schedule_date })}
        />
      )}
      {values.schedule_type !== '' && (
        <DateField
          {...moment}
          label="Homework End Date"
          placeholder="Select End Date"
          value={values.end_date}
          onChange={end_date => set({ end_date })}
        />
      )}
    </>
  )
}
