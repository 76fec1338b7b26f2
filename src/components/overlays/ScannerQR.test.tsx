import { act, render, screen } from '@testing-library/react-native'
import { alert } from '@/platform/dialogs'
import { request } from '@/platform/permissions'
import { ScannerQR } from './ScannerQR'

jest.mock('@/platform/dialogs', () => ({ alert: jest.fn() }))
jest.mock('@/platform/permissions', () => ({ request: jest.fn() }))
jest.mock('@/platform/camera', () => {
  const { Text } = jest.requireActual('react-native')
  return { Scanner: () => <Text>The camera looks</Text> }
})

test.each([
  ['opens with the permission', 'granted' as const, 1, 0],
  ['says what is missing without it', 'denied' as const, 0, 1],
])('the scanner %s', async (_case, answer, cameras, alerts) => {
  jest.mocked(alert).mockClear()
  jest.mocked(request).mockResolvedValue(answer)
  render(<ScannerQR visible ScanSuccess={() => {}} onclose={() => {}} />)
  await act(async () => {})
  expect(screen.queryAllByText('The camera looks')).toHaveLength(cameras)
  expect(alert).toHaveBeenCalledTimes(alerts)
})
