/*
 * Plays a video through a player that belongs to the component, and turns the player's events into
 * the callbacks of its props. The listeners read those through `useLatest`, so new callbacks on a
 * later render are used without subscribing again.
 */
import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect } from 'react'
import { useLatest } from './useLatest'

export interface VideoProps {
  uri: string
  /** Sent with the question for the video; a browser can't send any. */
  headers?: Record<string, string>
  autoPlay?: boolean
  muted?: boolean
  onLoad?: () => void
  onEnd?: () => void
  onError?: (message?: string) => void
}

/** A video with the system's controls. */
export function Video(props: VideoProps) {
  const { uri, headers, autoPlay, muted = false } = props
  const latest = useLatest(props)
  // The function runs when a player is made, so `muted` and `autoPlay` are starting values.
  const player = useVideoPlayer({ uri, headers }, player => {
    player.muted = muted
    if (autoPlay) player.play()
  })
  // Listeners belong to one player: when another takes its place, the old ones are removed first.
  useEffect(() => {
    const state = player.addListener('statusChange', ({ status, error }) => {
      // Each change to this status calls `onLoad`, so a video that has to load again midway can
      // report more than once.
      if (status === 'readyToPlay') latest.current.onLoad?.()
      if (status === 'error') latest.current.onError?.(error?.message)
    })
    const end = player.addListener('playToEnd', () => latest.current.onEnd?.())
    return () => {
      state.remove()
      end.remove()
    }
  }, [player, latest])
  return <VideoView player={player} contentFit="contain" style={{ flex: 1, width: '100%' }} />
}
