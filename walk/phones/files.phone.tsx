/*
 * Saves, shows, picks and uploads files through the app's own code, with the packages that touch
 * the real file system or the share sheet mocked. The mocked File passes its addresses through
 * mockCheck, which throws on Android where the system's own parser would. What is downloaded or
 * shared lands in mockSeen, which is emptied before each test, and uploads go on to the sample
 * school. All cases share one started app, so a case that needs a user signs in by itself.
 */
import type { UploadOptions } from 'expo-file-system'
import { Platform } from 'react-native'
import * as files from '@/platform/files'
import { sampleTokens } from '@/platform/google'
import { uploadInTurn } from '@/screens/media/albums/uploadRun'
import { driveFolder, UploadFileToGoogleDrive } from '@/screens/media/videos/drive'
import { Services } from '@/services'
import { DownloadTollFiles, saveFile } from '@/shared/files'
import { phone } from './phone'

// Files as the phone's own code takes them: it refuses addresses that a browser puts right by itself, and a whole
// film in memory ends the app.

const mockIsAndroid = Platform.OS === 'android'
/** What the phone was given to fetch, and what it has shown. */
const mockSeen: string[] = []
/**
 * Not emptied between tests, unlike mockSeen: the film test expects exactly one entry, so no
 * earlier test may upload through File.
 */
const mockUploads: UploadOptions[] = []
/** As `java.net.URI`, through which Android reads every address. */
function mockCheck(address: string) {
  // Refuses blanks, quotes, brackets and a percent sign without two hex digits after it: "%20"
  // passes, "100% fun" throws. Letters outside ASCII pass, as they do in java.net.URI.
  if (mockIsAndroid && /[\s"<>[\\\]^`{|}]|%(?![\da-f]{2})/i.test(address))
    throw new Error(`URISyntaxException: ${address}`)
  // Handed back unchanged, so that a call can check an address and use it in one expression.
  return address
}

/** Sends to the school what the phone would read from the file. */
async function mockUpload(url: string, options: UploadOptions) {
  mockUploads.push(options)
  // The body is a fixed text of six characters, because no real file lies behind the uri. Method
  // and headers are the caller's own, so the school still judges those.
  const { status, text } = await outside.exchange(url, {
    method: options.httpMethod,
    headers: options.headers,
    body: 'a film',
  })
  // One report at the full size, 6 of 6, which is why the film test sees the single step of 100
  // percent.
  options.onProgress?.({ bytesSent: 6, totalBytes: 6 })
  return { status, body: text }
}

// Jest lifts these calls above the imports and lets a factory name outer variables only if they
// begin with "mock". The constants are read only once a File is made or used, when they have been
// set.
jest.mock('expo-file-system', () => {
  class File {
    uri: string
    upload = mockUpload
    constructor(folder: string, ...names: string[]) {
      // The package leaves brackets as they are.
      const rest = names.map(name => encodeURI(name).replace(/%5B/g, '[').replace(/%5D/g, ']'))
      this.uri = mockCheck([folder, ...rest].join('/'))
    }
    create() {}
    write() {}
    static createDownloadTask(url: string, target: File) {
      // The check comes first: a refused address throws and is never listed as fetched.
      mockSeen.push(mockCheck(url))
      return { downloadAsync: async () => target }
    }
  }
  const Paths = { document: 'file:///documents', cache: 'file:///cache' }
  return { File, Paths, UploadType: { BINARY_CONTENT: 0, MULTIPART: 1 } }
})
jest.mock('expo-device', () => ({ osVersion: '15' }))
jest.mock('expo-media-library', () => ({
  Album: { get: async () => null, create: async () => {} },
  getPermissionsAsync: async () => ({ status: 'granted', granted: true }),
  requestPermissionsAsync: async () => ({ status: 'granted', granted: true }),
}))
// Shared addresses go into the same list as downloads, so a test that compares the whole list also
// proves that nothing else was fetched or shared.
jest.mock('expo-sharing', () => ({ shareAsync: async (address: string) => mockSeen.push(address) }))
// The iOS viewer turns down every document here. The last test relies on that to see the share
// sheet take over.
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: { dirs: { LegacyDownloadDir: '/Download' } },
    ios: { openDocument: () => Promise.reject('document is not supported') },
    MediaCollection: { copyToMediaStore: async () => {} },
  },
}))

beforeAll(phone.start)
// Empties the array in place, since the mocks and the tests hold the same one.
beforeEach(() => mockSeen.splice(0))
afterAll(phone.closeWindow)

