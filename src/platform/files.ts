import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker'
import { Platform } from 'react-native'
import { encoded, fileAddress, filterOf, plainName, typeOf } from './fileTypes'
import { shareFile } from './share'
import { notDownloaded, unlessSilent } from './transfers'
import { isWindowOpen } from './windows'

/** A file as forms send it. */
export interface FileRecord {
  uri: string
  name?: string
  type?: string
  size?: number
}
export interface PickedDocument {
  uri: string
  name: string
  type: string
  size: number
}
/** A picture or video of the photo library. */
export interface PickedMedia {
  uri: string
  path: string
  /** Its place on the phone, without "file://". */
  realPath: string
  type: 'image' | 'video'
  mime: string
  fileName?: string
  size: number
  /** What the user has cut out. */
  crop?: { path: string }
}
export interface MediaOptions {
  kind: 'image' | 'video' | 'any'
  /** How many at most; one without it. */
  limit?: number
  /** One picture, cut to a square, with a round frame where the phone has one. */
  crop?: boolean
}
/** Of a file that the app makes: a text, or bytes. */
export type Content = string | Uint8Array<ArrayBuffer>
export type OnProgress = (progress: { bytesWritten: number; contentLength: number }) => void

/** The longest side of a compressed picture: a photographed page stays legible. */
const longestSide = 1600
const quality = 0.8

const pathOf = (address: string) => decodeSafely(address.replace(/^file:\/\//, ''))

function decodeSafely(text: string) {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** Fetches a file into the app's own folder and answers where it is. */
export async function download(url: string, name: string, onProgress?: OnProgress): Promise<string> {
  const { File, Paths } = await import('expo-file-system')
  const target = new File(Paths.document, plainName(name))
  if (target.exists) target.delete()
  await unlessSilent((signal, moved) =>
    File.createDownloadTask(encoded(url), target, {
      // In the background an iPhone goes on trying for days.
      sessionType: 'foreground',
      signal,
      onProgress({ bytesWritten, totalBytes }) {
        moved()
        onProgress?.({ bytesWritten, contentLength: totalBytes })
      },
    }).downloadAsync(),
  ).catch(notDownloaded)
  return target.uri
}

/** How long the app waits for Android to fetch a file, in ms. The loader is patient for a moment longer. */
const patience = 14_000
const onItsWay = 'The file is still on its way. A notice of your phone tells when it is there.'

/**
 * Fetches a file into the phone's Download folder. iOS has no such folder. Android tells the end by a notice of its own,
 * and tries for as long as it likes: after a while this rejects, though the file may still come.
 */
export async function downloadToPublicFolder(
  url: string,
  name: string,
  description: string,
): Promise<string> {
  if (Platform.OS !== 'android') return download(url, name)
  const { default: BlobUtil } = await import('react-native-blob-util')
  const fetching = BlobUtil.config({
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      title: name,
      description,
      mime: typeOf(name),
      path: `${BlobUtil.fs.dirs.LegacyDownloadDir}/${plainName(name)}`,
    },
  }).fetch('GET', encoded(url))
  let timer: ReturnType<typeof setTimeout> | undefined
  const late = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(onItsWay)), patience)
  })
  const reply = await Promise.race([fetching.catch(notDownloaded), late]).finally(() => clearTimeout(timer))
  return fileAddress(reply.path())
}

/**
 * Writes a file into the phone's Download folder, and answers its path there. iOS has no such folder: nobody but the app
 * finds the file then.
 */
export async function writeToPublicFolder(name: string, content: Content): Promise<string> {
  const { File, Paths } = await import('expo-file-system')
  const file = new File(Platform.OS === 'android' ? Paths.cache : Paths.document, plainName(name))
  file.create({ overwrite: true })
  file.write(content)
  if (Platform.OS !== 'android') return pathOf(file.uri)
  const { default: BlobUtil } = await import('react-native-blob-util')
  const path = `${BlobUtil.fs.dirs.LegacyDownloadDir}/${plainName(name)}`
  // From its version 10 Android takes a file into that folder only through its media store.
  if (Platform.Version < 29) await BlobUtil.fs.cp(pathOf(file.uri), path)
  else {
    const entry = { name: plainName(name), parentFolder: '', mimeType: typeOf(name) }
    await BlobUtil.MediaCollection.copyToMediaStore(entry, 'Download', pathOf(file.uri))
  }
  return path
}

/** Shows a file in the phone's viewer for its kind. */
export async function open(path: string): Promise<void> {
  // iOS shows the viewer only over the root view; its sheet for sharing and saving shows over a modal window too.
  if (Platform.OS === 'ios' && isWindowOpen()) return shareFile(path)
  const { default: BlobUtil } = await import('react-native-blob-util')
  if (Platform.OS === 'android') await BlobUtil.android.actionViewIntent(pathOf(path), typeOf(path))
  // The viewer refuses some kinds, and nobody else sees the app's folder.
  else await BlobUtil.ios.openDocument(pathOf(path)).catch(() => shareFile(path))
}

/** Android makes an album a folder, whose name may hold letters, digits, blanks and "-". */
const folderOf = (album: string) =>
  album
    .replace(/[^\p{Alphabetic}\p{M}\p{Nd}\p{Pc}\p{Join_C} -]/gu, '')
    .replace(/ +/g, ' ')
    .trim()

