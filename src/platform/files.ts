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
/** A picture or video of the phone's library. */
export interface PickedMedia {
  uri: string
  path: string
  /** The file's absolute path, without "file://". */
  realPath: string
  type: 'image' | 'video'
  mime: string
  fileName?: string
  size: number
  width: number
  height: number
  crop?: { path: string }
}
export interface MediaOptions {
  kind: 'image' | 'video' | 'any'
  /** How many at most. */
  limit?: number
  /** One picture, cut by the user: round where the phone can. */
  crop?: boolean
  /** Take a new one instead of choosing. */
  camera?: boolean
}
export type OnProgress = (progress: { bytesWritten: number; contentLength: number }) => void

const later = () => new Error('Not on this platform yet')

export async function download(_url: string, _name: string, _onProgress?: OnProgress): Promise<string> {
  throw later()
}
export async function downloadToPublicFolder(
  _url: string,
  _name: string,
  _description: string,
): Promise<string> {
  throw later()
}
export async function open(_path: string): Promise<void> {}
export async function saveToPhotos(_path: string, _album: string): Promise<void> {}
export const size = async (_path: string): Promise<number> => 0
export const compressImage = async (_path: string): Promise<string | null> => null
/** One page for each picture; answers the file's place. */
export async function imagesToPdf(_paths: string[], _name: string): Promise<string> {
  throw later()
}
/** An empty list when the user turns back. */
export const pickDocuments = async (_options: {
  type?: string
  multiple: boolean
}): Promise<PickedDocument[]> => []
export const pickMedia = async (_options: MediaOptions): Promise<PickedMedia[]> => []
/** What a multipart form takes for a file. */
export const formPart = (file: FileRecord): unknown => ({ uri: file.uri, name: file.name, type: file.type })
