/*
 * Picks a player by the link: Drive links go to `GooglePlayer`, all others are reduced to a
 * YouTube id and shown in an embedded web page. While the screen is mounted the phone may turn;
 * leaving takes that back. The bar with the back mark floats over the player, below the top inset.
 */
import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { useInsets } from '@/components/base/useInsets'
import { BackMark } from '@/components/files/BackMark'
import { GooglePlayer, isDriveLink } from '@/components/files/GooglePlayer'
import { useBlackStatusBar } from '@/components/files/useBlackStatusBar'
import { Text } from '@/components/Text'
import { allowTurning, hideSplash } from '@/platform/app'
import { WebPage } from '@/platform/webPage'
import { youtubeId } from '@/shared/youtubeId'

/** One video of YouTube or of Google Drive; the phone may be turned while it plays. */
export function YoutubePlayerX({ navigation, route }: ParentScreen<'YoutubePlayer'>) {
  const { link = '', title } = route.params
  const insets = useInsets()
  useBlackStatusBar()
  // The cleanup matters as much as the start: without it, the other screens could turn too after
  // this one closes. `void` keeps the cleanup from returning a value.
  useEffect(() => {
    hideSplash()
    allowTurning(true)
    return () => void allowTurning(false)
  }, [])
  return (
    <View style={styles.screen}>
      <View style={[styles.bar, { top: insets.top }]}>
        <BackMark title={title} onPress={navigation.goBack} />
      </View>
      {isDriveLink(link) ? <GooglePlayer uri={link} /> : <Youtube id={youtubeId(link)} />}
    </View>
  )
}

function Youtube({ id }: { id?: string }) {
  const [loading, setLoading] = useState(true)
  // The id is missing when none could be read from the link. The state hook stands above this
  // return so that the order of hooks never changes.
  if (!id) return <Text style={styles.missing}>This video can't be played.</Text>
  // YouTube repeats a single embedded video only if `playlist` names that same video beside
  // `loop=1`.
  const options = `autoplay=1&modestbranding=1&rel=0&loop=1&playlist=${id}`
  return (
    <View style={styles.player}>
      <WebPage
        source={{ frame: `https://www.youtube.com/embed/${id}?${options}` }}
        autoplay
        onLoad={() => setLoading(false)}
        onError={() => setLoading(false)}
      />
      {loading && <ActivityIndicator size="small" color="white" style={StyleSheet.absoluteFill} />}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: 'black' },
  bar: { position: 'absolute', zIndex: 1, left: 8, right: 16 },
  player: { height: '50%', backgroundColor: 'black' },
  missing: { color: 'white', textAlign: 'center' },
})