/** Saves a picture or video into an album of the photo library. */
export async function saveToPhotos(path: string, name: string): Promise<void> {
  const { Album, Asset, requestPermissionsAsync } = await import('expo-media-library')
  const album = Platform.OS === 'android' ? folderOf(name) : name
  // Android lets every app add pictures of its own.
  if (Platform.OS === 'ios') await requestPermissionsAsync()
  const address = fileAddress(path)
  try {
    const existing = await Album.get(album)
    if (existing) await Asset.create(address, existing)
    else await Album.create(album, [address])
  } catch {
    // Who shares only some pictures with the app has no albums for it; the picture is saved all the same.
    await Asset.create(address)
  }
}

export async function size(path: string): Promise<number> {
  const { File } = await import('expo-file-system')
  const file = new File(fileAddress(path))
  if (!file.exists) throw new Error(`There is no file at ${path}`)
  return file.size
}

/** Writes a smaller JPEG beside the picture and answers where it is; null when the picture can't be read. */
export async function compressImage(path: string): Promise<string | null> {
  try {
    return (await toJpeg(fileAddress(path))).uri
  } catch (error) {
    console.warn('The picture could not be compressed:', error)
    return null
  }
}

async function toJpeg(address: string) {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator')
  const whole = await ImageManipulator.manipulate(address).renderAsync()
  const isWide = whole.width >= whole.height
  const isLarge = Math.max(whole.width, whole.height) > longestSide
  const image = isLarge
    ? await ImageManipulator.manipulate(whole)
        .resize(isWide ? { width: longestSide } : { height: longestSide })
        .renderAsync()
    : whole
  const file = await image.saveAsync({ compress: quality, format: SaveFormat.JPEG })
  // Twenty whole photos at once would not fit into a small phone.
  whole.release()
  if (isLarge) image.release()
  return file
}

/** A file as an address that holds all of it, for a page that reaches no files. */
export async function inAddress(path: string): Promise<string> {
  const { File } = await import('expo-file-system')
  return `data:${typeOf(path)};base64,${await new File(fileAddress(path)).base64()}`
}

/** Joins pictures into one PDF, a page for each, and answers where it is. */
export async function imagesToPdf(paths: string[], name: string): Promise<string> {
  const { File, Paths } = await import('expo-file-system')
  const { jpegsToPdf } = await import('./pdf')
  const pictures = []
  for (const path of paths) {
    const { uri, width, height } = await toJpeg(fileAddress(path))
    pictures.push({ bytes: await new File(uri).bytes(), width, height })
  }
  const file = new File(Paths.document, plainName(name))
  file.create({ overwrite: true })
  file.write(jpegsToPdf(pictures))
  return file.uri
}

/** When the picker was asked for that is still open. */
let askedAt = 0

/** An empty list when the user turns back, and for a second press: the phone would refuse that one. */
export async function pickDocuments(options: {
  /** A media type, or a group such as "image", or a list of media types; every file without it. */
  type?: string | string[]
  multiple: boolean
}): Promise<PickedDocument[]> {
  const { getDocumentAsync } = await import('expo-document-picker')
  // By then it covers the app. Whoever can press again after that has lost it, and hears that the phone refuses.
  if (Date.now() - askedAt < 2000) return []
  askedAt = Date.now()
  const { assets } = await getDocumentAsync({
    type: Array.isArray(options.type) ? options.type : filterOf(options.type),
    multiple: options.multiple,
  }).finally(() => {
    askedAt = 0
  })
  return Promise.all(
    (assets ?? []).map(async asset => ({
      uri: asset.uri,
      name: asset.name,
      type: asset.mimeType ?? typeOf(asset.name),
      size: asset.size ?? (await size(asset.uri)),
    })),
  )
}

/** Opens the phone's own photo picker, which needs no permission; an empty list when the user turns back. */
export async function pickMedia({ kind, limit = 1, crop = false }: MediaOptions): Promise<PickedMedia[]> {
  const { launchImageLibraryAsync } = await import('expo-image-picker')
  const { assets } = await launchImageLibraryAsync({
    ...settingsOf(kind, crop),
    allowsMultipleSelection: limit > 1 && !crop,
    selectionLimit: limit,
    orderedSelection: true,
  })
  return mediaOf(assets, crop)
}

/** Opens the camera, whose permission the caller has got, for one photo or video; an empty list when the user turns back. */
export async function takeMedia({ kind, crop = false }: Omit<MediaOptions, 'limit'>): Promise<PickedMedia[]> {
  const { launchCameraAsync } = await import('expo-image-picker')
  const { assets } = await launchCameraAsync(settingsOf(kind, crop))
  return mediaOf(assets, crop)
}

const settingsOf = (kind: MediaOptions['kind'], crop: boolean): ImagePickerOptions => ({
  mediaTypes: kind === 'any' ? ['images', 'videos'] : kind === 'video' ? 'videos' : 'images',
  // An iPhone takes no such length together with the tool that cuts.
  ...(crop ? { allowsEditing: true, aspect: [1, 1], shape: 'oval' } : { videoMaxDuration: 3600 }),
})

function mediaOf(assets: ImagePickerAsset[] | null, crop: boolean): Promise<PickedMedia[]> {
  return Promise.all(
    (assets ?? []).map(async asset => {
      const type = asset.type === 'video' ? 'video' : 'image'
      return {
        uri: asset.uri,
        path: asset.uri,
        realPath: pathOf(asset.uri),
        type,
        mime: asset.mimeType ?? typeOf(asset.uri),
        fileName: asset.fileName ?? undefined,
        size: asset.fileSize ?? (await size(asset.uri)),
        crop: crop ? { path: asset.uri } : undefined,
      } as const
    }),
  )
}

/** What a multipart form takes for a file. */
export const formPart = ({ uri, name = pathOf(uri).split('/').pop(), type }: FileRecord): unknown => ({
  uri: fileAddress(uri),
  name,
  type: type ?? typeOf(name ?? ''),
})
