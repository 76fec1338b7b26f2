import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AttachButton } from '@/components/files/AttachButton'
import { DocumentPickerModal, type PickedFile } from '@/components/files/DocumentPickerModal'
import { FilePreviewComponent } from '@/components/files/FilePreviewComponent'
import { isImage } from '@/components/files/pickedFiles'
import { Space } from '@/shared/space'

interface Props {
  files: PickedFile[]
  onChange(files: PickedFile[]): void
}

/** A child's work: pictures, page after page, or one file of another kind, which the next pick replaces. */
export function PagesField({ files, onChange }: Props) {
  const [isOpen, setOpen] = useState(false)
  const hasPages = files.some(isImage)
  const add = (picked: PickedFile | PickedFile[]) => onChange([...(hasPages ? files : []), picked].flat())
  const button = (
    <AttachButton title={hasPages ? 'Add another page' : 'Upload Homework'} onPress={() => setOpen(true)} />
  )
  return (
    <View style={styles.field}>
      {!hasPages && button}
      {files.map((file, position) => (
        <FilePreviewComponent
          key={file.uri}
          file={files.length > 1 ? { ...file, name: `Page ${position + 1}`, file_name: file.name } : file}
          onRemove={() => onChange(files.filter((_, at) => at !== position))}
        />
      ))}
      {hasPages && button}
      {isOpen && (
        <DocumentPickerModal
          isChoosFile
          multiple
          chooseFileOnlySingle
          // Only a picture can follow a picture.
          type={hasPages ? 'photo' : undefined}
          onPicked={add}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: Space.small },
})
