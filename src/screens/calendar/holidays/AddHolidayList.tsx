/*
 * Draws the form that adds a holiday or, when the route names one, changes it. The stored holiday
 * is turned into form values, the fields write their changes back through `set`, and the submit
 * button hands over to the form, which has the tests and the service call. Which of the class and
 * category fields appear follows from the chosen users and parts, so they come and go while the
 * form is filled in.
 */
import type { StaffScreen } from '@/app/routes'
import { parseIds } from '@/components/base/options'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useClasses } from '@/components/blocks/useClasses'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { ChoiceField } from '@/components/menus/ChoiceField'
import { Services } from '@/services'
import { accessMessage } from '@/shared/rights'
import { schoolParts } from '@/shared/schoolParts'
import { strings } from '@/shared/strings'
import type { Choice, Id } from '@/store/records'
import { PeriodFields } from '../PeriodFields'
import type { HolidayRecord } from './holiday'
import {
  emptyHoliday,
  groups,
  needsCategories,
  needsClasses,
  partsOf,
  tests,
  typeOf,
  valuesOf,
} from './holidayForm'

export function AddHolidayList({ navigation, route }: StaffScreen<'AddHolidayList'>) {
  // An empty `id` means a new holiday. This one value decides the title, the request, the service
  // that saves and what follows success.
  const { SelectedID: id = '', hasUpdateAccess } = route.params ?? {}
  // A new holiday has nothing stored, so null stands in place of the request's parameters.
  const stored = useStored<HolidayRecord>(Services.editHolidayCalendarAdmin, id ? { id } : null)
  const classes = useClasses()
  const categories = useOptions<Choice>(Services.daycareDropdownCategoryAdmin)
  // Both services get the form's values together with `id`, which is empty for a new holiday.
  // After a change the screen goes back without a message, while an added holiday brings one and
  // leaves the way back to `after`.
  const form = useForm({
    start: emptyHoliday,
    stored,
    from: valuesOf,
    tests,
    save: holiday =>
      (id ? Services.updateHolidayCalendarAdmin : Services.addHolidayCalendarAdmin)({ ...holiday, id }),
    ok: id
      ? () => navigation.goBack()
      : { title: 'Successfull', text: 'Holiday added successfully!', after: navigation.goBack },
  })
  const { values, set } = form
  // Takes the place of submitting only when an existing holiday is open without the right to
  // update. A new holiday is submitted whatever `hasUpdateAccess` says.
  const refuse = () => accessMessage("Sorry! You don't have the permission to update.")
  // The shared props of the fields whose value is kept as JSON text of ids. The text "[3,5]" is
  // parsed to the chosen ids 3 and 5, and a new choice is written back as text, so the form's
  // values stay plain strings.
  const listed = (name: 'holiday_for' | 'class_id' | 'daycare_category_id') => ({
    required: true,
    chosen: parseIds(values[name]),
    onChange: (ids: Id[]) => set({ [name]: JSON.stringify(ids) }),
  })

  return (
    <FormPage
      header={<Header isBack title={id ? 'Edit Holiday' : 'Add Holiday'} onBack={navigation.goBack} />}
      form={form}
      beside={[classes, categories]}
      footer={
        <SubmitButton
          title={strings.save}
          isLoading={form.busy}
          onPr={id && !hasUpdateAccess ? refuse : form.submit}
        />
      }
    >
      <TextField
        label="Holiday Title"
        required
        placeholder="Enter Holiday Title"
        value={values.holiday_title}
        onChangeText={holiday_title => set({ holiday_title })}
      />
      <PeriodFields
        labels={['Holiday Start Date', 'Holiday End Date']}
        placeholders={[strings.start_date, strings.end_date]}
        value={values}
        onChange={set}
      />
      <ChoiceField label="Users" options={groups} {...listed('holiday_for')} />
      <ChoiceField
        label="For"
        required
        options={schoolParts}
        chosen={partsOf(values.holiday_type)}
        onChange={chosen => set({ holiday_type: typeOf(chosen) })}
      />
      {needsClasses(values) && <ChoiceField label="Classes" options={classes} {...listed('class_id')} />}
      {needsCategories(values) && (
        <ChoiceField label="Category" options={categories} {...listed('daycare_category_id')} />
      )}
    </FormPage>
  )
}
