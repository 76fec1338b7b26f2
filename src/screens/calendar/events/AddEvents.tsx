/*
 * Adds a new event or edits a stored one, and an id in the route decides which. With an id, the
 * record is fetched and valuesOf turns it into form values; without one, the form starts from
 * emptyEvent. Each field reads from values and writes back only its own part through set, while
 * PeriodFields gets both whole. The submit button runs save, which leads through form.submit to
 * the completeness test and then to the update or add service.
 */
import type { StaffScreen } from '@/app/routes'
import { backWithNews } from '@/components/blocks/backWithNews'
import { DateField } from '@/components/blocks/DateField'
import { LongFormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { TitledCard } from '@/components/blocks/TitledCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { ClassesFields } from '@/components/menus/ClassesFields'
import { Services } from '@/services'
import { startOfDay, UnixToDate } from '@/shared/dates'
import { strings } from '@/shared/strings'
import { PeriodFields } from '../PeriodFields'
import type { EventCategoryRecord, EventRecord } from './event'
import { emptyEvent, halves, hoursWith, isComplete, minutesWith, valuesOf } from './eventForm'

export function AddEvents({ navigation, route }: StaffScreen<'AddEvents'>) {
  // Both params and data may be absent, which is how MonthTab opens this screen for a new event.
  // The title, the button text, the fetch and the service called all hang on whether id is truthy,
  // so they switch together.
  const id = route.params?.data?.event_id ?? ''
  const access = useAccess('events')
  // A new event has no record to read, so null is passed in place of a query.
  const stored = useStored<EventRecord>(Services.editEventAdmin, id ? { id } : null)
  const categories = useOptions<EventCategoryRecord>(Services.getEventCategoryDropdown)
  const form = useForm({
    start: emptyEvent,
    stored,
    from: valuesOf,
    tests: [['Please fill required fields!', event => !isComplete(event)]],
    // id stands after the spread, so the one from the route wins over any id among the values. The
    // service is picked at save time by the same test as the title.
    save: event => (id ? Services.updateEventAdmin : Services.addEventAdmin)({ ...event, id }),
    ok: () => backWithNews(navigation),
  })
  const { values, set } = form
  // Only adding asks for hasAddAccess here; an update goes straight to form.submit. The guard
  // wraps the call, so the right is asked for when the button is pressed and not while rendering.
  const save = id ? form.submit : () => access.guard('hasAddAccess', form.submit)
  // One lower bound serves the period and the reminder. Being the start of the day and not the
  // present moment, it leaves earlier hours of today open to the reminder, which is picked with a
  // time.
  const today = startOfDay()

  // The hour and minute lists are built from the current value, so a stored time that is off the
  // usual steps can still be shown. A stored minute of 7 arrives as "07", and minutesWith puts it
  // between "05" and "10".
  return (
    <LongFormPage
      header={
        <Header isBack title={id ? strings.edit_events : strings.add_events} onBack={navigation.goBack} />
      }
      form={form}
      beside={[categories]}
    >
      <TitledCard>
        <TextField
          label="Title"
          required
          placeholder="Enter Event Title"
          value={values.title}
          onChangeText={title => set({ title })}
        />
        <ClassesFields values={values} set={set} />
        <PickerField
          label="Category"
          required
          placeholder={strings.select_category}
          options={categories}
          value={values.category_id}
          onPick={category => set({ category_id: `${category.id}` })}
        />
      </TitledCard>
      <TitledCard title="Schedule Event">
        <PeriodFields
          labels={['Start Date', 'End Date']}
          placeholders={['Select Start Date', 'Select End Date']}
          min={today}
          value={values}
          onChange={set}
        />
        <PickerField
          label="Hours"
          required
          placeholder="Select Hours"
          options={hoursWith(values.time_hour)}
          value={values.time_hour}
          onPick={hour => set({ time_hour: hour.id })}
        />
        <PickerField
          label="Minute"
          required
          placeholder="Select Minutes"
          options={minutesWith(values.time_minute)}
          value={values.time_minute}
          onPick={minute => set({ time_minute: minute.id })}
        />
        <PickerField
          label="AM/PM"
          options={halves}
          value={values.time_zone}
          onPick={half => set({ time_zone: half.id })}
        />
      </TitledCard>
      <TitledCard title="Description">
        <TextField
          label="Description"
          placeholder="Enter Description"
          value={values.description}
          onChangeText={description => set({ description })}
        />
        <DateField
          label="Reminder Date"
          required
          placeholder="Select Reminder Date"
          mode="datetime"
          min={today}
          text={seconds => UnixToDate(seconds)}
          value={values.reminder_date}
          onChange={reminder_date => set({ reminder_date })}
        />
        <SubmitButton title={id ? 'Update' : strings.save} isLoading={form.busy} onPr={save} />
      </TitledCard>
    </LongFormPage>
  )
}
