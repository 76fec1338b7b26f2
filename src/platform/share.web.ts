/*
 * Shares text or a file through the browser's share sheet and falls back when `offered` says
 * false: text is copied and a toast says so, a file goes to `save`.
 */
import { brand } from './brand'
import { contentOf, save } from './browserFiles'
import { copy } from './clipboard'
import { toast } from './overlays'

export async function shareText(text: string, title?: string) {
  if (await offered({ text, title })) return
  await copy(text)
  toast('Copied: paste it where you want to share it.', 3000)
}

export async function shareFile(path: string) {
  const content = contentOf(path)
  // The ending comes from the type: `image/png` gives `.png`, and an empty type, which has no
  // slash, gives `.file`.
  const name = `${brand.name}.${content.type.split('/')[1] ?? 'file'}`
  const files = [new File([content], name, { type: content.type })]
  if (!navigator.canShare?.({ files }) || !(await offered({ files }))) save(path, name)
}

/** Whether the browser has a share sheet. Turning back from it is an answer, too. */
async function offered(what: ShareData) {
  if (!navigator.share) return false
  // A failure other than turning back becomes false instead of a rejection, so the caller goes on
  // to its fallback.
  return navigator.share(what).then(
    () => true,
    error => error.name === 'AbortError',
  )
}
