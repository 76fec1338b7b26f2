import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { WebViewProps } from 'react-native-webview'
import { DialogHost } from '@/components/dialogs/DialogHost'
import { EasebuzzCheckout } from './EasebuzzCheckout'

jest.mock('@/platform/webPage', () => jest.requireActual('../../platform/webPage.tsx'))
/** What the phone's web view reports to its package, which tells the app. */
let mockPhone: Record<'onLoadingStart' | 'onLoadingFinish' | 'onLoadingError', (event: object) => void>
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockPhone = jest.requireActual('react-native-webview/lib/WebViewShared').useWebViewLogic(props)
    return null
  },
}))
jest.mock('@/platform/hosts', () => ({ hosts: { main: 'https://school.example/api', node: '' } }))

const onEnd = jest.fn()
const resultOf = () => onEnd.mock.lastCall?.[0].result ?? onEnd.mock.lastCall?.[0]
const event = (url: string) => ({ nativeEvent: { url }, persist() {}, isDefaultPrevented: () => false })
const go = (url: string) => act(() => mockPhone.onLoadingStart(event(url)))
const finish = () => act(() => mockPhone.onLoadingFinish(event('https://bank.example')))
const fail = () => act(() => mockPhone.onLoadingError(event('https://bank.example')))
const leave = (answer: string) => {
  fireEvent.press(screen.getByText('Leave payment'))
  fireEvent.press(screen.getByText(answer))
}

beforeAll(() => jest.useFakeTimers())
afterAll(() => jest.useRealTimers())

test.each<[string, () => void, string | undefined]>([
  ['its own address is no end', () => go('https://school.example/api'), undefined],
  ['the school’s word is one', () => go('https://school.example/paid/success'), 'payment_successfull'],
  ['nothing opened, as an iPhone reports it', fail, 'failed'],
  [
    'nothing opened, as Android reports it',
    () => {
      finish()
      fail()
    },
    'failed',
  ],
  [
    'a page of the bank broke off',
    () => {
      finish()
      jest.runAllTimers()
      finish()
      fail()
    },
    'payment_pending',
  ],
  ['the payer stays', () => leave('Stay'), undefined],
  ['the payer turns back', () => leave('Not paid yet'), 'user_cancelled'],
  ['the payer leaves after paying', () => leave('I have paid'), 'payment_pending'],
])('%s', (_case, happen, result) => {
  onEnd.mockClear()
  render(
    <>
      <EasebuzzCheckout order={{ access_key: 'a', api_key: 'k', pay_mode: 'test' }} onEnd={onEnd} />
      <DialogHost />
    </>,
  )
  happen()
  expect(resultOf()).toBe(result)
})
