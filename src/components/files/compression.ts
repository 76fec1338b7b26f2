import type { PickedDocument } from '@/platform/files'
import * as files from '@/platform/files'
import { dateToUnix } from '@/shared/dates'
import { _ensureFilePrefix, type Compressed, compressed, eachInTurn } from '@/shared/files'

export { _ensureFilePrefix, _goForCompression } from '@/shared/files'

/** Where the smaller picture is, or false. */
export const _getCompressedImage = async (source: string) => (await files.compressImage(source)) ?? false

/** As `_goForCompression`, for what the file picker gives. */
export function _goForCompressionDocument<Item extends PickedDocument>(
  items: Item[],
): Promise<(Item & Partial<Compressed>)[]>
export function _goForCompressionDocument<Item extends PickedDocument>(
  items: undefined | null,
  isSingle: true,
  item: Item,
): Promise<Item & Partial<Compressed>>
export function _goForCompressionDocument(
  items?: PickedDocument[] | null,
  isSingle?: boolean,
  item?: PickedDocument,
) {
  const compress = (file: PickedDocument) => compressed(file, file.uri)
  return isSingle && item ? compress(item) : eachInTurn(items ?? [], compress)
}

/** The cut picture made smaller, or as it was, without a size. */
export async function _goForCompressionCroppedImage(location: string) {
  const { path, compressedSize = null } = await compressed({ path: location }, location)
  return { path, compressedSize }
}

/** Joins pictures into one PDF; the list holds its record alone. */
export async function _convertImagesToPdfFile(pictures: { uri: string }[]) {
  const name = `pdf-images-${dateToUnix(new Date())}.pdf`
  const uri = await files.imagesToPdf(
    pictures.map(picture => picture.uri),
    name,
  )
  return [{ name, type: 'application/pdf', uri: _ensureFilePrefix(uri) }]
}
