import { addressOf, contentOf, save } from './browserFiles'
import type { Content, FileRecord, MediaOptions, OnProgress, PickedDocument, PickedMedia } from './files'
import { filterOf, typeOf } from './fileTypes'
import { notDownloaded, unlessSilent } from './transfers'

export type { Content, FileRecord, MediaOptions, OnProgress, PickedDocument, PickedMedia }

const longestSide = 1600
const quality = 0.8

/** Fetches a file; `saveToPhotos` and `open` hand it to the user. */
export const download = (url: string, _name: string, onProgress?: OnProgress): Promise<string> =>
  unlessSilent((signal, moved) => fetchFile(url, signal, moved, onProgress)).catch(notDownloaded)

async function fetchFile(url: string, signal: AbortSignal, moved: () => void, onProgress?: OnProgress) {
  const reply = await fetch(url, { signal }).catch(() => elsewhere(url, signal))
  if (typeof reply === 'string') return reply
  if (!reply.ok) throw new Error(`The server answers ${reply.status}`)
  const contentLength = Number(reply.headers.get('Content-Length'))
  const parts: Uint8Array<ArrayBuffer>[] = []
  const reader = reply.body?.getReader()
  let bytesWritten = 0
  for (let step = await reader?.read(); step && !step.done; step = await reader?.read()) {
    moved()
    parts.push(step.value)
    bytesWritten += step.value.length
    // The end is told below, also for a file that came packed and so is larger than announced.
    if (bytesWritten < contentLength) onProgress?.({ bytesWritten, contentLength })
  }
  onProgress?.({ bytesWritten, contentLength: bytesWritten })
  return addressOf(new Blob(parts, { type: reply.headers.get('Content-Type') ?? typeOf(url) }))
}

/** A server that lets no page read its files still gives them to the browser itself. */
async function elsewhere(url: string, signal: AbortSignal) {
  await fetch(url, { mode: 'no-cors', signal })
  return url
}

export async function downloadToPublicFolder(url: string, name: string, _description: string) {
  const address = await download(url, name)
  save(address, name)
  return address
}

/** A page never learns where the browser keeps its downloads: the name has to do. */
export async function writeToPublicFolder(name: string, content: Content) {
  save(addressOf(new Blob([content], { type: typeOf(name) })), name)
  return name
}

/** The browser lists what it has downloaded and opens it from there. */
export const open = async (_path: string) => {}

/** A page reaches no photo library: the picture goes to the browser's downloads. */
export async function saveToPhotos(path: string, album: string) {
  const extension = contentOf(path).type.split('/')[1]?.replace('jpeg', 'jpg').replace('quicktime', 'mov')
  save(path, `${album} ${Date.now()}.${extension}`)
}

export const size = async (path: string) => contentOf(path).size

export async function compressImage(path: string): Promise<string | null> {
  try {
    return addressOf((await toJpeg(path)).file)
  } catch (error) {
    console.warn('The picture could not be compressed:', error)
    return null
  }
}

/** Draws the picture, or the square in its middle, small enough and upright. */
async function toJpeg(path: string, isSquare = false) {
  // Not `contentOf`, which stops the app until the school has sent the picture.
  const picture = await createImageBitmap(await (await fetch(path)).blob())
  const shorter = Math.min(picture.width, picture.height)
  const [width, height] = isSquare ? [shorter, shorter] : [picture.width, picture.height]
  const scale = Math.min(1, longestSide / Math.max(width, height))
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(width * scale)
  canvas.height = Math.round(height * scale)
  const pen = canvas.getContext('2d')
  if (!pen) throw new Error('The browser can’t draw the picture')
  // A JPEG has no see-through parts.
  pen.fillStyle = 'white'
  pen.fillRect(0, 0, canvas.width, canvas.height)
  const [left, top] = [(picture.width - width) / 2, (picture.height - height) / 2]
  pen.drawImage(picture, left, top, width, height, 0, 0, canvas.width, canvas.height)
  picture.close()
  const file = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg', quality))
  if (!file) throw new Error('The browser can’t write the picture')
  return { file, width: canvas.width, height: canvas.height }
}

export const inAddress = (path: string) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(`${reader.result}`)
    reader.onerror = reject
    reader.readAsDataURL(contentOf(path))
  })

export async function imagesToPdf(paths: string[], _name: string): Promise<string> {
  const { jpegsToPdf } = await import('./pdf')
  const pictures = []
  for (const path of paths) {
    const { file, width, height } = await toJpeg(path)
    pictures.push({ bytes: new Uint8Array(await file.arrayBuffer()), width, height })
  }
  return addressOf(new Blob([jpegsToPdf(pictures)], { type: 'application/pdf' }))
}

/** The browser's own file picker; no files when the user turns back. */
function pick(accept: string, multiple: boolean, fromCamera = false) {
  const field = document.createElement('input')
  Object.assign(field, { type: 'file', accept: accept === '*/*' ? '' : accept, multiple, hidden: true })
  if (fromCamera) field.setAttribute('capture', 'environment')
  // Some browsers forget a field that isn't part of the page.
  document.body.append(field)
  return new Promise<File[]>(resolve => {
    field.onchange = () => resolve([...(field.files ?? [])])
    field.oncancel = () => resolve([])
    field.click()
  }).finally(() => field.remove())
}

export async function pickDocuments({ type, multiple }: { type?: string | string[]; multiple: boolean }) {
  const files = await pick(Array.isArray(type) ? type.join(',') : filterOf(type), multiple)
  return files.map(
    (file): PickedDocument => ({
      uri: addressOf(file),
      name: file.name,
      type: file.type || typeOf(file.name),
      size: file.size,
    }),
  )
}

const acceptOf = (kind: MediaOptions['kind']) => (kind === 'any' ? 'image/*,video/*' : `${kind}/*`)

export async function pickMedia({ kind, limit = 1, crop = false }: MediaOptions): Promise<PickedMedia[]> {
  const files = await pick(acceptOf(kind), limit > 1 && !crop)
  return mediaOf(files.slice(0, limit), crop)
}

/** A phone's browser opens the camera; one on a desk offers its files. */
export async function takeMedia({ kind, crop = false }: Omit<MediaOptions, 'limit'>): Promise<PickedMedia[]> {
  return mediaOf(await pick(acceptOf(kind), false, true), crop)
}

/** A browser has no tool to cut a picture: `crop` takes the square in its middle. */
function mediaOf(files: File[], crop: boolean): Promise<PickedMedia[]> {
  return Promise.all(
    files.map(async file => {
      const path = addressOf(file)
      return {
        uri: path,
        path,
        realPath: path,
        type: file.type.startsWith('video') ? 'video' : 'image',
        mime: file.type || typeOf(file.name),
        fileName: file.name,
        size: file.size,
        crop: crop ? { path: addressOf((await toJpeg(path, true)).file) } : undefined,
      } as const
    }),
  )
}

export function formPart({ uri, name = 'file', type }: FileRecord): unknown {
  const content = contentOf(uri)
  return new File([content], name, { type: type ?? (content.type || typeOf(name)) })
}
