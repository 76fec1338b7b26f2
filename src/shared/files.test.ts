import { _convertImagesToPdfFile } from '@/components/files/compression'
import * as dialogs from '@/platform/dialogs'
import * as phone from '@/platform/files'
import * as permissions from '@/platform/permissions'
import {
  _goForCompression,
  DownloadTollFiles,
  formatBytes,
  get_url_extension,
  selectMultipleDocuments,
  selectSingleDocument,
} from './files'

const mockDevice = { os: 'android', version: '13.1' }
jest.mock('@/platform/device', () => ({
  get os() {
    return mockDevice.os
  },
  systemVersion: async () => mockDevice.version,
}))
jest.mock('@/platform/files')
jest.mock('@/platform/permissions')
jest.mock('@/platform/dialogs')

const files = jest.mocked(phone)
const { status, request } = jest.mocked(permissions)
const { alert, toast } = jest.mocked(dialogs)

beforeEach(() => {
  jest.resetAllMocks()
  jest.useFakeTimers()
  Object.assign(mockDevice, { os: 'android', version: '13.1' })
  status.mockResolvedValue('granted')
  request.mockResolvedValue('granted')
  files.download.mockResolvedValue('own/file')
  files.downloadToPublicFolder.mockResolvedValue('public/file')
  files.saveToPhotos.mockResolvedValue()
  files.open.mockResolvedValue()
})

test.each([
  ['https://school.example/a/Report.PDF?v=1.2&x=a.png', 'PDF'],
  [' https://school.example/photo.jpg ', 'jpg'],
  ['https://school.example', ''],
  ['https://school.example/v1.2/photo', ''],
  ['notes.tar.gz#page.2', 'gz'],
  ['evil.p/../df', ''],
  ['no extension.', ''],
])('the extension of %j is %j', (name, extension) => expect(get_url_extension(name)).toBe(extension))

test.each([
  [0, '0 Bytes'],
  [1023, '1023 Bytes'],
  [1536, '1.5 KB'],
  [10485760, '10 MB'],
])('%i bytes read as %s', (bytes, text) => expect(formatBytes(bytes)).toBe(text))

test('Android puts a file into its Download folder unasked, says so and then opens it', async () => {
  request.mockResolvedValue('denied')
  await DownloadTollFiles(' https://school.example/fee.pdf?token=a.b ')
  expect(files.downloadToPublicFolder).toHaveBeenCalledWith(
    'https://school.example/fee.pdf?token=a.b',
    expect.stringMatching(/^Document_\d+\.pdf$/),
    'Document',
  )
  expect(toast).toHaveBeenCalledWith('File downloaded successfully', 3000)
  expect(files.open).not.toHaveBeenCalled()
  jest.advanceTimersByTime(700)
  expect(files.open).toHaveBeenCalledWith('public/file')
})

test.each(['android', 'ios', 'web'])('a transfer that fails on %s is told to the caller', async os => {
  mockDevice.os = os
  files.downloadToPublicFolder.mockRejectedValue(new Error('404'))
  await expect(DownloadTollFiles('https://school.example/fee.pdf')).rejects.toThrow('404')
  jest.runAllTimers()
  expect(toast).not.toHaveBeenCalled()
  expect(files.open).not.toHaveBeenCalled()
})

test.each([
  ['fee.pdf', 0],
  ['notes.docx', 0],
  ['day.jpeg?w=200', 1],
  ['film.mp4', 1],
])('iOS keeps %s in the photo library %i times', async (name, times) => {
  mockDevice.os = 'ios'
  await DownloadTollFiles(`https://school.example/${name}`)
  expect(files.saveToPhotos).toHaveBeenCalledTimes(times)
})

test('a picture for an album counts only once it is saved there', async () => {
  const onProgress = jest.fn()
  files.saveToPhotos.mockRejectedValue(new Error('The phone is full'))
  const saving = DownloadTollFiles('https://school.example/day.jpg', onProgress, 'Alpha School')
  await expect(saving).rejects.toThrow('full')
  expect(files.download).toHaveBeenCalledWith(expect.anything(), expect.anything(), onProgress)
  expect(files.saveToPhotos).toHaveBeenCalledWith('own/file', 'Alpha School')
})

