/*
 * Shows the pictures of the route on a black page, with a way back, a counter, a pager and a
 * download button. They meet in position: it starts at the clamped init, the pager changes it
 * through onIndex, and the counter and the download read it.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { useInsets } from '@/components/base/useInsets'
import { Text } from '@/components/Text'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { BackMark } from './BackMark'
import { useBlackStatusBar } from './useBlackStatusBar'
import { useDownload } from './useDownload'
import { ZoomPager } from './Zoom'

export interface ImagePreviewParams {
  arr: { url: string }[]
  /** The position of the picture shown first. */
  init?: number
  /** Opened by a guest, who can't download. */
  isLogin?: boolean
  data?: unknown
}

/** Pictures over the whole screen. What is downloaded is the one on show. */
export function PreviewImage({ navigation, route }: RootScreen<'PreviewImage'>) {
  const { arr = [], init = 0, isLogin } = route.params
  // Keeps the start within the list: with three pictures, 7 becomes 2 and -1 becomes 0. An empty
  // list gives -1, which is why the pager is drawn only when there are pictures and the download
  // reads its address with `?.`.
  const first = Math.min(Math.max(init, 0), arr.length - 1)
  // Counts from 0, so the counter adds 1: position 2 of three pictures reads "3 / 3".
  const [position, setPosition] = useState(first)
  const insets = useInsets()
  const download = useDownload('Image successfully saved to photos !')
  useBlackStatusBar()

  // The counter appears from two pictures on. The insets keep the bar clear of the top edge and
  // the download button clear of the bottom one, with 10 to spare.
  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <View style={styles.bar}>
        <BackMark onPress={navigation.goBack} />
        {arr.length > 1 && (
          <Text kind="body" tone="white">
            {position + 1} / {arr.length}
          </Text>
        )}
      </View>
      {arr.length > 0 && (
        <ZoomPager urls={arr.map(({ url }) => url)} initial={position} onIndex={setPosition} />
      )}
      {!isLogin && (
        <Press
          style={[styles.download, { paddingBottom: insets.bottom + 10 }]}
          onPress={() => download(arr[position]?.url)}
        >
          <Glyph name="download" size={h(3)} color="white" />
          <Text kind="body" tone="white">
            Download
          </Text>
        </Press>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingLeft: Space.small,
    paddingRight: Space.large,
  },
  download: {
    alignItems: 'center',
    gap: Space.tiny,
    paddingTop: Space.small,
    backgroundColor: 'rgba(0,0,0,0.9)',
  },
})
