import { kindOf, type ShownFile } from './fileKinds'
import type { ImagePreviewParams } from './PreviewImage'

type Viewer = ['PDFViewer', { uri: string; filename?: string }] | ['PreviewImage', ImagePreviewParams]

/** The route that shows a file, and its parameters. The app has none for other kinds than pictures and PDFs. */
export function viewerOf(file: ShownFile): Viewer | undefined {
  const uri = file.uri || file.file_name
  const kind = kindOf(file).name
  if (uri && kind === 'PDF') return ['PDFViewer', { uri, filename: file.name }]
  if (uri && kind === 'Image') return ['PreviewImage', { arr: [{ url: uri }], init: 0 }]
  return undefined
}
