/*
 * Plays a camera's stream and lays a waiting or error notice over it. The Stream's events drive
 * the state: progress and playing clear the notice, an error sets it, and buffering arms a
 * watchdog that nudges a silent stream. The position and length are kept in a ref, where the end
 * check and the reload read them. While mounted it asks the app for landscape.
 */
import { useEffect, useRef, useState } from 'react'
import { ActivityIndicator, StatusBar, StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { allowTurning } from '@/platform/app'
import { Stream, type StreamHandle } from '@/platform/stream'
import { Colors } from '@/shared/colors'
import { frame } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'

/** Without sound, over TCP and with short caches: a parent sees what happens now. */
const options = [
  '--no-audio',
  '--rtsp-tcp',
  '--network-caching=150',
  '--rtsp-caching=150',
  '--no-stats',
  '--tcp-caching=150',
  '--realrtsp-caching=150',
]
/**
 * Puts the longer side first whichever way the frame was measured: 390 by 844 gives 844:390.
 */
const aspectRatio = `${Math.max(frame.width, frame.height)}:${Math.min(frame.width, frame.height)}`

/** A stream that has been buffering and then says nothing for so many milliseconds is stuck. */
const STALLED_AFTER = 1000
/** A clip that stops within so many milliseconds of its length has ended. */
const NEAR_END = 5000

/** A camera's stream in landscape, with its notices. Give it the address as its `key`, so that another starts afresh. */
export function VlCPlayerView({ url, onEnd }: { url: string; onEnd?: () => void }) {
  const stream = useRef<StreamHandle>(null)
  const [notice, setNotice] = useState<'connecting' | 'error' | null>('connecting')
  const clip = useRef({ time: 0, length: 0, hasEnded: false }).current
  const watchdog = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => {
    allowTurning('landscape')
    return () => {
      clearTimeout(watchdog.current)
      allowTurning(false)
    }
  }, [])

  // Each event restarts the timer, so the pause and play come once 1000 ms pass without another
  // one. An error notice turns back to connecting, but a running picture is not covered.
  const buffer = () => {
    setNotice(old => (old === 'error' ? 'connecting' : old))
    clearTimeout(watchdog.current)
    watchdog.current = setTimeout(() => stream.current?.pause().then(stream.current.play), STALLED_AFTER)
  }
  const progress = (time: number, length: number) => {
    // Zero or a repeated time shows no movement, so it must not clear the notice.
    if (time === 0 || time === clip.time) return
    Object.assign(clip, { time, length })
    setNotice(null)
  }
  const play = () => {
    clip.hasEnded = false
    setNotice(null)
  }
  const end = () => {
    // Ignores an end without a known length, far from the end, or already handled. With a length
    // of 60000, a stop at 54000 is ignored, as 59000 is below it, while one at 56000 counts.
    if (clip.length === 0 || clip.time + NEAR_END < clip.length || clip.hasEnded) return
    clip.hasEnded = true
    stream.current?.pause()
    onEnd?.()
  }
  const fail = () => {
    // Otherwise a pending watchdog would restart the stream behind the error notice.
    clearTimeout(watchdog.current)
    setNotice('error')
  }
  const reload = async () => {
    setNotice('connecting')
    await stream.current?.stop()
    await stream.current?.play()
    // Goes back to the last known position if a length was reported; with a length of 0 there is
    // nothing to seek in.
    if (clip.length > 0) await stream.current?.seek(clip.time)
  }

  return (
    <View style={StyleSheet.absoluteFill}>
      <StatusBar hidden barStyle="light-content" />
      <Stream
        ref={stream}
        uri={url}
        {...{ options, aspectRatio }}
        onBuffering={buffer}
        onPlaying={play}
        onProgress={progress}
        onEnd={end}
        onError={fail}
      />
      {notice === 'connecting' && (
        <View style={styles.notice}>
          <ActivityIndicator size="large" color={Colors.white} />
          <Text kind="body" tone="white">
            Please wait, camera is connecting...
          </Text>
        </View>
      )}
      {notice === 'error' && (
        <View style={styles.notice}>
          <Text kind="body" style={styles.error}>
            Error play video, please try again
          </Text>
          <Press name="Reload" hitSlop={12} onPress={reload}>
            <AppSvgIcon name="refresh" customsize size={40} fill={Colors.white} />
          </Press>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  notice: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.large,
    backgroundColor: 'black',
  },
  error: { color: Colors.red },
})
