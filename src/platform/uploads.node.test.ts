import { announced, type UploadRequest } from './uploads'

const mockTray = new Map<string, string>()
jest.mock('./localNotifications', () => ({
  show: async ({ id, title }: { id: string; title: string }) => void mockTray.set(id, title),
}))

test('the notice of a failed upload outlasts those of the uploads after it', async () => {
  const request = {
    check({ status }) {
      if (status !== 200) throw new Error('Refused')
    },
    notices: { running: { title: 'Running' }, completed: { title: 'Done' }, failed: { title: 'Failed' } },
  } as UploadRequest
  for (const status of [200, 500, 200, 200])
    await announced(request, async () => ({ status, body: '' })).catch(() => {})
  expect([...mockTray.values()]).toEqual(['Failed', 'Done'])
})
