import { StyleSheet, View } from 'react-native'
import { AttachmentField, LIMIT_15MB } from '@/components/blocks/AttachmentField'
import type { Attribute } from '@/components/blocks/attributes'
import { DocumentSlots, type RecordDocument } from '@/components/blocks/DocumentsField'
import type { Form } from '@/components/blocks/useForm'
import { FilePreviewComponent } from '@/components/files/FilePreviewComponent'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { PhotoFields } from './PhotoFields'
import { type MyProfileRecord, parentPhotos, type StudentProfile, savedDocumentsOf } from './studentProfile'

interface Props {
  form: Form<StudentProfile>
  record: MyProfileRecord
  /** Each that takes a document asks for it until there is one of its name. */
  attributes?: Attribute[]
  onOpen(document: RecordDocument): void
}

/** Only the office can take away a document that the school has already. */
export function PhotosAndDocuments({ form, record, attributes, onOpen }: Props) {
  const { values, set } = form
  const saved = savedDocumentsOf(record)
  return (
    <>
      <PhotoFields photos={parentPhotos} {...{ form, record }} />
      <View style={styles.documents}>
        <Text kind="heading">Documents</Text>
        {saved.map(document => (
          <FilePreviewComponent
            key={document.id ?? document.file_name}
            file={{ ...document, name: document.title || document.name }}
            showRemove={false}
            onPress={onOpen}
          />
        ))}
        <DocumentSlots
          verb="Upload"
          attributes={attributes}
          value={[...saved, ...values.documents]}
          onChange={all => set({ documents: all.slice(saved.length) })}
        />
        <AttachmentField
          many
          label="Add Documents"
          limit={LIMIT_15MB}
          value={values.documents}
          onChange={documents => set({ documents })}
          onOpen={onOpen}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  documents: { gap: Space.small },
})
