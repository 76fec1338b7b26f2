import { LibVlcPlayerView, type LibVlcPlayerViewRef } from 'expo-libvlc-player'
import { type Ref, useImperativeHandle, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { encoded } from './fileTypes'

export interface StreamHandle {
  play(): Promise<void>
  pause(): Promise<void>
  stop(): Promise<void>
  /** To a time in milliseconds. */
  seek(time: number): Promise<void>
}

/** No event carries the player's own words: they name the address, which often holds a password. */
export interface StreamProps {
  uri: string
  /** Start options of the player. */
  options: string[]
  /** "width:height" */
  aspectRatio: string
  onBuffering(): void
  onPlaying(): void
  /** In milliseconds; a live stream has the length 0. */
  onProgress(time: number, length: number): void
  onEnd(): void
  onError(): void
  ref?: Ref<StreamHandle>
}

/** Some players call it an error that they leave out the sound, as they are told to. */
const withoutSound = 'Audio disabled via options'

/** A camera's stream. It starts by itself, and fills the space that it is given. */
export function Stream({ uri, options, aspectRatio, ref, ...on }: StreamProps) {
  const player = useRef<LibVlcPlayerViewRef>(null)
  const length = useRef(0)
  useImperativeHandle(ref, () => {
    // A player that has just gone refuses; one that fails says so by its event.
    const quietly = async (step?: Promise<void>) => step?.catch(() => {})
    return {
      play: () => quietly(player.current?.play()),
      pause: () => quietly(player.current?.pause()),
      stop: () => quietly(player.current?.stop()),
      seek: time => quietly(player.current?.seek(time, 'time')),
    }
  }, [])
  return (
    <LibVlcPlayerView
      ref={player}
      source={encoded(uri)}
      options={options}
      aspectRatio={aspectRatio}
      style={StyleSheet.absoluteFill}
      onBuffering={() => on.onBuffering()}
      onPlaying={() => on.onPlaying()}
      onFirstPlay={media => {
        length.current = Math.max(0, media.length)
      }}
      onTimeChanged={({ time }) => on.onProgress(time, length.current)}
      onEndReached={() => on.onEnd()}
      onStopped={() => on.onEnd()}
      onEncounteredError={({ error }) => {
        if (error !== withoutSound) on.onError()
      }}
    />
  )
}
