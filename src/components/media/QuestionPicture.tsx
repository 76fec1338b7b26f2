import { useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ZoomFrame } from '@/components/files/Zoom'
import { AppImage } from '@/components/lists/AppImage'
import { Colors } from '@/shared/colors'
import { Radius } from '@/shared/space'

/** A question's picture, to zoom and to move. The next one begins whole. */
export function QuestionPicture({ url, place, style }: { url?: string; place: number; style: ViewStyle }) {
  const [size, setSize] = useState<ViewStyle>()
  const picture = <AppImage url={url} resizeMode="contain" style={size} />
  return (
    <View
      style={[styles.frame, style]}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {size && <ZoomFrame key={place}>{picture}</ZoomFrame>}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: Radius.card, backgroundColor: Colors.white },
})
