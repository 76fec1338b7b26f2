/*
 * Shows a labelled picture in a frame, with a pencil button that opens the photo picker. A picked
 * file goes straight up through `onPick`, and the picture on show is whatever `value` the parent
 * then hands back. The component itself keeps no copy of the picture, just whether the picker is
 * open.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FieldLabel } from '@/components/base/FieldLabel'
import { Press } from '@/components/base/Press'
import { DocumentPickerModal, type PickedFile } from '@/components/files/DocumentPickerModal'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

/** The address of the stored picture, or the one that was picked in its place. */
export type ReceiptImage = string | PickedFile

interface Props {
  label: string
  height: number
  /**
   * Shown under the frame in the "bad" tone. A missing or empty note leaves no gap, as the text is
   * not rendered at all.
   */
  note?: string
  /**
   * A string goes to the image as its address, and a picked file through its `uri`, so both can be
   * previewed before anything is saved.
   */
  value: ReceiptImage
  onPick(picture: PickedFile): void
}

/** A picture that is printed on receipts. */
export function ReceiptPicture({ label, height, note, value, onPick }: Props) {
  // The picker is mounted while this is true. Picking doesn't set it back; the picker has to call
  // `onClose` for that.
  const [isPicking, setPicking] = useState(false)
  return (
    <View style={styles.field}>
      <FieldLabel required>{label}</FieldLabel>
      <View style={styles.frame}>
        <AppImage
          url={typeof value === 'string' ? value : value.uri}
          resizeMode="contain"
          style={{ flex: 1, height }}
        />
        <Press name={`Change ${label}`} style={styles.pencil} onPress={() => setPicking(true)}>
          <AppSvgIcon name="edit" customsize size={22} fill={inkOf()} />
        </Press>
      </View>
      {!!note && (
        <Text kind="caption" tone="bad">
          {note}
        </Text>
      )}
      {isPicking && (
        <DocumentPickerModal
          isChoosFile
          type="photo"
          mediaType="photo"
          onPicked={onPick}
          onClose={() => setPicking(false)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: Space.small },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: Space.small,
    borderWidth: 1,
    borderColor: Colors.lineColor,
    borderRadius: Radius.small,
  },
  pencil: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
