import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { alert } from '@/platform/dialogs'
import * as files from '@/platform/files'
import { request } from '@/platform/permissions'
import { store } from '@/store'
import { DocumentPickerModal } from './DocumentPickerModal'

jest.mock('@/platform/dialogs', () => ({ alert: jest.fn(), toast: jest.fn() }))
jest.mock('@/platform/files', () => ({
  pickMedia: jest.fn(),
  takeMedia: jest.fn(),
  pickDocuments: jest.fn(),
  compressImage: jest.fn(async (place: string) => `${place}.small.jpg`),
  size: jest.fn(async () => 1024),
  imagesToPdf: jest.fn(async () => '/joined.pdf'),
}))
jest.mock('@/platform/permissions', () => ({ request: jest.fn() }))
const phone = jest.mocked(files)

const picture = (path: string, more = {}) => ({
  uri: path,
  path,
  realPath: path,
  type: 'image' as const,
  mime: 'image/png',
  fileName: `${path}.png`,
  size: 2048,
  ...more,
})
const paper = { uri: 'paper', name: 'paper.pdf', type: 'application/pdf', size: 20_000_000 }
const photo = { uri: 'photo', name: 'photo.png', type: 'image/png', size: 2048 }

/** What the screen hears, in its order. */
let told: unknown[]
const show = (props: object) =>
  render(
    <DocumentPickerModal
      isChoosFile
      onPicked={picked => told.push(picked)}
      onClose={() => told.push('close')}
      {...props}
    />,
  )
const press = (entry: string) => act(async () => void fireEvent.press(screen.getByText(entry)))
const pass = (ms = 600) => act(async () => void jest.advanceTimersByTime(ms))

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  told = []
})
afterEach(() => jest.useRealTimers())

test.each<[string, object, object[], unknown[]]>([
  [
    'one picture, smaller and a JPEG, under its own name',
    {},
    [picture('a', { fileName: 'IMG 1.HEIC', mime: 'image/heic' })],
    [{ uri: 'a.small.jpg', type: 'image/jpeg', name: 'IMG 1.jpg', size: 1024 }, 'close'],
  ],
  [
    'one picture for a field of the school, named after it',
    { multiple: true, item_attribute: 'birth_certificate' },
    [picture('a')],
    [{ name: 'birth_certificate', type: 'image/jpeg' }, 'close'],
  ],
  [
    'a video as it is',
    { mediaType: 'video' },
    [picture('v', { type: 'video', mime: 'video/quicktime' })],
    [{ uri: 'v', type: 'video/mp4', size: 2048 }, 'close'],
  ],
  [
    'several pictures in their order',
    { multiple: true },
    [picture('a'), picture('b')],
    ['close', [{ name: 'a.jpg' }, { name: 'b.jpg' }]],
  ],
  [
    'several pictures joined',
    { multiple: true, convetToPdf: true },
    [picture('a'), picture('b')],
    ['close', [{ type: 'application/pdf', name: expect.stringMatching(/^pdf-images-\d+\.pdf$/) }]],
  ],
  [
    'a single picture, which needs no joining',
    { multiple: true, convetToPdf: true },
    [picture('a')],
    ['close', [{ name: 'a.jpg' }]],
  ],
  ['nothing when the user turns back', {}, [], ['close']],
])('the gallery hands over %s', async (_case, props, items, expected) => {
  phone.pickMedia.mockResolvedValue(items as never)
  show(props)
  await press('Choose from gallery')
  await pass()
  expect(told).toMatchObject(expected)
  expect(store.getState().CommonCMPTReducer.isCompressingImages).toBe(false)
})

test.each<[string, object, object[], unknown[]]>([
  ['a paper with its size, for the screen to judge', {}, [paper], [paper, 'close']],
  [
    'a photo made smaller',
    {},
    [photo],
    [{ uri: 'photo.small.jpg', name: 'img-photo.small.jpg', type: 'image/jpeg' }, 'close'],
  ],
  [
    'photos first, then the rest',
    { multiple: true },
    [paper, photo],
    [[{ name: 'photo.jpg', type: 'image/jpeg', uri: 'photo.small.jpg', fileSize: 1024 }, paper], 'close'],
  ],
  ['nothing when the user turns back, and stays', {}, [], []],
])('the files hand over %s', async (_case, props, items, expected) => {
  phone.pickDocuments.mockResolvedValue(items as never)
  show(props)
  await press('Choose file')
  await pass()
  expect(told).toMatchObject(expected)
})

test.each<[string, 'granted' | 'blocked', () => Promise<unknown>, unknown[], string[]]>([
  [
    'hands over a smaller photo',
    'granted',
    async () => [picture('a')],
    [{ uri: 'a.small.jpg' }, 'close'],
    [],
  ],
  ['asks for its permission', 'blocked', async () => [picture('a')], [], ['Permission required!']],
  ['says that it does not open', 'granted', () => Promise.reject(), [], ['The camera could not be opened.']],
])('the camera %s', async (_case, status, take, expected, said) => {
  jest.spyOn(console, 'warn').mockImplementation()
  jest.mocked(request).mockResolvedValue(status)
  phone.takeMedia.mockImplementation(take as never)
  show({})
  await press('Take a photo')
  await pass()
  expect(told).toMatchObject(expected)
  expect(jest.mocked(alert).mock.calls.map(([title]) => title)).toEqual(said)
})

test.each([
  ['gallery', 'pickMedia', 'Choose from gallery', ['close'], 'Nothing could be picked from the gallery.'],
  ['file picker', 'pickDocuments', 'Choose file', [], 'No file could be picked.'],
] as const)('a refusal by the %s is told', async (_case, picker, entry, expected, text) => {
  jest.spyOn(console, 'warn').mockImplementation()
  phone[picker].mockRejectedValueOnce(new Error('Failed to read picked image'))
  show({})
  await press(entry)
  await pass()
  expect(told).toEqual(expected)
  expect(alert).toHaveBeenCalledWith(text)
})

test('a file that is far too large is refused', async () => {
  phone.pickMedia.mockResolvedValue([picture('a', { size: 100_000_001 })])
  show({})
  await press('Choose from gallery')
  expect([told, jest.mocked(alert).mock.calls]).toEqual([['close'], []])
  await pass()
  expect(alert).toHaveBeenCalledWith('File should not be larger than 10MB')
})

test('a picture that can not be made smaller goes on as it was', async () => {
  phone.pickMedia.mockResolvedValue([picture('a')])
  phone.compressImage.mockResolvedValueOnce(null)
  show({})
  await press('Choose from gallery')
  await pass()
  expect(told).toMatchObject([{ uri: 'a', name: 'a.png', type: 'image/png', size: 2048 }, 'close'])
})

test('pictures that can not be joined are not handed over', async () => {
  phone.pickMedia.mockResolvedValue([picture('a'), picture('b')])
  phone.imagesToPdf.mockRejectedValueOnce(new Error('full'))
  jest.spyOn(console, 'warn').mockImplementation()
  show({ multiple: true, convetToPdf: true })
  await press('Choose from gallery')
  await pass()
  expect(told).toEqual([])
  expect(alert).toHaveBeenCalledWith('Error while conver to pdf..')
})

test('a second press while a pick is under way starts no other', async () => {
  phone.pickMedia.mockReturnValue(new Promise(() => {}))
  show({})
  await press('Choose from gallery')
  await press('Choose file')
  expect(phone.pickDocuments).not.toHaveBeenCalled()
})
