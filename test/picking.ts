import type { PickedDocument } from '@/platform/files'
import { pass, press } from './app'

export const pdfOf = (name: string, size = 2000): PickedDocument => ({
  uri: `file:///${name}`,
  name,
  type: 'application/pdf',
  size,
})

/** Presses the way to the phone's file picker, which answers with these files. */
export async function pickFiles(way: string[], ...files: PickedDocument[]) {
  jest.spyOn(require('@/platform/files'), 'pickDocuments').mockResolvedValueOnce(files)
  await press(...way)
  await pass()
}
