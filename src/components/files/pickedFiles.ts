import type { PickedDocument, PickedMedia } from '@/platform/files'
import { _getFileName, type Compressed, get_url_extension } from '@/shared/files'

/** A file as screens receive it and send it on. */
export interface PickedFile {
  uri: string
  type: string
  name: string
  /** In bytes, after compression. */
  size?: number
  compressedSize?: string | null
  originalSize?: string
  path?: string
  realPath?: string
  fileSize?: number
}

/** Screens refuse smaller files than this by limits of their own. */
export const largest = 100_000_000

export const isImage = (file: { type?: string }) => Boolean(file.type?.includes('image'))

/** The picture was written anew; where its place has no proper name, as in a browser, it still is a JPEG. */
function imageName(place: string) {
  const name = _getFileName(place)
  return `img-${get_url_extension(name) ? name : `${name}.jpg`}`
}

const sizesOf = ({ size, compressedSize, originalSize }: Partial<Compressed>) => ({
  size,
  ...(compressedSize && { compressedSize, originalSize }),
})

export const fromGallery = (item: PickedMedia & Partial<Compressed>, name?: string): PickedFile => ({
  uri: item.uri,
  type: item.type === 'video' ? 'video/mp4' : item.mime,
  name: name || item.fileName || imageName(item.path),
  ...sizesOf(item),
})

export const fromFile = (file: PickedDocument & Partial<Compressed>, name?: string): PickedFile => ({
  uri: file.uri,
  type: file.type,
  name: name || (file.compressedSize ? imageName(file.uri) : file.name),
  ...sizesOf(file),
})
