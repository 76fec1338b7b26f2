import type { FileRecord, MediaOptions, OnProgress, PickedDocument, PickedMedia } from './files'

export type { FileRecord, MediaOptions, OnProgress, PickedDocument, PickedMedia }

/** The files behind the addresses that this page has given out. */
const known = new Map<string, Blob>()

function addressOf(file: Blob) {
  const address = URL.createObjectURL(file)
  known.set(address, file)
  return address
}

export async function download(url: string, name: string, _onProgress?: OnProgress): Promise<string> {
  const reply = await fetch(url)
  if (!reply.ok) throw new Error(`The file could not be downloaded (${reply.status})`)
  const address = addressOf(await reply.blob())
  save(address, name)
  return address
}
function save(address: string, name: string) {
  const link = document.createElement('a')
  link.href = address
  link.download = name
  link.click()
}
export const downloadToPublicFolder = (url: string, name: string, _description: string) => download(url, name)
export const open = async (_path: string) => {}
export const saveToPhotos = async (_path: string, _album: string) => {}
export const size = async (path: string) => known.get(path)?.size ?? 0
export const compressImage = async (_path: string): Promise<string | null> => null
export async function imagesToPdf(_paths: string[], _name: string): Promise<string> {
  throw new Error('Not yet')
}

const pick = (accept: string, multiple: boolean) =>
  new Promise<File[]>(resolve => {
    const field = document.createElement('input')
    Object.assign(field, { type: 'file', accept, multiple })
    field.onchange = () => resolve([...(field.files ?? [])])
    field.oncancel = () => resolve([])
    field.click()
  })

export async function pickDocuments({
  type = '',
  multiple,
}: {
  type?: string
  multiple: boolean
}): Promise<PickedDocument[]> {
  const files = await pick(type, multiple)
  return files.map(file => ({ uri: addressOf(file), name: file.name, type: file.type, size: file.size }))
}

export async function pickMedia({ kind, limit = 1 }: MediaOptions): Promise<PickedMedia[]> {
  const files = await pick(kind === 'any' ? 'image/*,video/*' : `${kind}/*`, limit > 1)
  return files.slice(0, limit).map(file => {
    const uri = addressOf(file)
    return {
      uri,
      path: uri,
      realPath: uri,
      type: file.type.startsWith('video') ? 'video' : 'image',
      mime: file.type,
      fileName: file.name,
      size: file.size,
      width: 0,
      height: 0,
    }
  })
}

export function formPart({ uri, name = 'file', type }: FileRecord): unknown {
  const content = known.get(uri)
  return new File(content ? [content] : [], name, { type: type ?? content?.type })
}
