import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { alert } from '@/platform/dialogs'
import { request } from '@/platform/permissions'
import { ScannerQR } from './ScannerQR'

jest.mock('@/platform/dialogs', () => ({ alert: jest.fn() }))
jest.mock('@/platform/permissions', () => ({ request: jest.fn() }))
jest.mock('@/platform/camera', () => jest.requireActual('../../platform/camera.tsx'))
jest.mock('expo-camera', () => {
  const { Text } = jest.requireActual('react-native')
  return { CameraView: (props: object) => <Text {...props}>The camera looks</Text> }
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

test('a camera that doesn’t start is told once, and the answer closes the scanner', async () => {
  jest.mocked(alert).mockClear()
  jest.mocked(request).mockResolvedValue('granted')
  const close = jest.fn()
  render(<ScannerQR visible ScanSuccess={() => {}} onclose={close} />)
  const camera = await screen.findByText('The camera looks')
  fireEvent(camera, 'mountError')
  fireEvent(camera, 'mountError')
  expect(alert).toHaveBeenCalledTimes(1)
  const [, , buttons] = jest.mocked(alert).mock.calls[0]
  buttons?.[0].onPress?.()
  expect(close).toHaveBeenCalled()
})
