import { Platform } from 'react-native'
import { Layer } from '@/components/base/Layer'
import * as files from '@/platform/files'
import { present, toast } from '@/platform/overlays'
import { send } from '@/store'
import { StorageKeys } from '@/store/storageKeys'
import { modal } from './eyes'
import { phone } from './phone'
import { device } from './rig/device'
import { around } from './rig/tree'

// A modal window covers all that the root view draws or presents.

const mockShown: string[] = []
jest.mock('expo-sharing', () => ({ shareAsync: async () => mockShown.push('sheet') }))
jest.mock('react-native-blob-util', () => {
  const view = async () => mockShown.push('viewer')
  return { __esModule: true, default: { ios: { openDocument: view }, android: { actionViewIntent: view } } }
})

const isIos = Platform.OS === 'ios'

async function inModal(act: () => Promise<void>) {
  const close = present(<Layer>{null}</Layer>)
  await phone.rest()
  await act()
  close()
  await phone.rest()
}

beforeAll(async () => {
  await phone.start()
  // An iPhone's push token comes late, and would outlive these short cases.
  await phone.rest(() => device.stored.has(StorageKeys.PUSH_TOKEN))
})
afterAll(phone.closeWindow)

test.each([
  ['a toast', (text: string) => toast(text, 60_000)],
  ['a banner', (message: string) => send({ type: 'SHOWERROR', isAlert: true, responseObject: { message } })],
])('%s shows over a modal window', (text, show) =>
  inModal(async () => {
    show(text)
    await phone.rest()
    const top = isIos ? 'RNSFullWindowOverlay' : modal
    expect(phone.drawn().filter(each => each.text === text && around(each, top))).toHaveLength(1)
    expect(phone.takeFindings()).toEqual([])
  }),
)

test('a file is shown by what the system can present: iOS has no viewer over a modal window', async () => {
  await inModal(() => files.open('/documents/fee.pdf'))
  await files.open('/documents/fee.pdf')
  expect(mockShown).toEqual([isIos ? 'sheet' : 'viewer', 'viewer'])
})
