import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { DocumentPickerModal, type PickedFile } from '@/components/files/DocumentPickerModal'
import { FilePreviewComponent } from '@/components/files/FilePreviewComponent'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'

interface Limit {
  bytes: number
  text: string
}

export const LIMIT_15MB: Limit = {
  bytes: 15728640,
  text: 'File size exceeds 15MB limit. Please select a smaller file.',
}

interface Props {
  label?: string
  value: PickedFile[]
  onChange(files: PickedFile[]): void
  /** What the picker offers; everything without it. */
  type?: string
  many?: boolean
  limit?: Limit
}

/** The files of a form: pick, look, take away. A file that is too large is refused before it is sent. */
export function AttachmentField({ label = 'Attach File', value, onChange, type, many, limit }: Props) {
  const [isOpen, setOpen] = useState(false)
  const add = (picked: PickedFile | PickedFile[]) => {
    const files = [picked].flat()
    if (limit && files.some(file => (file.size ?? 0) > limit.bytes)) alert(limit.text)
    else onChange(many ? [...value, ...files] : files.slice(0, 1))
  }
  return (
    <View style={styles.field}>
      <Pressable accessibilityRole="button" style={styles.button} onPress={() => setOpen(true)}>
        <AppSvgIcon name="Pin" fill={inkOf()} />
        <Text style={[styles.label, { color: inkOf() }]}>{label}</Text>
      </Pressable>
      {value.map((file, position) => (
        <FilePreviewComponent
          key={file.uri}
          file={file}
          onRemove={() => onChange(value.filter((_, at) => at !== position))}
        />
      ))}
      {isOpen && (
        <DocumentPickerModal
          isChoosFile
          type={type}
          multiple={many}
          onPicked={add}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: h(1), marginTop: h(2) },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: h(5) },
  label: { fontFamily: Fonts.Medium, fontSize: textH(1.9) },
})
