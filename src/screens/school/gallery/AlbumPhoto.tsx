/*
 * Draws one photo of an album and, while photos are being chosen, how its saving stands. The mark
 * is read from the shared PhotoSaver, and taps go back to it through toggle. The remaining props
 * pass straight on to PhotoCell, the long press among them.
 */
import { useSyncExternalStore } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Ring } from '@/components/home/Ring'
import { type Photo, PhotoCell } from '@/components/media/PhotoGrid'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import type { PhotoMark, PhotoSaver } from './PhotoSaver'

interface Props {
  photo: Photo
  position: number
  saver: PhotoSaver
  isSelecting: boolean
  onOpen(): void
  onLongPress(): void
}

/** While photos are being chosen, each that isn't saved yet lies under a veil, and a tap chooses it. */
export function AlbumPhoto({ saver, isSelecting, onOpen, ...cell }: Props) {
  // Marks are plain strings, numbers or undefined, so React sees an unchanged mark as equal, and
  // news about another photo doesn't redraw this one.
  const mark = useSyncExternalStore(saver.watch, () => saver.markOf(cell.photo))
  // A saved photo has no veil, and a tap opens it even during a selection.
  const isVeiled = isSelecting && mark !== 'saved'
  return (
    <PhotoCell {...cell} onPress={isVeiled ? () => saver.toggle(cell.photo) : onOpen}>
      {isVeiled && <Veil mark={mark} />}
    </PhotoCell>
  )
}

/**
 * A number such as 44 draws the ring at 44%, and "waiting" draws the spinner. What remains is the
 * circle, filled and ticked for "chosen" and empty for a photo without a mark.
 */
const Veil = ({ mark }: { mark?: PhotoMark }) => (
  <View style={styles.veil}>
    {typeof mark === 'number' ? (
      <Ring percent={mark} size={60} line={5}>
        <Text kind="label" tone="white">{`${mark}%`}</Text>
      </Ring>
    ) : mark === 'waiting' ? (
      <ActivityIndicator size="small" color={Colors.white} style={styles.corner} />
    ) : (
      <View style={[styles.corner, styles.ring, mark === 'chosen' && { backgroundColor: Colors.themeColor }]}>
        {mark === 'chosen' && <Glyph name="check" size={18} color={inkFor('onSchool')} />}
      </View>
    )}
  </View>
)

/**
 * Without as const these values would widen to string, which the style types refuse.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, ...middle, backgroundColor: Colors.veil },
  corner: { position: 'absolute', top: Space.small, right: Space.small, width: 26, height: 26 },
  ring: { ...middle, borderWidth: 2, borderColor: Colors.white, borderRadius: Radius.round },
})
