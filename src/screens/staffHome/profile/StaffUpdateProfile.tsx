/*
 * Loads the stored profile of the person signed in, lets it be edited in sections and sends all of
 * it back as one request. The record passes through profileOf into a StaffProfile, which is the
 * single state that the rows, pictures, attributes and documents read and change. On submit,
 * requestOf turns that state into the parameters of updateProfile. After a success the screen goes
 * back, and the text tells that approval is still to come.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { familyRows } from '@/components/account/familyRows'
import { PictureField } from '@/components/account/PictureField'
import { LIMIT_15MB } from '@/components/blocks/AttachmentField'
import { AttributeFields } from '@/components/blocks/AttributeFields'
import { DocumentsField, type RecordDocument } from '@/components/blocks/DocumentsField'
import { FormFields, requiredIn } from '@/components/blocks/FormFields'
import { FormPage } from '@/components/blocks/FormPage'
import { FormSection } from '@/components/blocks/FormSection'
import { filled, useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import type { PickedFile } from '@/components/files/pickedFiles'
import { viewerOf } from '@/components/files/viewerOf'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import {
  allRows,
  contact,
  type PictureName,
  personal,
  profileOf,
  remarks,
  requestOf,
  type StaffProfile,
  work,
} from './staffProfile'

/**
 * The values before a record is there. Reading no text at all gives an empty list of attributes,
 * which requestOf would send as '[]'. Setting undefined here keeps other_attributes_data out of a
 * request made from these values.
 */
const emptyProfile: StaffProfile = { ...profileOf({}), attributes: undefined }

/** A member of the staff asks for changes to the own profile, which an administrator looks at first. */
export function StaffUpdateProfile({ navigation }: StaffScreen<'StaffUpdateProfile'>) {
  const { goBack } = navigation
  // The rows drawn below come from the same lists that make up allRows. A row shown here but left
  // out of allRows would be neither filled by profileOf, nor tested for being required, nor sent
  // by requestOf.
  const form = useForm({
    start: emptyProfile,
    stored: useStored<Record<string, unknown>>(Services.getMyProfile),
    from: profileOf,
    tests: [['Please fill required details.', profile => !filled(profile, ...requiredIn(allRows))]],
    // The whole profile goes along, not just the changed fields, so untouched rows are sent with
    // the values they were loaded with.
    save: profile => Services.updateProfile(requestOf(profile)),
    ok: {
      title: 'Success',
      text: 'Your request is successfuly taken by admin, now kindly please wait for approval.',
      after: goBack,
    },
    fail: { title: 'Failed' },
  })
  const { values, set } = form

  const onOpen = (document: RecordDocument) => {
    // What viewerOf gives is the list of arguments for navigate, route first. When it gives
    // nothing for a document, the press has no effect.
    const viewer = viewerOf(document)
    if (viewer) navigation.navigate(...viewer)
  }
  // Gives a PictureField its address and its handler. A picture just picked is shown before the
  // school's own one, and an empty address becomes null.
  const picture = (name: PictureName) => ({
    url: values.picked[name]?.uri ?? (values.addresses[name] || null),
    // A file of exactly the limit is still taken, and one that doesn't tell its size counts as 0
    // and passes. A file that is too large leaves the earlier choice in place. The spread keeps
    // the other pictures picked so far, since picked is replaced as a whole.
    onPick: (file: PickedFile) =>
      (file.size ?? 0) > LIMIT_15MB.bytes
        ? alert(LIMIT_15MB.text)
        : set({ picked: { ...values.picked, [name]: file } }),
  })
  return (
    <FormPage form={form} header={<SimpleHeader isBack title="Edit Profile" onBack={goBack} />}>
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
            <Text kind="detail" align="center">
              Father
            </Text>
          </View>
          <View style={styles.parent}>
            <PictureField {...picture('mother_photo')} />
            <Text kind="detail" align="center">
              Mother
            </Text>
          </View>
        </View>
        <FormFields rows={familyRows} form={form} />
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
  parent: { gap: Space.tiny },
})
