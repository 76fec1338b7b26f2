import { get_url_extension } from '@/shared/files'

/** What forms hold of a file: picked on the phone, or already kept by the service. */
export interface ShownFile {
  name?: string
  file_name?: string
  uri?: string
  path?: string
  type?: string | null
  size?: number | string
  fileSize?: number | string
  file_size?: number | string
  compressedSize?: number | string | null
  originalSize?: number | string | null
}

const kinds = [
  { name: 'Image', mime: 'image', extensions: 'jpg jpeg png gif bmp webp heic', color: '#4CAF50' },
  { name: 'Video', mime: 'video', extensions: 'mp4 avi mov wmv flv mkv webm', color: '#FF5722' },
  { name: 'PDF', mime: 'pdf', extensions: 'pdf', color: '#F44336' },
  { name: 'Document', extensions: 'doc docx txt rtf', color: '#2196F3' },
  { name: 'Spreadsheet', extensions: 'xls xlsx csv', color: '#4CAF50' },
  { name: 'Presentation', extensions: 'ppt pptx', color: '#FF9800' },
]
const other = { name: 'File', color: '#9E9E9E' }

/** A title that the school has given to a file ends as it likes: then its address tells. */
export const extensionOf = (file: ShownFile) =>
  [file.name, file.file_name, file.uri]
    .map(name => get_url_extension(name ?? '').toLowerCase())
    .find(Boolean) ?? ''

/** The kind of a file by its type or its extension; the first that fits. */
export function kindOf(file: ShownFile): { name: string; color: string } {
  const extension = extensionOf(file)
  return (
    kinds.find(
      ({ mime, extensions }) =>
        (mime && file.type?.toLowerCase().includes(mime)) || extensions.split(' ').includes(extension),
    ) ?? other
  )
}

/** A byte count as "1.5 KB". */
export function sizeText(bytes: number) {
  const step = Math.min(Math.floor(Math.log(bytes) / Math.log(1024)), 3)
  return `${Math.round((bytes / 1024 ** step) * 100) / 100} ${['Bytes', 'KB', 'MB', 'GB'][step]}`
}

/** Files that take long to send are marked before they are sent. */
export const sizeColour = (bytes: number) =>
  bytes < 1048576 ? '#4CAF50' : bytes < 10 * 1048576 ? '#FF9800' : '#F44336'
