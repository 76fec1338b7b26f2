/*
 * Draws one screen with two faces: a form for a single student and, for a new one, an import from
 * a file. `useStudentForm` holds the values, the rules and the save; the sections take their rows
 * from the rules and write back through `set`. Class and section belong to the form's values, so
 * the import tab shows and changes the same ones. A finished save or import leads back, and a
 * conversion leads on to `StudentInfo`.
 */
import { useMemo, useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { AttributeFields } from '@/components/blocks/AttributeFields'
import type { Attribute } from '@/components/blocks/attributes'
import type { RecordDocument } from '@/components/blocks/DocumentsField'
import { FormFields } from '@/components/blocks/FormFields'
import { FormPage } from '@/components/blocks/FormPage'
import { FormSection } from '@/components/blocks/FormSection'
import { sameValues } from '@/components/blocks/isFilled'
import { Retry } from '@/components/blocks/Retry'
import { useAccess } from '@/components/blocks/useAccess'
import { ResetButton } from '@/components/buttons/ResetButton'
import { StuSta } from '@/components/buttons/StuSta'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { CsvImport } from '@/components/files/CsvImport'
import type { PickedFile } from '@/components/files/pickedFiles'
import { viewerOf } from '@/components/files/viewerOf'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { ButtonPair } from '../ButtonPair'
import { ClassFields, useClassOptions } from './ClassFields'
import { groups, template } from './form/fields'
import { Photos } from './form/Photos'
import { Placement } from './form/Placement'
import { StudentDocuments } from './form/StudentDocuments'
import { clearedBy } from './form/studentValues'
import { useStudentForm } from './form/useStudentForm'

/**
 * Kept outside the component so that it is the same function at each drawing. `ClassFields` is
 * memoized, and a new function would draw it anew each time.
 */
const always = () => true

/** Admits a student, by hand, from an enquiry or from a file, or changes one. */
export function AddStudent({ navigation, route }: StaffScreen<'AddStudent'>) {
  // Opened without params, the screen gets an empty object, which has neither id nor enquiry and
  // so means a new student.
  const params = route.params ?? {}
  const { goBack } = navigation
  const form = useStudentForm(params, {
    onSaved: goBack,
    // `replace` takes this screen off the stack, so that going back from the list doesn't return
    // to a form that is already converted.
    onConverted: () => navigation.replace('StudentInfo'),
  })
  const { values, set, rules, setUp } = form
  const { class_id, section_id, year, category_id, selectedType, attributes = [] } = values
  const classes = useClassOptions()
  const [isForm, setForm] = useState(true)
  // Held here and not in the import, which is unmounted while the form is shown; the picked file
  // outlasts a switch of tabs.
  const [file, setFile] = useState<PickedFile>()
  // While these stay the same, a key in another field draws neither the attributes nor the documents anew.
  const on = useMemo(
    () => ({
      attributes: (attributes: Attribute[]) => set({ attributes }),
      documents: (documents: RecordDocument[]) => set({ documents }),
      open(document: RecordDocument) {
        const viewer = viewerOf({ ...document, name: document.name || document.title })
        // Without a viewer the press does nothing. Otherwise the result holds the arguments for
        // `navigate`, hence the spread.
        if (viewer) navigation.navigate(...viewer)
      },
    }),
    [set, navigation],
  )
  const access = useAccess('students')
  // An edit and the child of an enquiry go by the rights of the list that led here.
  const isNew = !params.id && !params.fromEnq
  // The right to add is checked on the press of Save, not on opening the screen.
  const save = isNew ? () => access.guard('hasAddAccess', form.submit) : form.submit
  // Tab 1 is the form and needs no right. The import adds students, so its tab changes only when
  // the guard runs the callback.
  const showTab = (tab: number) =>
    tab === 1 ? setForm(true) : access.guard('hasAddAccess', () => setForm(false))

  const header = <SimpleHeader isBack title={params.id ? 'Edit Student' : 'Add Student'} onBack={goBack} />
  // For an edit or an enquiry this is false, which React draws as nothing. With no tabs to press,
  // `isForm` stays true for them.
  const tabs = isNew && <StuSta text1="Form" text2="Import" isTabSelect={isForm} onSelectTab={showTab} />
  if (!isForm)
    return (
      <FormPage header={header} above={tabs}>
        <ClassFields
          classes={classes}
          classId={class_id}
          sectionId={section_id}
          isRequired={always}
          onChange={set}
        />
        <CsvImport
          template={() => template}
          file={file}
          onFile={setFile}
          isReady={Boolean(class_id && section_id)}
          send={userfile => Services.studentImportCsvAdmin({ class_id, section_id, userfile })}
          onDone={goBack}
        />
      </FormPage>
    )

  const reset = () => {
    // The reset button compares the values with this same result, so right after a reset the form
    // counts as empty.
    set(clearedBy(rules))
    // The file is no part of the form's values and has to be cleared apart.
    setFile(undefined)
  }
  const [family, more] = [rules.rowsIn('family'), rules.rowsIn('more')]
  const parents = ['father_photo', 'mother_photo'] as const
  // This flag is part of the section's key. When the rules come to demand a row or a parent's
  // photo, React mounts the section anew with `startsOpen` true, so the demanded fields don't stay
  // in a closed section.
  const needsFamily = family.some(row => row.required) || parents.some(rules.isRequired)
  // Attributes can make this section appear, but they don't open it; only a required row does.
  const needsMore = more.some(row => row.required)
  return (
    <FormPage form={form} beside={[classes, setUp]} header={header} above={tabs}>
      {setUp.failure && (
        <Retry
          reason={`The school’s settings for this form are missing.\n${setUp.failure}`}
          onPress={setUp.retry}
        />
      )}
      <Photos names={['image']} form={form} rules={rules} />
      {(['personal', 'contact'] as const).map(
        group =>
          rules.rowsIn(group).length > 0 && (
            <FormSection key={group} startsOpen title={groups[group]}>
              <FormFields rows={rules.rowsIn(group)} form={form} />
            </FormSection>
          ),
      )}
      <FormSection startsOpen title={groups.school}>
        <Placement
          {...{ selectedType, year, class_id, section_id, category_id, classes, rules, set }}
          isSchoolFixed={Boolean(params.id)}
        />
        <FormFields rows={rules.rowsIn('school')} form={form} />
      </FormSection>
      {(family.length > 0 || parents.some(rules.isShown)) && (
        <FormSection key={`family ${needsFamily}`} startsOpen={needsFamily} title={groups.family}>
          <Photos names={[...parents]} form={form} rules={rules} />
          <FormFields rows={family} form={form} />
        </FormSection>
      )}
      {(more.length > 0 || attributes.length > 0) && (
        <FormSection key={`more ${needsMore}`} startsOpen={needsMore} title={groups.more}>
          <FormFields rows={more} form={form} />
          <AttributeFields value={attributes} onChange={on.attributes} />
        </FormSection>
      )}
      <FormSection startsOpen title="Documents">
        <StudentDocuments
          value={values.documents}
          attributes={attributes}
          onChange={on.documents}
          onOpen={on.open}
        />
      </FormSection>
      <ButtonPair>
        <ResetButton isEmpty={sameValues(clearedBy(rules), values)} onPr={reset} />
        <SubmitButton title={strings.save} isLoading={form.busy} onPr={save} />
      </ButtonPair>
    </FormPage>
  )
}
