/*
 * Measures the frame first, then draws the picture at that size in a zoom frame. A failed picture
 * gives way to a retry, which mounts it again. A new place or address changes the key, which drops
 * the old zoom and failure.
 */
import { useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Retry } from '@/components/blocks/Retry'
import { ZoomFrame } from '@/components/files/Zoom'
import { AppImage } from '@/components/lists/AppImage'
import { Colors } from '@/shared/colors'
import { Radius } from '@/shared/space'

/** A question's picture, to zoom and to move. The next one begins whole. */
export function QuestionPicture({ url, place, style }: { url?: string; place: number; style: ViewStyle }) {
  // Undefined until the first layout, and no picture is drawn before then.
  const [size, setSize] = useState<ViewStyle>()
  return (
    <View
      style={[styles.frame, style]}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {size && <Picture key={`${place} ${url}`} url={url} size={size} />}
    </View>
  )
}

/**
 * The failure is kept here, below the key; held in the parent, it would outlast its picture.
 */
function Picture({ url, size }: { url?: string; size: ViewStyle }) {
  const [hasFailed, setFailed] = useState(false)
  if (hasFailed)
    return (
      <View style={[styles.middle, size]}>
        <Retry reason="The question could not be loaded." onPress={() => setFailed(false)} />
      </View>
    )
  return (
    <ZoomFrame>
      <AppImage url={url} resizeMode="contain" style={size} onError={() => setFailed(true)} />
    </ZoomFrame>
  )
}

/**
 * The hidden overflow clips a zoomed picture to the frame.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: Radius.card, backgroundColor: Colors.white },
  middle: { justifyContent: 'center' },
})
