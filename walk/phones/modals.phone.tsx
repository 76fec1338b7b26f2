/*
 * Checks what happens while a modal window is open: whether messages still show above it, whether
 * windows fit a narrower screen, and how a file is presented. inModal puts an empty layer over the
 * app for as long as its action runs. Both file packages write into one list, whose order shows
 * which of them was used.
 */
import { Platform } from 'react-native'
import { NewVersion } from '@/app/overlays/NewVersion'
import { Dialog } from '@/components/base/Dialog'
import { Layer } from '@/components/base/Layer'
import { PayPopup } from '@/components/payments/PayPopup'
import { Text } from '@/components/Text'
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

/**
 * Waits after opening, so the action meets a modal that is really there, and after closing, so the
 * next case begins without one.
 */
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

// The toast gets a full minute, so that it can't vanish before the look at what is drawn.
test.each([
  ['a toast', (text: string) => toast(text, 60_000)],
  ['a banner', (message: string) => send({ type: 'SHOWERROR', isAlert: true, responseObject: { message } })],
])('%s shows over a modal window', (text, show) =>
  inModal(async () => {
    show(text)
    await phone.rest()
    // On iOS the message has to be drawn in an overlay above all windows; on Android it has to
    // stand within a modal itself.
    const top = isIos ? 'RNSFullWindowOverlay' : modal
    // Exactly one: the same text shown twice over the window would fail as well.
    expect(phone.drawn().filter(each => each.text === text && around(each, top))).toHaveLength(1)
    expect(phone.takeFindings()).toEqual([])
  }),
)

const nothing = () => {}
const instalment = {
  student_fee_schedule_id: 1,
  installment_amount: 100,
  net_due: 100,
  schedule_deduct: [{ fee_type: 'tuition', amount: 100 }],
  all: {},
}
test.each([
  [
    'dialog',
    () => (
      <Dialog>
        <Text>Name</Text>
      </Dialog>
    ),
  ],
  ['payment window', () => <PayPopup info={instalment} closeModal={nothing} payNow={nothing} showPaynow />],
  ['word of a new version', () => <NewVersion version="2.0" url="" onClose={nothing} />],
])('a %s stays in sight on a tablet that was turned since the start', async (_name, draw) => {
  const { size } = device
  // The size changes before the window is drawn, so a width remembered from the start would reach
  // beyond these 280 points, and phone.rest would report it as misplaced.
  device.size = { width: 280, height: 844 }
  const close = present(draw())
  await phone.rest()
  expect(phone.takeFindings()).toEqual([])
  close()
  await phone.rest()
  // The device is shared by all tests of this file, so the old size is put back for the next one.
  device.size = size
})

test('a file is shown by what the system can present: iOS has no viewer over a modal window', async () => {
  await inModal(() => files.open('/documents/fee.pdf'))
  await files.open('/documents/fee.pdf')
  // The first entry comes from within the modal, the second from without. iOS gives "sheet" and
  // then "viewer", Android the viewer both times.
  expect(mockShown).toEqual([isIos ? 'sheet' : 'viewer', 'viewer'])
})
