import { StyleSheet, View } from 'react-native'
import { PictureField } from '@/components/account/PictureField'
import { AttachmentField, LIMIT_15MB } from '@/components/blocks/AttachmentField'
import type { Attribute } from '@/components/blocks/attributes'
import { DocumentSlots, type RecordDocument } from '@/components/blocks/DocumentsField'
import type { Form } from '@/components/blocks/useForm'
import { FilePreviewComponent } from '@/components/files/FilePreviewComponent'
import type { PickedFile } from '@/components/files/pickedFiles'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Space } from '@/shared/space'
import { type MyProfileRecord, photos, type StudentProfile, savedDocumentsOf } from './studentProfile'

interface Props {
  form: Form<StudentProfile>
  record: MyProfileRecord
  /** Each that takes a document asks for it until there is one of its name. */
  attributes?: Attribute[]
  onOpen(document: RecordDocument): void
}

/** Only the office can take away a document that the school has already. */
export function PhotosAndDocuments({ form: { values, set }, record, attributes, onOpen }: Props) {
  const saved = savedDocumentsOf(record)
  const pick = (key: string, file: PickedFile) =>
    (file.size ?? 0) > LIMIT_15MB.bytes
      ? alert(LIMIT_15MB.text)
      : set({ picked: { ...values.picked, [key]: file } })
  return (
    <>
      <View style={styles.photos}>
        {photos.map(({ key, label }, position) => (
          <View key={key} style={[styles.photo, position === 0 && styles.first]}>
            <PictureField
              url={values.picked[key]?.uri ?? (record[key] || null)}
              onPick={file => pick(key, file)}
            />
            <Text kind="detail" align="center">
              {label}
            </Text>
          </View>
        ))}
      </View>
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
  photos: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', rowGap: Space.large },
  photo: { gap: Space.tiny },
  first: { width: '100%' },
  documents: { gap: Space.small },
})
