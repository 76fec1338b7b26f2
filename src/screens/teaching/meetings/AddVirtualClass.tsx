/*
 * Creates an online class or edits a stored one, depending on whether the route brings an id. The
 * stored meeting and the row handed over by the list are turned into form values by `valuesOf`;
 * every field then writes its change back through `set`. Submitting runs `meetingTests` over the
 * values, sends them to the add or the update service, and on success goes back with news for the
 * screen before.
 */
import type { StaffScreen } from '@/app/routes'
import { backWithNews } from '@/components/blocks/backWithNews'
import { Card } from '@/components/blocks/Card'
import { DateField } from '@/components/blocks/DateField'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { RadioField } from '@/components/blocks/RadioField'
import { TextField } from '@/components/blocks/TextField'
import { useAccess } from '@/components/blocks/useAccess'
import { useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { ClassesFields } from '@/components/menus/ClassesFields'
import { Text } from '@/components/Text'
import { openUrl } from '@/platform/app'
import { MEETING_PAGES } from '@/sdk/config'
import { Services } from '@/services'
import { startOfDay, UnixToDateX } from '@/shared/dates'
import { Space } from '@/shared/space'
import {
  asHttps,
  blankMeeting,
  hoursField,
  meetingTests,
  minutesField,
  SCHEDULED,
  type StoredMeeting,
  valuesOf,
} from './meeting'

const meetingTypes = [
  ['1', 'Google Meet'],
  ['2', 'Zoom Meeting'],
] as const
/**
 * The first value of each pair is what the form stores and sends, the second what the user reads.
 * `SCHEDULED` is shared with the meeting module, and it also decides below whether the date field
 * is drawn.
 */
const scheduleTypes = [
  ['0', 'Instant'],
  [SCHEDULED, 'Schedule'],
] as const

export function AddVirtualClass({ navigation, route }: StaffScreen<'AddVirtualClass'>) {
  // The add button opens this screen without params, so both may be missing; an empty id means a
  // new meeting throughout.
  const { id = '', data } = route.params ?? {}
  const access = useAccess('virtualClasses')
  // Only an edited meeting has a record to load; null stands for no request.
  const stored = useStored<StoredMeeting>(Services.editVirtualMeetAdmin, id ? { id } : null)
  const form = useForm({
    start: blankMeeting,
    stored,
    // `data` is the list's row, which is there only when the list opened the form for editing.
    from: meeting => valuesOf(meeting, data),
    tests: meetingTests,
    // `scheduleText` is merely the readable form of `schedule_date` for the date field, so it is
    // taken out before the rest is sent.
    save: ({ scheduleText: _, ...meeting }) =>
      (id ? Services.updateVirtualMeetAdmin : Services.addVirtualMeetAdmin)({
        ...meeting,
        meeting_url: asHttps(meeting.meeting_url),
        id,
      }),
    ok: () => backWithNews(navigation),
  })
  const { values, set } = form
  // An empty type would give 'Zoom' too, but the button that uses this name is drawn only once a
  // type is chosen.
  const service = values.meeting_type === '1' ? 'GMeet' : 'Zoom'
  // A new meeting has to pass the check for `hasAddAccess` first, while an update is submitted
  // directly.
  const save = () => (id ? form.submit() : access.guard('hasAddAccess', form.submit))

  // The date field reports seconds, while `UnixToDateX` is given milliseconds: 1700000000 is kept
  // as the text '1700000000' and formatted from 1700000000000. Both values are set together, so
  // that the date shown and the date sent can't drift apart. "Start" only opens the page of the
  // chosen service; the meeting's link has to be entered by hand.
  return (
    <FormPage
      form={form}
      header={<Header isBack title={id ? 'Edit Meeting' : 'Create Meeting'} onBack={navigation.goBack} />}
      above={
        <>
          <Card gap={Space.small}>
            <RadioField
              required
              label="Meeting Type"
              options={meetingTypes}
              value={values.meeting_type}
              onChange={meeting_type => set({ meeting_type })}
            />
            <ClassesFields values={values} set={set} />
          </Card>
          <Text kind="heading">Meeting Setup</Text>
        </>
      }
    >
      <PickerField
        required
        label="Hours"
        placeholder="Select Hours"
        {...hoursField(values.hours)}
        onPick={({ id }) => set({ hours: id })}
      />
      <PickerField
        required
        label="Minute"
        placeholder="Select Minutes"
        {...minutesField(values.minutes)}
        onPick={({ id }) => set({ minutes: id })}
      />
      <RadioField
        required
        label="Schedule Type"
        options={scheduleTypes}
        value={values.schedule_type}
        onChange={schedule_type => set({ schedule_type })}
      />
      {values.schedule_type === SCHEDULED && (
        <DateField
          required
          label="Schedule"
          placeholder="Schedule Date"
          mode="datetime"
          min={startOfDay()}
          value={values.schedule_date}
          text={values.scheduleText}
          onChange={seconds =>
            set({ schedule_date: `${seconds}`, scheduleText: UnixToDateX(seconds * 1000) })
          }
        />
      )}
      <TextField
        required
        label="Meeting Name"
        placeholder="Enter Meeting Name"
        value={values.meeting_name}
        onChangeText={meeting_name => set({ meeting_name })}
      />
      <TextField
        required
        label="Meeting Url"
        placeholder="Enter Meeting Url"
        keyboardType="url"
        autoCapitalize="none"
        autoCorrect={false}
        value={values.meeting_url}
        onChangeText={meeting_url => set({ meeting_url })}
      />
      {values.meeting_type !== '' && (
        <QuietButton
          title={`Start ${service}`}
          marginVertical={0}
          onPr={() => openUrl(MEETING_PAGES[service])}
        />
      )}
      <SubmitButton
        title={id ? 'Update Meeting' : 'Create Meeting'}
        marginVertical={0}
        isLoading={form.busy}
        onPr={save}
      />
    </FormPage>
  )
}
