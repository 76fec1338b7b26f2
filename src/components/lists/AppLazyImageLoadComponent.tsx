import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, type ImageProps } from '@/platform/image'
import { MyImages } from '@/shared/images'

export interface PictureProps {
  source?: ImageProps['source']
  style?: StyleProp<ViewStyle>
  resizeMode?: 'cover' | 'contain'
  placeholderSource?: ImageProps['source']
  /** For a picture that its reader can't do without. */
  onError?: () => void
}

const keyOf = (source: ImageProps['source']) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : source

/** The picture in a box of its final size; the placeholder stands there until it has come, or if it never does. */
export function AppLazyImageLoadComponent({ source, style, resizeMode = 'cover', ...rest }: PictureProps) {
  const placeholder = rest.placeholderSource || MyImages.Placeholder
  const [failed, setFailed] = useState<unknown>()
  const wanted = keyOf(source)
  const isShown = Boolean(wanted) && failed !== wanted
  return (
    <View style={[styles.box, style]}>
      <Image
        source={isShown ? source : placeholder}
        placeholder={placeholder}
        placeholderContentFit={resizeMode}
        contentFit={resizeMode}
        recyclingKey={typeof wanted === 'string' ? wanted : undefined}
        onError={() => {
          setFailed(wanted)
          rest.onError?.()
        }}
        style={StyleSheet.absoluteFill}
      />
    </View>
  )
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
