import { setAudioModeAsync, useAudioPlayer, useAudioPlayerStatus } from 'expo-audio'
import { useEffect, useMemo } from 'react'

export interface Audio {
  isPlaying: boolean
  /** In seconds; the duration is 0 until it is known. */
  position: number
  duration: number
  hasFailed: boolean
  /** Goes on from the position; after the end it begins anew. */
  play(): void
  pause(): void
  seek(seconds: number): void
}

/** A player for the sound at an address. It stops with the view that holds it. */
export function useAudio(uri: string): Audio {
  const player = useAudioPlayer({ uri })
  const { playing, currentTime, duration, error } = useAudioPlayerStatus(player)
  // Left to itself, an iPhone whose ringer is off plays a voice message without a sound.
  useEffect(() => void setAudioModeAsync({ playsInSilentMode: true }).catch(() => {}), [])
  const controls = useMemo(() => {
    const seek = (seconds: number) => void player.seekTo(seconds).catch(() => {})
    const play = () => {
      // The last position that a player reports may lie just before the end.
      if (player.duration > 0 && player.currentTime >= player.duration - 0.1) seek(0)
      player.play()
    }
    return { seek, play, pause: () => player.pause() }
  }, [player])
  return {
    ...controls,
    isPlaying: playing,
    position: currentTime || 0,
    duration: duration || 0,
    hasFailed: Boolean(error),
  }
}
