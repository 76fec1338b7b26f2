import type { PickedDocument, PickedMedia } from '@/platform/files'
import { _getFileName, type Compressed, get_url_extension, regX } from '@/shared/files'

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

/** A picture without a name is called after its place, which has no proper name in a browser. */
function imageName(place: string) {
  const name = _getFileName(place)
  return `img-${get_url_extension(name) ? name : `${name}.jpg`}`
}

/** What was made smaller was written anew: it is a JPEG, whatever it was before. */
export const written = ({ compressedSize }: Partial<Compressed>, name: string, type: string) =>
  compressedSize ? { name: `${name.replace(regX.IMAGE_REGEX, '')}.jpg`, type: 'image/jpeg' } : { name, type }

const sizesOf = ({ size, compressedSize, originalSize }: Partial<Compressed>) => ({
  size,
  ...(compressedSize && { compressedSize, originalSize }),
})

export const fromGallery = (item: PickedMedia & Partial<Compressed>, name?: string): PickedFile => ({
  uri: item.uri,
  ...written(item, item.fileName || imageName(item.path), item.type === 'video' ? 'video/mp4' : item.mime),
  ...(name && { name }),
  ...sizesOf(item),
})

export const fromFile = (file: PickedDocument & Partial<Compressed>, name?: string): PickedFile => ({
  uri: file.uri,
  ...written(file, file.compressedSize ? imageName(file.uri) : file.name, file.type),
  ...(name && { name }),
  ...sizesOf(file),
})
