import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useImperativeHandle } from 'react'
import type { WebViewProps } from 'react-native-webview'
import { LessonPlayer } from './LessonPlayer'

jest.mock('@/platform/webPage', () => jest.requireActual('../../platform/webPage.tsx'))
// Spares the test a navigator. Without a dependency list it runs after each render, so a rerender
// restarts the timer.
jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual('react').useEffect }))

/** What covers the film at its end, by the names of the player's page. */
const mockCovers: Record<string, { textContent: string }> = {
  '.ytp-chrome-top.ytp-show-cards-title': { textContent: 'More of this channel' },
  '.html5-endscreen.ytp-player-content.videowall-endscreen.ytp-show-tiles': { textContent: 'Other videos' },
}
/**
 * A mock factory may refer only to outer names that begin with `mock`, hence this second name for
 * the hook.
 */
const mockUseHandle = useImperativeHandle
/**
 * Set whenever the fake view renders.
 */
let mockFail: (() => void) | undefined
jest.mock('react-native-webview', () => ({
  /** A phone runs scripts in the page that it has opened, never in one that is framed there. */
  WebView({ ref, source, onError }: WebViewProps & { ref: React.Ref<object> }) {
    mockFail = onError as () => void
    const { uri = '', headers = {} } = source as { uri?: string; headers?: Record<string, string> }
    // The covers are found only for this film's embed address sent with a `Referer`; otherwise the
    // lookup gives null and the script's own `try` swallows the error.
    const isPlayer = uri.startsWith('https://www.youtube.com/embed/aqz-KE-bpKQ?') && !!headers.Referer
    const document = { querySelector: (name: string) => (isPlayer && mockCovers[name]) || null }
    const window = { ReactNativeWebView: { postMessage() {} } }
    mockUseHandle(ref, () => ({
      injectJavaScript: (script: string) => new Function('document', 'window', script)(document, window),
    }))
    return null
  },
}))

beforeAll(() => jest.useFakeTimers())
afterAll(() => jest.useRealTimers())

test('on a phone no other video covers the end of a lesson', () => {
  render(<LessonPlayer link="https://youtu.be/aqz-KE-bpKQ" />)
  // Exactly one interval of the player, so each script runs once.
  jest.advanceTimersByTime(3000)
  expect(Object.values(mockCovers)).toEqual([{ textContent: '' }, { textContent: '' }])
})

test('a player that can’t be reached says so, and is asked for again', () => {
  render(<LessonPlayer link="https://youtu.be/aqz-KE-bpKQ" />)
  act(() => mockFail?.())
  expect(screen.getByText("This video can't be played.")).toBeOnTheScreen()
  // Emptied first, so that finding it set again proves the retry rendered a new view.
  mockFail = undefined
  fireEvent.press(screen.getByText('Retry'))
  expect(mockFail).toBeDefined()
})
