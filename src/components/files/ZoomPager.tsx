import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { Gallery } from 'react-native-zoom-toolkit'
import { AppImage } from '@/components/lists/AppImage'

interface Props {
  urls: string[]
  initial?: number
  onIndex?: (position: number) => void
}

/** Pictures to leaf through and to zoom with two fingers or a double tap. */
export const ZoomPager = ({ urls, initial = 0, onIndex }: Props) => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <Gallery
      data={urls}
      keyExtractor={(url, position) => `${position} ${url}`}
      initialIndex={initial}
      onIndexChange={onIndex}
      renderItem={url => (
        <AppImage url={url} resizeMode="contain" style={{ width: '100%', height: '100%' }} />
      )}
    />
  </GestureHandlerRootView>
)
