import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AttachButton } from '@/components/files/AttachButton'
import { DocumentPickerModal, type PickedFile } from '@/components/files/DocumentPickerModal'
import { FilePreviewComponent } from '@/components/files/FilePreviewComponent'
import type { ShownFile } from '@/components/files/fileKinds'
import { alert } from '@/platform/dialogs'
import { Space } from '@/shared/space'

interface Limit {
  bytes: number
  text: string
  /** Said when several files were picked at once. */
  textOfMany?: string
}

export const LIMIT_15MB: Limit = {
  bytes: 15728640,
  text: 'File size exceeds 15MB limit. Please select a smaller file.',
  textOfMany: 'File size exceeds 15MB limit. Please select smaller files.',
}

interface Props<File extends ShownFile> {
  /** The words of the button. */
  label?: string
  /** Files that were picked, and those that the service keeps. */
  value: (File | PickedFile)[]
  onChange(files: (File | PickedFile)[]): void
  /** Shows a file that is pressed. */
  onOpen?(file: File | PickedFile): void
  /** The name that a picked file gets in place of its own. */
  name?: string
  /** What is asked for; pictures and every kind of file without it. */
  kind?: 'photo' | 'video' | 'csv'
  /** Takes several files. Without it the field holds one, and a pick replaces it. */
  many?: boolean
  /** With `many`: a pick replaces the earlier files instead of adding to them. */
  replaces?: boolean
  /** Several pictures of one pick are joined into one PDF, which counts as one file. */
  joinsPictures?: boolean
  /** No button while the field holds this many files; what a pick has beyond them is left out, and the user told. */
  max?: number
  /** A pick with a larger file is refused, and the earlier files stay. */
  limit?: Limit
}

const keyOf = ({ uri, file_name, name }: ShownFile) => uri ?? file_name ?? name

/** The files of a form: pick, look, take away. A file that is too large is refused before it is sent. */
export function AttachmentField<File extends ShownFile = PickedFile>({
  label = 'Attach File',
  value,
  onChange,
  onOpen,
  name,
  kind,
  many,
  replaces,
  joinsPictures,
  max = Number.POSITIVE_INFINITY,
  limit,
}: Props<File>) {
  const [isOpen, setOpen] = useState(false)
  const add = (picked: PickedFile | PickedFile[]) => {
    const files = [picked].flat()
    if (limit && files.some(file => (file.size ?? 0) > limit.bytes))
      return alert((many && Array.isArray(picked) && limit.textOfMany) || limit.text)
    if (!many) return onChange(files.slice(0, 1))
    const all = replaces ? files : [...value, ...files]
    if (all.length > max) alert('You have selected the maximum number of media allowed')
    onChange(all.slice(0, max))
  }
  return (
    <View style={styles.field}>
      {value.length < max && <AttachButton title={label} onPress={() => setOpen(true)} />}
      {value.map((file, position) => (
        <FilePreviewComponent
          key={keyOf(file)}
          file={file}
          onPress={onOpen}
          onRemove={() => onChange(value.filter((_, at) => at !== position))}
        />
      ))}
      {isOpen && (
        <DocumentPickerModal
          isChoosFile
          isMedia={kind === 'csv'}
          mediaType={kind}
          type={kind}
          multiple={many || joinsPictures}
          convetToPdf={joinsPictures}
          chooseFileOnlySingle={!many}
          item_attribute={name}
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
