/*
 * Lets a member of the staff edit the own profile and sends the result as a request for approval.
 * The outer component loads the record and shows a loader or a retry until there is one; only then
 * is the form mounted, so it can start from complete values. The form keeps texts, pictures and
 * documents in one set of values, which profileOf makes from the record and requestOf turns back
 * into what the service takes. Its rows come from tables in staffProfile, which also decide what
 * is required.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { PictureField } from '@/components/account/PictureField'
import { LIMIT_15MB } from '@/components/blocks/AttachmentField'
import { AttributeFields } from '@/components/blocks/AttributeFields'
import { DocumentsField, type RecordDocument } from '@/components/blocks/DocumentsField'
import { FormFields, requiredIn } from '@/components/blocks/FormFields'
import { FormPage } from '@/components/blocks/FormPage'
import { FormSection } from '@/components/blocks/FormSection'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/PagedList'
import { filled, useForm } from '@/components/blocks/useForm'
import { useRecord } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import type { PickedFile } from '@/components/files/pickedFiles'
import { viewerOf } from '@/components/files/viewerOf'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { failureText, Services } from '@/services'
import { Colors } from '@/shared/colors'
import { textH } from '@/shared/frame'
import {
  allRows,
  contact,
  family,
  type PictureName,
  personal,
  profileOf,
  remarks,
  requestOf,
  type StaffProfile,
  work,
} from './staffProfile'

/** A member of the staff asks for changes to the own profile, which an administrator looks at first. */
export function StaffUpdateProfile({ navigation }: StaffScreen<'StaffUpdateProfile'>) {
  const { data, state, failure, reload } = useRecord(() => Services.getMyProfile<Record<string, unknown>>({}))
  if (data)
    return (
      <ProfileForm
        start={profileOf(data)}
        goBack={navigation.goBack}
        onOpen={document => {
          // Not every document has a viewer; without one a press does nothing. Otherwise the
          // viewer is the list of arguments for `navigate`: the screen and its parameters.
          const viewer = viewerOf(document)
          if (viewer) navigation.navigate(...viewer)
        }}
      />
    )
  // Reached only while there is no record. A failure that brought no reason of its own gets the
  // general text, so the retry is not left without an explanation.
  return (
    <Page>
      <SimpleHeader isBack title={title} onBack={navigation.goBack} />
      {state === 'loading' ? (
        <BottomLoader />
      ) : (
        <Retry reason={failure ?? failureText(undefined)} onPress={reload} />
      )}
    </Page>
  )
}

/**
 * Shared by both headers, so the title does not change when the form replaces the loader. It may
 * stand below the component because it is read only on rendering, when the whole module has run.
 */
const title = 'Edit Profile'

/**
 * The form knows nothing of navigation: leaving and opening a document are handed in.
 */
interface Props {
  start: StaffProfile
  goBack(): void
  onOpen(document: RecordDocument): void
}

function ProfileForm({ start, goBack, onOpen }: Props) {
  // A test returns true when the form must be refused. This one goes through the required rows of
  // all sections, so a missing value also counts in "Work" or "Family", which start closed.
  const form = useForm({
    start,
    tests: [['Please fill required details.', profile => !filled(profile, ...requiredIn(allRows))]],
    // The page is left through `after`, which belongs to success alone; after a failure the form
    // stays with what was typed.
    save: profile => Services.updateProfile(requestOf(profile)),
    ok: {
      title: 'Success',
      text: 'Your request is successfuly taken by admin, now kindly please wait for approval.',
      after: goBack,
    },
    fail: reason => alert('Failed', failureText(reason), [{ text: 'Ok' }]),
  })
  const { values, set } = form

  // The address and the action of one picture field, so that the three fields differ by name only.
  // A newly picked file comes before the stored address, and an empty address becomes null.
  const picture = (name: PictureName) => ({
    url: values.picked[name]?.uri ?? (values.addresses[name] || null),
    // A file over the limit is refused with a message and the earlier picture stays; one of
    // exactly the limit is taken, and one of unknown size counts as 0. The other picks are copied
    // along, since `picked` is replaced as a whole: without that, choosing the mother's photo
    // would drop the father's.
    onPick: (file: PickedFile) =>
      (file.size ?? 0) > LIMIT_15MB.bytes
        ? alert(LIMIT_15MB.text)
        : set({ picked: { ...values.picked, [name]: file } }),
  })
  // The document field also gets the attributes, which are edited in the section above it, so a
  // change there reaches it on the next render.
  return (
    <FormPage header={<SimpleHeader isBack title={title} onBack={goBack} />}>
      <PictureField {...picture('image')} />
      <FormSection startsOpen title="Personal Details">
        <FormFields rows={personal} form={form} />
      </FormSection>
      <FormSection startsOpen title="Contact">
        <FormFields rows={contact} form={form} />
      </FormSection>
      <FormSection title="Work">
        <FormFields rows={work} form={form} />
      </FormSection>
      <FormSection title="Family">
        <View style={styles.parents}>
          <View style={styles.parent}>
            <PictureField {...picture('father_photo')} />
            <Text style={styles.caption}>Father</Text>
          </View>
          <View style={styles.parent}>
            <PictureField {...picture('mother_photo')} />
            <Text style={styles.caption}>Mother</Text>
          </View>
        </View>
        <FormFields rows={family} form={form} />
      </FormSection>
      <FormSection title="More Information">
        <AttributeFields value={values.attributes ?? []} onChange={attributes => set({ attributes })} />
        <FormFields rows={remarks} form={form} />
      </FormSection>
      <FormSection startsOpen title="Documents">
        <DocumentsField
          attributes={values.attributes}
          value={values.documents}
          onChange={documents => set({ documents })}
          onOpen={onOpen}
        />
      </FormSection>
      <SubmitButton title="Update" isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}

const styles = StyleSheet.create({
  parents: { flexDirection: 'row', justifyContent: 'space-around' },
  parent: { gap: 6 },
  caption: { color: Colors.TextColorFirst, fontSize: textH(1.65), textAlign: 'center' },
})
