/*
 * Lets a visitor choose a branch and program types and fill in that branch's admission form. The
 * chosen branch drives `useBranchForm`, whose sections are filtered by the chosen types and drawn
 * field by field. All fields write into one `entries` object, which is copied to `unsent` so that
 * it outlasts the screen. Sending first checks the drawn fields and then hands the finished record
 * to the "Verify" screen, so nothing is submitted from here.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Heading } from '@/components/base/Heading'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useOptions } from '@/components/blocks/useOptions'
import { useRecord } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { EnquiryField } from '@/components/enquiry/EnquiryField'
import { type Entries, type Field, genders } from '@/components/enquiry/fields'
import { Header } from '@/components/headers/Header'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { ClassSectionDropdown } from '@/components/menus/ClassSectionDropdown'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { useStore } from '@/store'
import type { Choice, Id } from '@/store/records'
import { CentreFields, type Place } from './CentreFields'
import { isDrawn, isSchool, recordOf, refusalOf, unsent } from './enquiryForm'
import { useBranchForm } from './useBranchForm'
import { useProgrammes } from './useProgrammes'

/** A visitor asks one of the school's branches for a place, with the form that this branch has set up. */
export function AddEnquiry({ navigation }: RootScreen<'AdmissionEnquiry'>) {
  const franchiser_id = useStore(state => state.AppDataReducer.appData?.franchiser_id)
  const appId = useStore(state => state.CommonCMPTReducer.AppId)
  // Undefined until the visitor touches the branch fields, which is what lets a single branch be
  // taken by itself.
  const [place, setPlace] = useState<Place>()
  const [types, setTypes] = useState<Id[]>([])
  // Kept by the fields' names: what was entered is still there when another branch asks for it too.
  const [entries, setEntries] = useState(unsent.entries)
  // Merges into the latest entries, so calls that follow each other in one event don't overwrite
  // one another. Passing a field as `undefined` clears it and leaves the rest alone.
  const enter = (part: Entries) => setEntries(old => ({ ...old, ...part }))
  // `unsent` lives in its module and not in this component, so a screen opened later starts from
  // what was entered here.
  useEffect(() => {
    unsent.entries = entries
  }, [entries])

  const schools = useRecord(() =>
    Services.getEnrollDataDropdown<{ school_list?: { school_id: Id }[] }>({ appId }),
  )
  // Empty while loading and after a failure, which hides the branch card. If the list holds one
  // branch with id 7, `branch` is 7 at once; as soon as `place` is set, only its centre counts,
  // even if none is chosen yet.
  const branches = schools.data?.school_list ?? []
  // Where there is only one branch, nobody has to choose it.
  const branch = place ? place.centre?.id : branches.length === 1 ? branches[0].school_id : undefined
  const form = useBranchForm(branch)
  // Missing until the types have loaded. The card shows a note meanwhile, and `isForSchool`
  // answers false.
  const programmes = useProgrammes(franchiser_id)
  const sources = useOptions<Choice>(Services.getEnquirySourceDropdown, { franchiser_id })

  // Takes the ids as a parameter because the dropdown's handler must ask about the new choice
  // before `types` has changed.
  const isForSchool = (ids: Id[]) =>
    programmes?.some(type => isSchool(type) && ids.includes(type.id)) ?? false
  // Both the page and the check on sending use these filtered fields, so a visitor isn't refused
  // over a field that isn't on the screen.
  const sections = form.sections.map(({ section_name, section_data }) => ({
    section_name,
    fields: section_data.filter(field => isDrawn(field, isForSchool(types))),
  }))
  // Choices by field name; a field that isn't listed gets an empty list. Classes come from the
  // branch's form, so they change with the branch.
  const lists: Record<string, Choice[]> = { class_id: form.classes, source_id: sources, sex: genders }
  const optionsOf = ({ field_name }: Field) => lists[field_name] ?? []

  const submit = () => {
    const fields = sections.flatMap(section => section.fields)
    const refusal = refusalOf({ fields, entries, optionsOf, branch, types })
    // A refusal keeps the visitor on the form. Otherwise the record is built from the form's full
    // sections, not from the filtered ones that were checked.
    if (refusal) alert(refusal.title, refusal.text)
    else navigation.navigate('Verify', recordOf(form.sections, entries, branch, types))
  }

  // Only the branches and the form hold the page back; program types and enquiry sources may
  // arrive later.
  const isLoading = [schools, form].some(({ state }) => state === 'loading')
  // If both failed, the branches come first, and the retry button reloads just the one found here.
  // While either is loading, the loader is shown instead.
  const failed = [schools, form].find(({ state }) => state === 'failed')
  const { bottom } = useInsets()
  return (
    <Page>
      <Header isBack title="Admission Enquiry" onBack={navigation.goBack} />
      <KeyboardAwareScrollView
        bottomOffset={15}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {branches.length > 0 && (
          <AppShadowView style={styles.card}>
            <View style={styles.fields}>
              <CentreFields
                franchise={franchiser_id}
                labels={['Select State', 'Select City', 'Select Branch']}
                noun="Branch"
                place={place ?? {}}
                onChange={next => {
                  setPlace(next)
                  // The class was picked from the old branch's list, so it can't be carried over.
                  // The other entries stay.
                  enter({ class_id: undefined })
                }}
              />
            </View>
            {programmes ? (
              <ClassSectionDropdown
                multipleWithCustom
                place="For"
                customData={programmes}
                onCustomValueChange={text => {
                  // The dropdown hands over its choice as JSON text: "[2,5]" becomes the ids 2 and
                  // 5.
                  const ids: Id[] = JSON.parse(text)
                  setTypes(ids)
                  // Asks about `ids`, since `types` keeps its old value until the next render.
                  // Once no school type is left, the class is cleared so that it doesn't linger in
                  // the entries.
                  if (!isForSchool(ids)) enter({ class_id: undefined })
                }}
              />
            ) : (
              <Text style={styles.loading}>Loading program types...</Text>
            )}
          </AppShadowView>
        )}
        {isLoading ? (
          <BottomLoader />
        ) : failed ? (
          <Retry reason={failed.failure} onPress={failed.reload} />
        ) : (
          sections.map(({ section_name, fields }) => (
            <View key={section_name}>
              <Heading text={section_name} />
              <AppShadowView style={[styles.card, styles.fields]}>
                {fields.map(field => (
                  <EnquiryField
                    key={field.field_name}
                    field={field}
                    value={entries[field.field_name]}
                    options={optionsOf(field)}
                    onChange={value => enter({ [field.field_name]: value })}
                  />
                ))}
              </AppShadowView>
            </View>
          ))
        )}
      </KeyboardAwareScrollView>
      {!isLoading && !failed && (
        <View style={[styles.bar, { paddingBottom: bottom }]}>
          <SubmitButton title="Send Enquiry" onPr={submit} />
        </View>
      )}
    </Page>
  )
}

/**
 * `card` and `fields` are separate because the branch card spaces only its inner view, while the
 * cards of the form use both at once. `bar` lies outside the scroll view, so the button stays in
 * place, and its bottom inset is added inline.
 */
const styles = StyleSheet.create({
  content: { padding: Space.large },
  card: { padding: Space.large },
  fields: { gap: Space.large },
  loading: { marginTop: Space.large },
  bar: { paddingHorizontal: Space.large },
})
