import * as app from '@/platform/app'
import { brand } from '@/platform/brand'
import * as device from '@/platform/device'
import { alert, toast } from '@/platform/dialogs'
import * as files from '@/platform/files'
import * as permissions from '@/platform/permissions'
import { shareFile } from '@/platform/share'

export type { OnProgress, PickedDocument } from '@/platform/files'

/** The end of a file's name, as it is written; what stands behind "?" or "#" is no part of the name. */
export function get_url_extension(url: string) {
  const path = url
    .trim()
    .split(/[?#]/)[0]
    .replace(/^[a-z]+:\/\/[^/]*/i, '')
  return /\.([a-z0-9]+)$/i.exec(path)?.[1] ?? ''
}

export const _getFileName = (path: string) => path.split('/').pop() ?? ''

const units = ['Bytes', 'KB', 'MB', 'GB']

export function formatBytes(bytes: number) {
  const step = bytes > 0 ? Math.min(Math.floor(Math.log(bytes) / Math.log(1024)), units.length - 1) : 0
  return `${Number((bytes / 1024 ** step).toFixed(1)) || 0} ${units[step]}`
}

export const regX = {
  IMAGE_REGEX: /\.(jpe?g|png|gif|webp|bmp|heic)(?=$|[?#])/i,
  VIDEO_REGEX: /\.(mp4|m4v|mov|avi|mpe?g|3gp|mkv|webm|wmv)(?=$|[?#])/i,
}
const isForAlbum = (url: string) => regX.IMAGE_REGEX.test(url) || regX.VIDEO_REGEX.test(url)

/**
 * Fetches a file of the school and shows it; with a progress callback it goes into an album of the photo
 * library instead. Rejects whenever the file didn't arrive.
 */
export async function DownloadTollFiles(url: string, onProgress?: files.OnProgress, album = brand.name) {
  await beAllowed()
  const address = url.trim()
  const extension = get_url_extension(address)
  const name = `Document_${Date.now()}${extension && `.${extension}`}`
  if (onProgress) return files.saveToPhotos(await files.download(address, name, onProgress), album)

  const path = await files.downloadToPublicFolder(address, name, 'Document')
  if (device.os === 'android') toast('File downloaded successfully', 3000)
  // The caller's loader has to be gone first.
  setTimeout(() => files.open(path).catch(logFailure('opened')), 700)
  if (device.os === 'ios' && isForAlbum(address))
    files.saveToPhotos(path, album).catch(logFailure('saved to the photos'))
}

/** Saves a file of the app's own where the user finds it, and answers its path; on iOS the share sheet asks where to. */
export async function saveFile(name: string, content: files.Content) {
  if (device.os === 'android') await beAllowed()
  const path = await files.writeToPublicFolder(name, content)
  if (device.os !== 'ios') return path
  // The caller's loader has to be gone first.
  setTimeout(() => shareFile(path).catch(() => alert('The file could not be shared.')), 700)
}

const logFailure = (what: string) => (error: unknown) => console.warn(`The file could not be ${what}:`, error)

/** The phone doesn't let the app keep files, and the user has been told so. */
export class NotAllowed extends Error {}

/** Says what is missing, and rejects, when the phone doesn't let the app keep files. */
async function beAllowed() {
  const refused =
    device.os === 'ios' ? (await permissions.status('photos')) === 'blocked' : await isStorageRefused()
  if (!refused) return
  const what = device.os === 'ios' ? 'photos' : 'storage'
  const text = `Please allow ${what} access to use your photos for update a profile picture of user, as well for upload and use images within the galley module of application.`
  alert('Permission required!', text, [{ text: 'Go to settings', onPress: app.openSettings }])
  throw new NotAllowed('Permission required!')
}

async function isStorageRefused() {
  if (device.os !== 'android') return false
  // From its version 13 Android lets every app add files and pictures of its own.
  if (Number.parseInt(await device.systemVersion(), 10) >= 13) return false
  for (const name of ['readStorage', 'writeStorage'] as const)
    if ((await permissions.request(name)) !== 'granted') return true
  return false
}

/** None when the user turns back, and when the phone's picker refuses, which they are told. */
export async function pickFiles(wanted: Parameters<typeof files.pickDocuments>[0]) {
  try {
    return await files.pickDocuments(wanted)
  } catch (reason) {
    logFailure('picked')(reason)
    alert('No file could be picked.')
    return []
  }
}

const largest = 10_000_000

/** Rejects with a text for the user, also when they turn back. */
export async function selectSingleDocument(type?: string): Promise<files.PickedDocument> {
  const [file] = await pickFiles({ type, multiple: false })
  if (!file) throw 'error in the selecting the document common'
  if (file.size > largest) throw 'Files should not be larger than 10MB!'
  return file
}

/** With a name for PDFs every chosen PDF gets it. */
export async function selectMultipleDocuments(pdfName?: string): Promise<files.PickedDocument[]> {
  const picked = await files.pickDocuments({ multiple: true })
  if (!picked.length) throw new Error('User canceled document picker')
  return picked.map(file => (pdfName && file.type === 'application/pdf' ? { ...file, name: pdfName } : file))
}

/** Android's uploads want "file://" in front of a path, once; other systems take what they gave. */
export const _ensureFilePrefix = (location: string) =>
  device.os === 'android' ? `file://${location.replace(/^file:\/\//, '')}` : location

export interface Compressed {
  uri: string
  path: string
  realPath: string
  /** Of the compressed file. */
  size: number
  compressedSize: string
  originalSize: string
}

/** The item with a smaller picture in place of its own, or an unchanged copy when that fails. */
export async function compressed<Item extends { path?: string; size?: number }>(
  item: Item,
  source: string,
): Promise<Item & Partial<Compressed>> {
  try {
    const path = await files.compressImage(source)
    if (!path) return { ...item }
    const size = await files.size(path)
    const uri = _ensureFilePrefix(path)
    const sizes = { size, compressedSize: formatBytes(size), originalSize: formatBytes(item.size ?? 0) }
    return { ...item, uri, path: uri, realPath: uri, ...sizes }
  } catch (error) {
    console.warn('The picture goes on as it was:', error)
    return { ...item }
  }
}

/** One after the other: a phone can't hold twenty photos at once. */
export async function eachInTurn<Item, Result>(items: Item[], work: (item: Item) => Promise<Result>) {
  const results: Result[] = []
  for (const item of items) results.push(await work(item))
  return results
}

type Picture = Pick<files.PickedMedia, 'path' | 'realPath' | 'size'> & Partial<files.PickedMedia>

/** Makes chosen pictures smaller: a list of them, or a single one as the third value. Videos stay as they are. */
export function _goForCompression<Item extends Picture>(
  items: Item[],
): Promise<(Item & Partial<Compressed>)[]>
export function _goForCompression<Item extends Picture>(
  items: undefined | null,
  isSingle: true,
  item: Item,
): Promise<Item & Partial<Compressed>>
export function _goForCompression(items?: Picture[] | null, isSingle?: boolean, item?: Picture) {
  return isSingle && item ? compressPicture(item) : eachInTurn(items ?? [], compressPicture)
}

const compressPicture = async (item: Picture) => {
  if (item.type === 'video') return { ...item }
  const own = device.os === 'android' ? _ensureFilePrefix(item.realPath) : item.path
  return compressed(item, item.crop?.path ?? own)
}
