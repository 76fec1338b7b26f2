/*
 * Adds an instant alert or edits a stored one, for the school, the daycare or both. The chosen
 * audience decides which further fields are shown and which tests apply to them. A stored alert is
 * fetched by its id and cut down to the form's fields, and saving sends all of these along with
 * the id. The alert categories serve both the picker and a test, so the form can't be saved before
 * they have loaded.
 */
import type { StaffScreen } from '@/app/routes'
import { isNone, parseIds } from '@/components/base/options'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { filled, useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { ChoiceField } from '@/components/menus/ChoiceField'
import { ClassesFields } from '@/components/menus/ClassesFields'
import { Services } from '@/services'
import { schoolParts } from '@/shared/schoolParts'
import { strings } from '@/shared/strings'
import { sameId } from '@/store/records'
import { lacksClasses, useDaycareCategories } from '../audience'
import { isForDaycare } from './AlertCard'
import type { InstaCategory } from './CategoriesTab'

const start = {
  /** The id of one audience, or "0" for both. */
  insta_alert_type: '',
  class_id: '',
  section_id: '',
  daycare_category_id: '',
  category_id: '',
  comment: '',
}
type Alert = typeof start

/**
 * Copies the form's own fields and nothing else. Since save spreads the whole alert into the
 * request, any further field of the stored record would otherwise be sent back with it.
 */
const fieldsOf = (alert: Alert): Alert => ({
  insta_alert_type: alert.insta_alert_type,
  class_id: alert.class_id,
  section_id: alert.section_id,
  daycare_category_id: alert.daycare_category_id,
  category_id: alert.category_id,
  comment: alert.comment,
})
/**
 * "0" means both audiences, so it needs classes just as "1" does. Before a choice is made neither
 * matches, and the class fields stay hidden.
 */
const isForSchool = ({ insta_alert_type }: Alert) => ['0', '1'].includes(insta_alert_type)

/** An instant alert, new or stored. What was chosen in a field that is hidden again is still sent. */
export function AddHolidayList({ navigation, route }: StaffScreen<'AddAlert'>) {
  const id = route.params?.id
  // Loaded here and not inside the picker, because lacksCategory has to look through the same
  // options.
  const categories = useOptions<InstaCategory>(Services.getInstaCategoryDropdown)
  const daycareCategories = useDaycareCategories()
  // Asks whether the chosen category is among the loaded options, not merely whether one is set. A
  // stored alert whose category is no longer offered must therefore be given another, and an empty
  // list lets nothing pass.
  const lacksCategory = ({ category_id }: Alert) =>
    !categories.some(category => sameId(category.id, category_id))
  // Without an id null is passed to useStored in place of a query, and the form begins from start.
  // The tests for classes and daycare categories apply by audience, so a field that is hidden
  // can't block saving.
  const form = useForm({
    start,
    stored: useStored<Alert>(Services.editInstaAlertAdmin, id ? { id } : null),
    from: fieldsOf,
    tests: [
      [
        'Please fill mandatory details!',
        alert => !filled(alert, 'insta_alert_type', 'comment') || lacksCategory(alert),
      ],
      ['Please select daycare categories', alert => isForDaycare(alert) && isNone(alert.daycare_category_id)],
      ['Please select class and sections!', alert => isForSchool(alert) && lacksClasses(alert)],
    ],
    // The id is written after the spread, so it comes from the route and not from the form's
    // values.
    save: alert =>
      (id ? Services.updateInstaAlertAdmin : Services.addInstaAlertAdmin)({ ...alert, id: id ?? '' }),
    ok: {
      title: 'Successfull',
      text: id ? 'Updated successfully' : 'Added successfully',
      after: navigation.goBack,
    },
  })
  const { values, set } = form

  // The audience is one text in the form but a list in its field. "0" is shown as "1" and "2" both
  // chosen; choosing two gives "0" again, one gives its own id, and none clears the value. Daycare
  // categories are likewise kept as a JSON text, so the ids 3 and 5 are held as "[3,5]" and parsed
  // for display.
  return (
    <FormPage
      form={form}
      beside={[categories, daycareCategories]}
      header={<Header isBack title={id ? 'Edit Alert' : 'Add Alert'} onBack={navigation.goBack} />}
    >
      <ChoiceField
        required
        label="For"
        options={schoolParts}
        chosen={values.insta_alert_type === '0' ? ['1', '2'] : [values.insta_alert_type]}
        onChange={chosen => set({ insta_alert_type: chosen.length > 1 ? '0' : String(chosen[0] ?? '') })}
      />
      {isForSchool(values) && <ClassesFields values={values} set={set} />}
      <PickerField
        label={strings.category}
        required
        placeholder={strings.select_category}
        options={categories}
        value={values.category_id}
        onPick={category => set({ category_id: String(category.id) })}
      />
      {isForDaycare(values) && (
        <ChoiceField
          required
          label="Daycare Category"
          options={daycareCategories}
          chosen={parseIds(values.daycare_category_id)}
          onChange={chosen => set({ daycare_category_id: JSON.stringify(chosen) })}
        />
      )}
      <TextField
        required
        label="Comment "
        placeholder="Enter Alert Comment"
        multiline
        value={values.comment}
        onChangeText={comment => set({ comment })}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
