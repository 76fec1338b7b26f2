import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { DocumentPickerModal, type PickedFile } from '@/components/files/DocumentPickerModal'
import { FilePreviewComponent } from '@/components/files/FilePreviewComponent'
import type { ShownFile } from '@/components/files/fileKinds'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'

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
  many?: boolean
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
  limit,
}: Props<File>) {
  const [isOpen, setOpen] = useState(false)
  const add = (picked: PickedFile | PickedFile[]) => {
    const files = [picked].flat()
    if (limit && files.some(file => (file.size ?? 0) > limit.bytes))
      alert((Array.isArray(picked) && limit.textOfMany) || limit.text)
    else onChange(many ? [...value, ...files] : files.slice(0, 1))
  }
  return (
    <View style={styles.field}>
      <Press style={styles.button} onPress={() => setOpen(true)}>
        <AppSvgIcon name="Pin" fill={inkOf()} />
        <Text style={[styles.label, { color: inkOf() }]}>{label}</Text>
      </Press>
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
          multiple={many}
          item_attribute={name}
          onPicked={add}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: h(1) },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  label: { fontFamily: Fonts.Medium, fontSize: textH(1.9) },
})
