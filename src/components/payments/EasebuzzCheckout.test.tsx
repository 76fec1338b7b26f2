import { fireEvent, render, screen } from '@testing-library/react-native'
import { DialogHost } from '@/components/dialogs/DialogHost'
import type { WebPageProps } from '@/platform/webPage'
import { EasebuzzCheckout } from './EasebuzzCheckout'

let mockPage: WebPageProps
jest.mock('@/platform/webPage', () => ({
  WebPage: (props: WebPageProps) => {
    mockPage = props
    return null
  },
}))
jest.mock('@/platform/hosts', () => ({ hosts: { main: 'https://school.example/api', node: '' } }))

const onEnd = jest.fn()
const resultOf = () => onEnd.mock.lastCall?.[0].result ?? onEnd.mock.lastCall?.[0]
const leave = (answer: string) => {
  fireEvent.press(screen.getByText('Leave payment'))
  fireEvent.press(screen.getByText(answer))
}

test.each<[string, () => void, string | undefined]>([
  ['its own address is no end', () => mockPage.onNavigate?.('https://school.example/api'), undefined],
  [
    'the school’s word is one',
    () => mockPage.onNavigate?.('https://school.example/paid/success'),
    'payment_successfull',
  ],
  ['nothing opened', () => mockPage.onError?.(), 'failed'],
  [
    'a page of the bank broke off',
    () => {
      mockPage.onLoad?.()
      mockPage.onError?.()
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
