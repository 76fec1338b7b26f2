import { fireEvent, render, screen } from '@testing-library/react-native'
import { AppText } from '@/components/html/AppText'
import { TextBoxWithLable } from './TextBoxWithLable'

const mockOpen = jest.fn()
jest.mock('@/platform/inAppBrowser', () => ({ openPage: (url: string) => mockOpen(url) }))

test.each([
  ['see https://a.example/x, or http://b.example now', ['https://a.example/x,', 'http://b.example']],
  ['HTTPS://a.example and https:// alone', []],
  ['no address', []],
])('the links of "%s"', (text, links) => {
  render(<AppText>{text}</AppText>)
  expect(screen.queryAllByRole('link').map(link => link.props.children)).toEqual(links)
  expect(screen.getByText(text)).toBeOnTheScreen()
  for (const link of screen.queryAllByRole('link')) fireEvent.press(link)
  expect(mockOpen.mock.calls.flat()).toEqual(links)
  mockOpen.mockClear()
})

test('a hidden password can be looked at', () => {
  render(<TextBoxWithLable lable="Password" secureTextEntry />)
  const isHidden = () => screen.getByLabelText('Password').props.secureTextEntry
  expect(isHidden()).toBe(true)
  fireEvent.press(screen.getByRole('button', { name: 'Show what I type' }))
  expect(isHidden()).toBe(false)
  fireEvent.press(screen.getByRole('button', { name: 'Hide what I type' }))
  expect(isHidden()).toBe(true)
})
