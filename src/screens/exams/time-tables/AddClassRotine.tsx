/*
 * Collects the class, section, dates and template of a routine and passes them on to the grid,
 * where subjects are set. Choosing a section loads its subjects, and choosing a template loads its
 * details. The form's check needs both, and the button gives way to a waiting note while either is
 * loading. Nothing is sent to the service from here: submitting navigates with the gathered values
 * as route parameters.
 */
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { ClassSectionFields } from '@/components/blocks/ClassSectionFields'
import { DateField } from '@/components/blocks/DateField'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { Retry } from '@/components/blocks/Retry'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton, SubmitButtonStyles } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { Space } from '@/shared/space'
import { type Choice, type Id, isId } from '@/store/records'
import { freePeriod, type TemplateDetails } from './routineGrid'

/**
 * The casts widen the empty strings to Id, so that the fields can later hold numbers too.
 */
const start = { class_id: '' as Id, section_id: '' as Id, start_date: '' as Id, end_date: '' as Id }

export function AddClassRotine({ navigation, route }: StaffScreen<'AddClassRotine'>) {
  const id = route.params?.id
  // Null takes the place of the arguments when a new routine is made, as there is no id to ask
  // for.
  const stored = useStored<typeof start>(Services.timeTableEditAdmin, id ? { id } : null)
  const templates = useOptions<Choice>(Services.timeTableTemplateDropdownAdmin)
  const [chosen, choose] = useState<Choice>()
  const template = useStored<TemplateDetails>(
    Services.timeTableTemplateEditAdmin,
    chosen ? { id: chosen.id } : null,
  )
  // The check and the save read subjects, which is declared further down. That works only because
  // they run after the render has passed that line; calling them earlier in the render would
  // throw.
  const form = useForm({
    start,
    stored,
    tests: [
      [
        'Please fill required details.',
        ({ class_id, section_id, start_date, end_date }): boolean =>
          ![class_id, section_id].every(isId) ||
          ![start_date, end_date, template.data, subjects.length].every(Boolean),
      ],
    ],
    // The grid stores the routine.
    save: async (routine): Promise<void> =>
      navigation.navigate('SetupClassRoutine', {
        id,
        Subject: subjects,
        selectedTamplteData: template.data ? [template.data] : [],
        SelectedClass: routine.class_id,
        SelectedSection: routine.section_id,
        time_start: routine.start_date,
        time_end: routine.end_date,
      }),
    loader: false,
  })
  const { values, set } = form
  const { class_id, section_id } = values
  // Each id goes out as a JSON list of one: section 61 becomes "[61]". The free period is added to
  // what the service returns, so a section without taught subjects still has one choice and passes
  // the length check.
  const subjects = useOptions(
    Services.getSubjectDropdown,
    isId(section_id)
      ? { class_id: JSON.stringify([class_id]), section_id: JSON.stringify([section_id]) }
      : null,
    (taught: Choice[]) => [...taught, freePeriod],
  )
  // The template's note wins when both are loading. With neither loading this is false, and the
  // button is shown.
  const awaited =
    template.state === 'loading' ? ' Getting Template...' : subjects.loading && ' Getting Subjects'

  // Setting the template that is already chosen would change no state and so load nothing, which
  // is why picking it again calls reload. After a failure the field's value is undefined, and the
  // placeholder keeps showing the chosen name.
  return (
    <FormPage form={form} header={<Header isBack title="Add Class Routine" onBack={navigation.goBack} />}>
      <ClassSectionFields required value={values} onChange={set} />
      {subjects.retry && <Retry reason={subjects.failure} onPress={subjects.retry} />}
      <DateField
        required
        startOfDay
        label="Start"
        placeholder="Select start date"
        min={new Date()}
        value={values.start_date}
        onChange={start_date => set({ start_date })}
      />
      <DateField
        required
        startOfDay
        label="End"
        placeholder="Select end date"
        min={new Date()}
        value={values.end_date}
        onChange={end_date => set({ end_date })}
      />
      <PickerField
        required
        label="Select Template"
        placeholder={chosen?.name ?? 'Select template name'}
        options={templates}
        // One whose details have not come can be picked again.
        value={template.failure ? undefined : chosen?.id}
        onPick={picked => (picked === chosen ? template.reload() : choose(picked))}
      />
      {!!template.failure && <Retry reason={template.failure} onPress={template.reload} />}
      {awaited ? (
        <View style={[SubmitButtonStyles.button, styles.waiting]}>
          <ActivityIndicator color={inkOf()} />
          <Text kind="label">{awaited}</Text>
        </View>
      ) : (
        <SubmitButton title="Next" onPr={form.submit} />
      )}
    </FormPage>
  )
}

/**
 * Comes after the button's own style in the list, so its background colour wins.
 */
const styles = StyleSheet.create({
  waiting: { flexDirection: 'row', gap: Space.small, backgroundColor: Colors.BackGroundColorFirst },
})
