import { goBack, longPress, open, pass, press, route, screen, service } from '@test/app'
import { act } from '@testing-library/react-native'
import { DownloadTollFiles, NotAllowed, type OnProgress } from '@/shared/files'
import { send, store } from '@/store'

jest.mock('@/shared/files', () => ({ ...jest.requireActual('@/shared/files'), DownloadTollFiles: jest.fn() }))

let downloads: { url: string; report?: OnProgress; end(): void; fail(reason?: unknown): void }[]

beforeEach(() => {
  downloads = []
  jest
    .mocked(DownloadTollFiles)
    .mockImplementation(
      (url, report) => new Promise<void>((end, fail) => downloads.push({ url, report, end, fail })),
    )
})

async function saveThree() {
  service.answer(
    'getGalleryImageDetailsParent',
    [1, 2, 3, 4].map(id => ({ id, image: `${id}.png`, created_at: 1767600000 })),
  )
  await open('SubListGallery', { as: 'parent' })
  await longPress('Photo 1')
  await press('Photo 4', 'Photo 1', 'Photo 2', 'Download')
}

test('photos are saved one at a time in the order on show, and the failed ones are counted', async () => {
  await saveThree()
  expect(downloads).toHaveLength(1)
  act(() => downloads[0].report?.({ bytesWritten: 5, contentLength: -1 }))
  expect(screen.queryByText(/%/)).toBeNull()
  act(() => downloads[0].report?.({ bytesWritten: 1, contentLength: 3 }))
  expect(screen.getByText('33%')).toBeOnTheScreen()
  for (const [at, outcome] of (['end', 'fail', 'end'] as const).entries()) {
    downloads[at][outcome]()
    await pass()
  }
  expect(downloads.map(({ url }) => url)).toEqual(['1.png', '2.png', '4.png'])
  expect(screen.getByText('1 of 3 images could not be saved.')).toBeOnTheScreen()
  await press('OK', 'Photo 3')
  expect(route()).toMatchObject({ name: 'PreviewImage', params: { init: 2 } })
})

test('a run goes on when its screen is left', async () => {
  await saveThree()
  await goBack()
  for (const at of [0, 1, 2]) {
    downloads[at].end()
    await pass()
  }
  expect(screen.getByText('All images are saved successfuly')).toBeOnTheScreen()
})

test('a refused permission ends the run', async () => {
  await saveThree()
  downloads[0].fail(new NotAllowed())
  await pass()
  expect(downloads).toHaveLength(1)
  expect(screen.queryByLabelText('End selection')).toBeNull()
})

test('a video counts as seen once the service has logged it, and only once', async () => {
  const unseen = () => store.getState().CommonCMPTReducer.videoCounters
  service.school.accounts[0].unseen['26'] = new Set([951])
  service.refuse('studentUpdateLog', 'Not now.')
  await open('ParentGallery')
  act(() => send({ type: 'ADD_COUNTERS', payload: { type: 'video', counter: 2 } }))
  await press('Videos', 'Morning assembly')
  expect(screen.getByText('Not now.')).toBeOnTheScreen()
  expect([route().name, unseen()]).toEqual(['YoutubePlayer', 2])
  service.mend()
  await press('OK')
  for (const _each of [1, 2]) {
    await goBack()
    await press('Morning assembly')
  }
  expect(service.sent('studentUpdateLog')).toEqual(Array(2).fill({ id: '951', module_name: 'videos' }))
  expect(unseen()).toBe(1)
})
