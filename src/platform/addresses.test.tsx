import { render } from '@testing-library/react-native'
import { openBrowserAsync } from 'expo-web-browser'
import { Linking } from 'react-native'
import type { WebViewProps } from 'react-native-webview'
import { EasebuzzCheckout } from '@/components/payments/EasebuzzCheckout'
import { openPage, openUrl } from './app'
import * as inAppBrowser from './inAppBrowser'
import { toast } from './overlays'
import { WebPage } from './webPage'

jest.mock('./app', () => jest.requireActual('./app.ts'))
jest.mock('./inAppBrowser', () => jest.requireActual('./inAppBrowser.ts'))
jest.mock('./webPage', () => jest.requireActual('./webPage.tsx'))
let mockView: WebViewProps
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockView = props
    return null
  },
}))
jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(), WebBrowserPresentationStyle: {} }))
jest.mock('./overlays', () => ({ toast: jest.fn() }))
jest.mock('./hosts', () => ({ hosts: { main: 'https://school.example/api', node: '' } }))

const system = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
const goTo = (url: string) => mockView.onShouldStartLoadWithRequest?.({ url } as never)
beforeEach(() => jest.clearAllMocks())

test.each([
  [' https://meet.example/class ', 'https://meet.example/class'],
  ['tel:9822011223', 'tel:9822011223'],
  ['MAILTO:office@school.example', 'MAILTO:office@school.example'],
  ['geo:0,0?q=Pune', 'geo:0,0?q=Pune'],
  ['meet.example:8443/class?id=1', 'https://meet.example:8443/class?id=1'],
])('the link %p opens as %s', async (link, opened) => {
  await openUrl(link)
  expect(system).toHaveBeenCalledWith(opened)
})

const unsafe = [' JavaScript:alert(1.5)', 'file:///data/app', 'intent://x#Intent;end', 'upi://pay?pa=a@b']

test.each([...unsafe, 'see the board', ''])(
  'the link %p reaches neither the system nor its browser, and the user is told',
  async link => {
    await Promise.all([openUrl(link), openPage(link), inAppBrowser.openPage(link, 'red')])
    expect(system).not.toHaveBeenCalled()
    expect(openBrowserAsync).not.toHaveBeenCalled()
    expect(toast).toHaveBeenCalledTimes(3)
  },
)

test('a browser opens a link in a tab of its own, and says so when it is no address', async () => {
  const browser = jest.requireActual<typeof import('./app')>('./app.web.ts')
  const assign = jest.fn()
  const open = jest.fn((url: string) => void new URL(url))
  Object.assign(globalThis, { window: Object.assign(globalThis, { open }), location: { assign } })
  await browser.openUrl('meet.example/class')
  expect(open).toHaveBeenCalledWith('https://meet.example/class', '_blank', 'noopener')
  expect(toast).not.toHaveBeenCalled()
  for (const link of [...unsafe, 'https://see the board']) await browser.openUrl(link)
  expect(toast).toHaveBeenCalledTimes(5)
  expect(assign).not.toHaveBeenCalled()
})

test('a page shows none of the phone’s files and opens no other app', () => {
  render(<WebPage source={{ uri: 'file:///data/app' }} />)
  expect(mockView.source).toEqual({ uri: 'about:blank' })
  const urls = ['upi://pay', 'tel:1900', 'file:///data/app']
  expect([...urls, 'https://maps.example'].map(goTo)).toEqual([false, false, false, true])
  for (const targetUrl of urls) mockView.onOpenWindow?.({ nativeEvent: { targetUrl } } as never)
  expect(system).not.toHaveBeenCalled()
})

test('the checkout opens the payer’s app, but no file or script', () => {
  render(<EasebuzzCheckout order={{ access_key: 'a', api_key: 'k', pay_mode: 'test' }} onEnd={() => {}} />)
  for (const url of ['upi://pay', 'file:///data/app', 'javascript:pay()', 'somebank://pay']) goTo(url)
  expect(system.mock.calls).toEqual([['upi://pay'], ['somebank://pay']])
})

test('a window that a page opens is shown: by the system, or in place of the gateway’s page', async () => {
  const url = 'https://bank.example/login'
  /** Android never shows such a window by itself. */
  const open = () =>
    mockView.setSupportMultipleWindows === false
      ? goTo(url)
      : mockView.onOpenWindow?.({ nativeEvent: { targetUrl: url } } as never)
  render(<WebPage source={{ uri: 'https://meet.example' }} />)
  open()
  expect(system).toHaveBeenCalledWith(url)
  render(<EasebuzzCheckout order={{ access_key: 'a', pay_mode: 'test' }} onEnd={() => {}} />)
  expect(open()).toBe(true)
})

test('a framed film starts by itself and stays in its frame only where that is asked for', () => {
  const source = { frame: 'https://films.example/1' }
  const frame = () => (mockView.source as { html: string }).html
  render(<WebPage source={source} />)
  expect(frame()).toContain('allowfullscreen')
  expect(mockView.mediaPlaybackRequiresUserAction).toBe(true)
  render(<WebPage source={source} autoplay fullScreen={false} />)
  expect(frame()).toMatch(/autoplay; fullscreen 'none'"><\/iframe>/)
  expect(mockView).toMatchObject({ mediaPlaybackRequiresUserAction: false, allowsFullscreenVideo: false })
})
