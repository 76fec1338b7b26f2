/*
 * Shows a month with coloured days switched off and one meal picker for each of four slots. The
 * route's `id` drives a request whose failure is the one part of the result that reaches the page,
 * as a retry block above the pickers.
 */
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { Retry } from '@/components/blocks/Retry'
import { useRecord } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { MarkedMonth, shortTitleOf } from '@/components/dates/MarkedMonth'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

const slots = ['Brunch', 'Mid Day Meal', 'Snack', 'Dinner']
/**
 * JavaScript counts months from 0, so this is 1 February 2021. It lies between the `min` and `max`
 * given to the month below, and should stay so when either changes.
 */
const firstMonth = new Date(2021, 1, 1)

/** The layout for planning a calendar's days. Calendars aren't filled on the phone, so it saves nothing. */
export function EditMealCal({ navigation, route }: StaffScreen<'EditMealCal'>) {
  const { id } = route.params
  // `id` is also the key, tying the record to the calendar that the route names.
  const { failure, reload } = useRecord(() => Services.editMealCalendarAdmin({ id }), { key: id })
  return (
    <FormPage
      header={<SimpleHeader isBack title="Edit Calender" onBack={navigation.goBack} />}
      above={
        <MarkedMonth
          title={shortTitleOf}
          month={firstMonth}
          min="2012-05-10"
          max="2021-05-30"
          colorOf={() => undefined}
        />
      }
    >
      {!!failure && <Retry reason={failure} onPress={reload} />}
      {slots.map(slot => (
        <PickerField key={slot} label={slot} placeholder="Select Meal" options={[]} onPick={() => {}} />
      ))}
      <SubmitButton title={strings.save} />
    </FormPage>
  )
}
