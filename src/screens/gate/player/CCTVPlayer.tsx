/*
 * Shows one camera in a full-screen layer and picks the player by address: pages on a configured
 * cloud host open in a web view, everything else goes to the lazily loaded stream player. While
 * isShow is false nothing is rendered, so closing also unmounts the player and runs its cleanup.
 */
import { lazy, Suspense, useState } from 'react'
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Layer } from '@/components/base/Layer'
import { BackMark } from '@/components/files/BackMark'
import { brand } from '@/platform/brand'
import { WebPage } from '@/platform/webPage'
import { Colors } from '@/shared/colors'
import { isCloudPage } from './isCloudPage'

/** Its code comes with the first stream. */
const VlCPlayerView = lazy(async () => ({ default: (await import('./VlCPlayerView')).VlCPlayerView }))

interface Props {
  isShow: boolean
  url?: string
  close(): void
}

/** One camera over the whole screen. Only its own back mark closes it. */
export function CCTVPlayer({ isShow, url = '', close }: Props) {
  const { width, height } = useWindowDimensions()
  // Must stay below the hook above, since React needs the same hooks in the same order on each
  // render.
  if (!isShow) return null
  return (
    <Layer turns onClose={() => {}}>
      <View style={styles.ground}>
        {isCloudPage(url, Object.values(brand.cameraHosts ?? {})) ? (
          <CloudPage url={url} />
        ) : (
          <Suspense>
            <VlCPlayerView key={url} url={url} />
          </Suspense>
        )}
        <View style={width > height ? styles.backTurned : styles.back}>
          <BackMark onPress={close} />
        </View>
      </View>
    </Layer>
  )
}

function CloudPage({ url }: { url: string }) {
  const [isLoading, setLoading] = useState(true)
  // Serves both onLoad and onError, so the black cover with the spinner goes away on a failed page
  // too.
  const arrive = () => setLoading(false)
  return (
    <View style={styles.page}>
      <WebPage source={{ uri: url }} autoplay cache={false} onLoad={arrive} onError={arrive} />
      {isLoading && <ActivityIndicator color={Colors.white} style={styles.waiting} />}
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'center', backgroundColor: 'black' },
  page: { height: '50%' },
  waiting: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  back: { position: 'absolute', top: 40, left: 30 },
  backTurned: { position: 'absolute', top: 35, left: 25 },
})
