/*
 * Lets a form choose one cover image: a tile opens the picker, and a chosen cover is shown with a
 * mark to remove it. The cover belongs to the parent, which gets a new file or the empty text
 * through onChange and passes it back in.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DocumentPickerModal, type PickedFile } from '@/components/files/DocumentPickerModal'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { DropMark, PickTile } from '../PickTile'

/** A picked file, or the address of the stored cover; the empty text without either. */
export type Cover = PickedFile | string

export function CoverField({ cover, onChange }: { cover: Cover; onChange(cover: Cover): void }) {
  // Only onClose sets this back to false. Picking a file changes the cover but doesn't unmount the
  // picker, which has to report its own closing.
  const [isPicking, setPicking] = useState(false)
  return (
    <>
      {cover ? (
        <View style={styles.field}>
          <Text kind="detail">Cover image</Text>
          <View>
            <AppImage url={typeof cover === 'string' ? cover : cover.uri} style={styles.picture} />
            <DropMark name="Remove cover" onPress={() => onChange('')} />
          </View>
        </View>
      ) : (
        <PickTile icon="Gallery" text="Select Cover Image" onPress={() => setPicking(true)} />
      )}
      {isPicking && (
        <DocumentPickerModal
          mediaType="photo"
          type="photo"
          isChoosFile
          onPicked={onChange}
          onClose={() => setPicking(false)}
        />
      )}
    </>
  )
}

/**
 * flex-start keeps the box around the picture as wide as the picture. Stretched to the full row,
 * it would carry the remove mark to the far edge.
 */
const styles = StyleSheet.create({
  field: { alignItems: 'flex-start', gap: Space.medium },
  picture: { width: h(15), height: h(15), borderRadius: Radius.medium },
})
