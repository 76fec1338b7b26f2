/*
 * Turns a link into one of three views: a notice if it yields no id of eleven characters, an offer
 * to retry if that id has failed, else the embedded player with a spinner until it loads. While
 * the screen has focus, a timer keeps running the clean-up scripts in the page.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Retry } from '@/components/blocks/Retry'
import { Text } from '@/components/Text'
import { WebPage, type WebPageHandle } from '@/platform/webPage'
import { Colors } from '@/shared/colors'
import { youtubeId } from '@/shared/youtubeId'

/** The title bar and the wall of further videos lead a child away from the lesson. */
const cleanUps = [
  '.ytp-chrome-top.ytp-show-cards-title',
  '.html5-endscreen.ytp-player-content.videowall-endscreen.ytp-show-tiles',
].map(part => `window.ReactNativeWebView.postMessage(document.querySelector('${part}').textContent = '')`)

const unplayable = "This video can't be played."
/**
 * A caller's `options` replace this whole query; the two are not merged.
 */
const forChildren = '&autoplay=0&mute=0&showinfo=0&controls=1&fullscreen=1&rel=0'

interface Props {
  link?: string | null
  /** The query of the player's page. */
  options?: string
}

/** The film of a lesson, by its YouTube link. It is as wide as its place. */
export function LessonPlayer({ link, options = forChildren }: Props) {
  const page = useRef<WebPageHandle>(null)
  const [isLoading, setLoading] = useState(true)
  // The id that failed, not a mere flag, so another link is tried without any reset.
  const [failed, setFailed] = useState<string>()
  // The empty dependency list keeps the callback the same; otherwise each render would start the
  // three seconds over.
  useFocusEffect(
    useCallback(() => {
      const timer = setInterval(() => {
        // Each script has its own `try`: an element that isn't there yet makes it throw, and the
        // other must still run.
        for (const script of cleanUps) page.current?.run(`try { ${script} } catch (_) {}`)
      }, 3000)
      return () => clearInterval(timer)
    }, []),
  )

  // The page was unmounted while the retry stood in its place, so clearing the failure mounts it
  // anew and thereby loads it again.
  const retry = () => {
    setLoading(true)
    setFailed(undefined)
  }

  const id = youtubeId(link ?? '')
  // A missing id ends here too, since undefined isn't 11. The early returns stand below the hooks,
  // whose order must not change between renders.
  if (id?.length !== 11)
    return (
      <View style={styles.player}>
        <Text kind="body" tone="white" align="center">
          {unplayable}
        </Text>
      </View>
    )
  if (failed === id)
    return (
      <View style={[styles.player, styles.ground]}>
        <Retry reason={unplayable} onPress={retry} />
      </View>
    )
  return (
    <View style={styles.player}>
      <WebPage
        ref={page}
        source={{ player: `https://www.youtube.com/embed/${id}?${options}` }}
        onLoad={() => setLoading(false)}
        onError={() => {
          setLoading(false)
          setFailed(id)
        }}
      />
      {isLoading && <ActivityIndicator color={Colors.white} style={StyleSheet.absoluteFill} />}
    </View>
  )
}

const styles = StyleSheet.create({
  player: { width: '100%', aspectRatio: 16 / 9, justifyContent: 'center', backgroundColor: 'black' },
  ground: { backgroundColor: Colors.white },
})