test.each([
  ['android', '12', 'writeStorage', 'storage'],
  ['ios', '17', 'photos', 'photos'],
])('a refusal on %s %s shows the way to the settings', async (os, version, refused, word) => {
  Object.assign(mockDevice, { os, version })
  request.mockImplementation(async name => (name === refused ? 'denied' : 'granted'))
  status.mockImplementation(async name => (name === refused ? 'blocked' : 'granted'))
  await expect(DownloadTollFiles('https://school.example/fee.pdf')).rejects.toThrow()
  expect(files.downloadToPublicFolder).not.toHaveBeenCalled()
  expect(alert).toHaveBeenCalledWith(
    'Permission required!',
    expect.stringContaining(`allow ${word} access`),
    [expect.objectContaining({ text: 'Go to settings' })],
  )
})

const picked = (name: string, type: string, size = 1) => ({ uri: name, name, type, size })

test('a single document may have 10 MB and no byte more', async () => {
  files.pickDocuments.mockResolvedValueOnce([picked('a.pdf', 'application/pdf', 10000000)])
  await expect(selectSingleDocument()).resolves.toMatchObject({ name: 'a.pdf' })
  files.pickDocuments.mockResolvedValueOnce([picked('a.pdf', 'application/pdf', 10000001)])
  await expect(selectSingleDocument()).rejects.toBe('Files should not be larger than 10MB!')
  files.pickDocuments.mockResolvedValueOnce([])
  await expect(selectSingleDocument()).rejects.toBe('error in the selecting the document common')
  expect(alert).not.toHaveBeenCalled()
})

test('a document that the phone refuses is told, as most callers take a rejection for a turning back', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  files.pickDocuments.mockRejectedValueOnce(new Error('Failed to read the selected document.'))
  await expect(selectSingleDocument()).rejects.toBe('error in the selecting the document common')
  expect(alert).toHaveBeenCalledWith('No file could be picked.')
})

test('a name for PDFs goes to every PDF and to nothing else', async () => {
  const pdf = 'application/pdf'
  files.pickDocuments.mockResolvedValue([
    picked('1.pdf', pdf),
    picked('2.png', 'image/png'),
    picked('3.pdf', pdf),
  ])
  expect((await selectMultipleDocuments('Mark sheet')).map(file => file.name)).toEqual([
    'Mark sheet',
    '2.png',
    'Mark sheet',
  ])
})

const photo = (name: string, more = {}) =>
  ({
    path: `file:///${name}`,
    realPath: `/${name}`,
    size: 2048,
    type: 'image',
    mime: 'image/png',
    ...more,
  }) as const

test('pictures are compressed in turn; one that fails, and a video, go on as they were', async () => {
  files.compressImage.mockImplementation(async path => (path.includes('broken') ? null : 'file:///small.jpg'))
  files.size.mockResolvedValue(1024)
  const broken = photo('broken')
  const film = photo('film', { type: 'video' })
  const cut = photo('c', { crop: { path: 'file:///cut.jpg' } })
  const [first, second, third, fourth] = await _goForCompression([photo('a'), broken, film, cut])
  expect(first).toMatchObject({
    uri: 'file:///small.jpg',
    path: 'file:///small.jpg',
    mime: 'image/png',
    size: 1024,
    compressedSize: '1 KB',
    originalSize: '2 KB',
  })
  expect([second, third]).toEqual([broken, film])
  expect(fourth).toMatchObject({ compressedSize: '1 KB' })
  expect(files.compressImage.mock.calls.flat()).toEqual(['file:///a', 'file:///broken', 'file:///cut.jpg'])
})

test('pictures become one PDF; a failure is the caller’s to tell', async () => {
  files.imagesToPdf.mockResolvedValueOnce('/docs/x.pdf')
  const [pdf] = await _convertImagesToPdfFile([{ uri: 'a' }, { uri: 'b' }])
  expect(pdf).toMatchObject({ uri: 'file:///docs/x.pdf', type: 'application/pdf' })
  expect(pdf.name).toMatch(/^pdf-images-\d{10}\.pdf$/)
  files.imagesToPdf.mockRejectedValueOnce(new Error('full'))
  await expect(_convertImagesToPdfFile([{ uri: 'a' }])).rejects.toThrow('full')
})
