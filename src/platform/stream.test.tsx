/*
 * Renders the phone's `Stream` with a fake player and calls the event handlers that it was given,
 * to see which errors reach `onError`.
 */
import { render } from '@testing-library/react-native'
import type { LibVlcPlayerViewProps } from 'expo-libvlc-player'
import { Stream } from './stream'

// Naming the ending pins the test to the phone's file, whichever twin the plain path would lead
// to.
jest.mock('./stream', () => jest.requireActual('./stream.tsx'))
/**
 * Jest lifts the mocks above the imports and lets a factory use an outer variable only if its name
 * starts with `mock`.
 */
let mockPlayer: LibVlcPlayerViewProps
jest.mock('expo-libvlc-player', () => ({
  LibVlcPlayerView(props: LibVlcPlayerViewProps) {
    mockPlayer = props
    return null
  },
}))

test('a stream without sound has not failed, one that breaks off has', () => {
  const on = { onBuffering() {}, onPlaying() {}, onProgress() {}, onEnd() {}, onError: jest.fn() }
  render(<Stream uri="rtsp://10.0.0.7" options={['--no-audio']} aspectRatio="16:9" {...on} />)
  mockPlayer.onEncounteredError?.({ error: 'Audio disabled via options' })
  expect(on.onError).not.toHaveBeenCalled()
  mockPlayer.onEncounteredError?.({ error: 'Media player encountered an error' })
  expect(on.onError).toHaveBeenCalledTimes(1)
})
