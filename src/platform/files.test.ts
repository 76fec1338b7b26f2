import type { DownloadTaskOptions } from 'expo-file-system'
import { Platform } from 'react-native'
import * as files from './files'

jest.mock('./files', () => jest.requireActual('./files.ts'))
/** What the system downloads: it never ends by itself. */
let mockOptions: DownloadTaskOptions
// Jest lifts these calls above the imports and lets a factory use outer variables only if their
// names begin with "mock".
jest.mock('expo-file-system', () => {
  class File {
    exists = false
    static createDownloadTask(_url: string, _target: File, options: DownloadTaskOptions) {
      mockOptions = options
      return { downloadAsync: () => new Promise(() => {}) }
    }
  }
  return { File, Paths: {} }
})
const mockManager = jest.fn()
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: { fs: { dirs: {} }, config: () => ({ fetch: mockManager }) },
}))
let mockPicker: Promise<{ assets: null }> | undefined
jest.mock('expo-document-picker', () => ({
  async getDocumentAsync() {
    if (mockPicker) throw new Error('Different document picking in progress.')
    // Never cleared, so any second call throws, however late.
    mockPicker = Promise.resolve({ assets: null })
    return mockPicker
  },
}))
const mockAlbums: string[] = []
jest.mock('expo-media-library', () => ({
  requestPermissionsAsync: async () => {},
  Asset: { create: async () => {} },
  Album: {
    get: async () => null,
    async create(name: string) {
      // `saveToPhotos` catches this error and saves without an album; the list then stays empty
      // and the test fails.
      if (mockIsAndroid() && !/^[\p{L}\p{M}\p{N}_ -]+$/u.test(name))
        throw new Error(`Invalid relative path: ${name}`)
      mockAlbums.push(name)
    },
  },
}))
const mockIsAndroid = () => Platform.OS === 'android'

const failure = 'The file could not be downloaded. Check your connection and try again.'
const fee = ['https://school.example/fee.pdf', 'fee.pdf'] as const
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000)
const ended = jest.fn()

beforeEach(() => {
  jest.clearAllMocks()
  jest.useFakeTimers()
})
// Puts back the `Platform.OS` that a test has replaced.
afterEach(() => jest.restoreAllMocks())

test('a download fails once nothing has come for a minute, and not while it moves', async () => {
  files.download(...fee).catch(({ message }) => ended(message))
  await pass(50)
  // Progress at 50 s starts the minute anew: silence is still allowed at 100 s and ends at 110 s.
  mockOptions.onProgress?.({ bytesWritten: 1, totalBytes: 9 })
  await pass(50)
  expect(ended).not.toHaveBeenCalled()
  await pass(10)
  expect(ended).toHaveBeenCalledWith(failure)
  expect(mockOptions.signal?.aborted).toBe(true)
})

test.each([
  [
    'is slow',
    () => new Promise(() => {}),
    'The file is still on its way. A notice of your phone tells when it is there.',
  ],
  [
    'fails',
    async () => Promise.reject(new Error('Download manager failed to download from https://…')),
    failure,
  ],
])('when Android\u2019s download manager %s, the user soon knows', async (_case, answer, text) => {
  jest.replaceProperty(Platform, 'OS', 'android')
  mockManager.mockImplementation(answer)
  files.downloadToPublicFolder(...fee, 'Document').catch(({ message }) => ended(message))
  // One second more than the 14 s that the code waits for the download manager.
  await pass(15)
  expect(ended).toHaveBeenCalledWith(text)
})

// Dropping "&" leaves two blanks, which become one; vowel signs count as marks and stay.
test.each([
  ['android', 'St. Mary’s & Co.', 'St Marys Co'],
  ['android', 'बाल_शाला 2', 'बाल_शाला 2'],
  ['ios', 'St. Mary’s', 'St. Mary’s'],
] as const)('on %s the photos of "%s" have the album "%s"', async (os, school, album) => {
  jest.replaceProperty(Platform, 'OS', os)
  await files.saveToPhotos('/day.jpg', school)
  expect(mockAlbums.pop()).toBe(album)
})

test('a second press picks nothing while the phone’s picker opens', async () => {
  // Both calls start before either is awaited, so the second meets the time noted by the first and
  // returns early.
  const presses = [files.pickDocuments({ multiple: false }), files.pickDocuments({ multiple: false })]
  expect(await Promise.all(presses)).toEqual([[], []])
})
