/*
 * Runs a sample event form on local state alone. Fields write into event through setter, and a
 * press on save puts the result of validate into errors, from where Checked shows each message
 * under its field. Field names tie it together: the same key finds the value, the error and, for
 * pickers, the choices.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { DateField } from '@/components/blocks/DateField'
import { LongFormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { TitledCard } from '@/components/blocks/TitledCard'
import { useAction } from '@/components/blocks/useAction'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { pause } from '@/shared/pause'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { type Errors, emptySample, validate } from './sampleEvent'

/**
 * The keys must match field names of the sample event, since choice uses one name to look up the
 * options, the value and the error.
 */
const choices = {
  category: ['Celebration', 'Sports', 'Learning'],
  classId: ['Nursery', 'LKG', 'UKG'],
  sectionId: ['A', 'B'],
  studentId: ['Aarav Sharma', 'Diya Patel', 'Kabir Khan'],
}

const pretendToSave = () => pause(1000)
/**
 * Pads the clock text to the eight characters of "00:00 AM": "9:05 AM" has seven and becomes
 * "09:05 AM", while "10:30 PM" stays as it is.
 */
const clockOf = (seconds: number) => UnixToDate(seconds, 'time').padStart('00:00 AM'.length, '0')

/** Shows how a form tells each fault under its field. It asks the service nothing, and only pretends to save. */
export function SampleEventForm({ navigation }: StaffScreen<'SampleEventForm'>) {
  const [event, setEvent] = useState(emptySample)
  const [errors, setErrors] = useState<Errors>({})
  const { run, busy } = useAction()
  // The check below reads found and not errors, because the new state is visible only in the next
  // render. Setting it before the return also clears messages of an earlier try once nothing is
  // wrong. Going back is handed to the success message as its after step.
  const handleSave = () => {
    const found = validate(event)
    setErrors(found)
    if (Object.keys(found).length > 0) return
    const ok = { title: 'Success', text: 'Event added successfully!', button: 'OK', after: navigation.goBack }
    run(pretendToSave, { ok, loader: false, wait: 0 })
  }

  // Returns a handler for one field. Updating from the old state keeps the other fields as they
  // are. Errors are left alone, so a message stays under a corrected field until the next save.
  const setter = (name: keyof Errors) => (value: string | number) =>
    setEvent(old => ({ ...old, [name]: value }))
  // text, choice and day are called as plain functions, not used as components. A component
  // created inside this one would be a new type on each render, so React would remount the field
  // and typing would lose its focus.
  const text = (name: 'eventName' | 'description', label: string) => (
    <Checked error={errors[name]}>
      <TextField
        label={label}
        placeholder={`Enter ${label}`}
        value={event[name]}
        onChangeText={setter(name)}
      />
    </Checked>
  )
  // The sample words have no ids, so each word serves as its own id and is what the event stores.
  const choice = (name: keyof typeof choices, label: string) => (
    <Checked error={errors[name]}>
      <PickerField
        label={label}
        placeholder={`Select ${label}`}
        options={choices[name].map(word => ({ id: word, name: word }))}
        value={event[name]}
        onPick={({ id }) => setter(name)(id)}
      />
    </Checked>
  )
  const day = (name: 'startDate' | 'endDate' | 'reminder', label: string) => (
    <Checked error={errors[name]}>
      <DateField
        label={label}
        placeholder={`Select ${label}`}
        startOfDay
        value={event[name]}
        onChange={setter(name)}
      />
    </Checked>
  )
  return (
    <LongFormPage header={<Header isBack title={strings.add_events} onBack={navigation.goBack} />}>
      <TitledCard>
        {text('eventName', 'Event Name')}
        {choice('classId', 'Class')}
        {choice('sectionId', 'Section')}
        {choice('studentId', 'Student')}
        {choice('category', 'Category')}
      </TitledCard>
      <TitledCard title="Schedule Event">
        {day('startDate', 'Start Date')}
        {day('endDate', 'End Date')}
        <Checked error={errors.time}>
          <DateField
            label="Time"
            placeholder="Select Time"
            mode="time"
            text={clockOf}
            value={event.time}
            onChange={setter('time')}
          />
        </Checked>
      </TitledCard>
      <TitledCard title="Description">
        {text('description', 'Description')}
        {day('reminder', 'Reminder Date')}
        <SubmitButton title={strings.save} isLoading={busy} onPr={handleSave} />
      </TitledCard>
    </LongFormPage>
  )
}

/**
 * Declared after the form that uses it, which works because it is read only at render, when the
 * module has finished loading.
 */
const Checked = ({ error, children }: { error?: string; children: ReactNode }) => (
  <View style={styles.checked}>
    {children}
    {!!error && (
      <Text kind="caption" tone="bad">
        {error}
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({ checked: { gap: Space.tiny } })