// Each pair is the path as the school gives it and the address that must be fetched. What is
// already escaped stays, so "%2F" becomes neither a slash nor "%252F". A lone "%" becomes "%25",
// while "?", "&", "=" and "#" keep their meaning.
test.each([
  ['/class picture [1].jpg', '/class%20picture%20%5B1%5D.jpg'],
  ['/a%20b%2Fc.jpg', '/a%20b%2Fc.jpg'],
  ['/100% fun.jpg?day=1&of=a b#top', '/100%25%20fun.jpg?day=1&of=a%20b#top'],
  ['/शाला.jpg', '/%E0%A4%B6%E0%A4%BE%E0%A4%B2%E0%A4%BE.jpg'],
])('a photo at %s is saved', async (path, asked) => {
  await DownloadTollFiles(`https://school.example${path}`, () => {})
  expect(mockSeen).toEqual([`https://school.example${asked}`])
})

test('a PDF whose address holds a blank is shown', async () => {
  await phone.enter('admin')
  await phone.open({
    side: 'staff',
    name: 'PDFViewer',
    example: { uri: 'https://school.example/fee bill.pdf' },
  })
  const viewer = phone.drawn().find(({ name }) => name === 'Pdf')
  // Read from the properties of the native view, so this is the address after all the app's own
  // rewriting.
  expect(viewer?.fiber.memoizedProps.source).toMatchObject({ uri: 'https://school.example/fee%20bill.pdf' })
})

test.each([true, false])('a picture can be picked and taken, cut: %s', async crop => {
  const picture = { uri: 'file:///cache/picked.jpg', mime: 'image/jpeg' }
  // An array in toMatchObject must have the same length: exactly one picture comes back, whether
  // it was cut or not, and it may carry further fields.
  expect(await files.pickMedia({ kind: 'image', crop })).toMatchObject([picture])
  expect(await files.takeMedia({ kind: 'image', crop })).toMatchObject([picture])
})

test('a document reaches the school under its own name', async () => {
  await phone.enter('admin')
  // Quotes, a slash and Devanagari letters in one name: each of them is easily lost or changed on
  // the way through a form.
  const name = 'Work sheet "5/6", शाला.pdf'
  const [{ id }] = (await Services.getTutorialListAdmin<{ id: number }[]>()).data
  const [lesson] = (await Services.editTutorialAdmin<object[]>({ id })).data
  // The lesson is read first and sent back whole, so the update changes nothing but the added
  // document.
  await Services.updateTutorialAdmin({ ...lesson, 'document[0]': { uri: 'file:///cache/5.pdf', name } })
  const { documents } = (await Services.viewTutorialAdmin<{ documents: object[] }>({ id })).data
  expect(documents.at(-1)).toMatchObject({ title: name })
})

test('a film goes to Google Drive from its file', async () => {
  const token = sampleTokens().accessToken
  const film = { uri: 'file:///cache/film.mp4', name: 'Our "day".mp4', type: 'video/mp4' }
  const percents: number[] = []
  const sent = await UploadFileToGoogleDrive(film, await driveFolder(token), token, done =>
    percents.push(done),
  )
  expect(sent.id).toBeTruthy()
  expect(percents).toEqual([100])
  // Upload type 0 is BINARY_CONTENT in the mock above: the film is sent as the bare body, not as a
  // part of a form.
  expect(mockUploads).toMatchObject([{ httpMethod: 'PUT', uploadType: 0 }])
})

// The last name has 90 letters of three bytes each, 270 bytes before its ending, and common file
// systems allow 255 for a name. Of these letters 52 are kept, 156 bytes, and the number and
// extension survive whole.
test.each([
  ['template.csv', 'template.csv'],
  ['Card_आरव शर्मा [A/B].jpg', 'Card_आरव शर्मा _A_B_.jpg'],
  [`${'ஆ'.repeat(90)}_1798380636000.jpg`, `${'ஆ'.repeat(52)}_1798380636000.jpg`],
])('the app’s own %s lies where its user finds it', async (name, kept) => {
  expect(await saveFile(name, 'First Name')).toBe(mockIsAndroid ? `/Download/${kept}` : undefined)
  // On iOS the share sheet may open only after saveFile has returned, so this waits for its
  // address. Android shares nothing here and needs no such wait.
  await phone.rest(() => mockIsAndroid || mockSeen.length > 0)
  expect(mockSeen).toEqual(mockIsAndroid ? [] : [encodeURI(`file:///documents/${kept}`)])
})

if (mockIsAndroid)
  test('a photo goes to its album as a form of the app’s own, which Android never sends twice', async () => {
    await phone.enter('admin')
    const photo = { uri: 'file:///cache/1.jpg', name: 'Our day.jpg', type: 'image/jpeg' }
    const [row] = await uploadInTurn(601, [photo], { onChange() {}, isWanted: () => true })
    expect(row).toMatchObject({ completed: true })
  })

if (!mockIsAndroid)
  test('an iPhone offers a file that its viewer refuses to others', async () => {
    await files.open('file:///documents/marks.zip')
    expect(mockSeen).toEqual(['file:///documents/marks.zip'])
  })
