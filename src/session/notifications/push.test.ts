/*
 * Plays three windows in a row against a mocked push platform. Message 'a' is tapped in the first
 * and named again to the second, where its remembered id stops it; 'b' has another id and opens.
 */
import * as push from '@/platform/push'
import { fcmService } from './push'

jest.mock('@/platform/push')

test('a tapped message opens once, though Android names it again to the next window', async () => {
  const open = jest.fn()
  const openWindow = async (startedBy: push.PushMessage | null) => {
    jest.mocked(push.initialMessage).mockResolvedValue(startedBy)
    fcmService.createNotificationListeners(jest.fn(), jest.fn(), open, open)
    await new Promise(resolve => setTimeout(resolve))
  }
  const fees = { messageId: 'a', data: { module_id: 'fees' } }
  const diary = { messageId: 'b', data: { module_id: 'diary' } }

  await openWindow(null)
  jest.mocked(push.onOpened).mock.calls[0][0](fees)
  await openWindow(fees)
  await openWindow(diary)
  expect(open.mock.calls).toEqual([[fees.data], [diary.data]])
})
