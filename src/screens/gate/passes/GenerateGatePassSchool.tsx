import type { StaffScreen } from '@/app/routes'
import { DateField } from '@/components/blocks/DateField'
import { Footer } from '@/components/blocks/Footer'
import { FormPage } from '@/components/blocks/FormPage'
import { Page } from '@/components/blocks/Page'
import { PickerField } from '@/components/blocks/PickerField'
import { Retry } from '@/components/blocks/Retry'
import { TextField } from '@/components/blocks/TextField'
import { useOptions } from '@/components/blocks/useOptions'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import type { Choice } from '@/store/records'
import { CompanionPhoto } from './CompanionPhoto'
import { companions, OTHER } from './companions'
import { MobileNumberField } from './MobileNumberField'
import { usePassForm } from './usePassForm'

export function GenerateGatePassSchool({ navigation }: StaffScreen<'GenerateGatePassSchool'>) {
  const form = usePassForm(navigation.goBack)
  const { values, set, family, companion } = form
  const field = (name: 'purpose' | 'remarks' | 'accompanied_name' | 'accompanied_relation') => ({
    value: values[name],
    onChangeText: (text: string) => set({ [name]: text }),
  })
  return (
    <Page>
      <FormPage header={<Header isBack title="Generate Gatepass" onBack={navigation.goBack} />}>
        <StudentFields pupil={form.pupil} choose={form.choose} />
        {!!family.failure && <Retry reason={family.failure} onPress={family.reload} />}
        <PickerField
          required
          label="Accompanied By"
          placeholder="Select accompanied by"
          options={companions}
          value={values.accompanied_id}
          onPick={({ id }) => set({ accompanied_id: id })}
        />
        <DateField
          label="Issued Date"
          placeholder="Select Issued Date"
          value={values.issued_on}
          onChange={issued_on => set({ issued_on })}
        />
        <MobileNumberField phone={form.phone} phoneError={values.phoneError} onChange={set} />
        <TextField required label="Purpose" placeholder="Write Purpose here" {...field('purpose')} />
        <TextField label="Remarks (optional)" placeholder="Write Purpose here" {...field('remarks')} />
        {companion && (
          <CompanionPhoto
            required
            companion={companion}
            picked={values.photo}
            onPick={photo => set({ photo })}
          />
        )}
        {values.accompanied_id === OTHER && (
          <>
            <TextField required label="Name" {...field('accompanied_name')} />
            <TextField required label="Relatonship" {...field('accompanied_relation')} />
          </>
        )}
      </FormPage>
      <Footer>
        <SubmitButton title="Generate Gate Pass" isLoading={form.busy} onPr={form.submit} />
      </Footer>
    </Page>
  )
}

function StudentFields({ pupil, choose }: Pick<ReturnType<typeof usePassForm>, 'pupil' | 'choose'>) {
  const { class_id, section_id, student_id } = pupil
  const { school_id, year } = useStore(state => state.UserReducer.userData) ?? {}
  const classes = useOptions<Choice>(Services.newGetClassDropdown, { school_id, year })
  const sections = useOptions<Choice>(
    Services.newGetSectionDropdown,
    class_id ? { class_id, school_id } : null,
  )
  const students = useOptions<Choice>(
    Services.getStudentDropdown,
    section_id ? { class_id, section_id, year } : null,
  )
  return (
    <>
      <PickerField
        required
        label={strings.class}
        placeholder="Select Class"
        options={classes}
        value={class_id}
        onPick={({ id }) => choose({ class_id: id })}
      />
      <PickerField
        required
        label={strings.section}
        placeholder={sections.loading ? 'Getting Sections' : 'Select Section'}
        options={sections}
        value={section_id}
        onPick={({ id }) => choose({ class_id, section_id: id })}
      />
      <PickerField
        required
        label="Student Name"
        placeholder="Select Student Name"
        options={students}
        value={student_id}
        onPick={({ id }) => choose({ class_id, section_id, student_id: id })}
      />
    </>
  )
}
