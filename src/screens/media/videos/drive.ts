import type { PickedFile } from '@/components/files/pickedFiles'
import { readBase64 } from '@/platform/files'
import { driveHost, googleApi } from '@/platform/google'
import { type OnPercent, postWithProgress } from '@/platform/uploads'

const folder = { name: 'Varnoke India', mimeType: 'application/vnd.google-apps.folder', parents: ['root'] }
const patience = 600_000

/** Only an account that may read the file can play it: it is shared with nobody. */
export const driveLink = (id: string) => `${googleApi}/drive/v3/files/${id}?alt=media`

async function askDrive<Answer>(token: string, query: string, created?: object): Promise<Answer> {
  const connection = new AbortController()
  const timer = setTimeout(() => connection.abort(), patience)
  try {
    const response = await fetch(`${driveHost}/drive/v3/files${query}`, {
      method: created ? 'POST' : 'GET',
      headers: { Authorization: `Bearer ${token}`, ...(created && { 'Content-Type': 'application/json' }) },
      body: created && JSON.stringify(created),
      signal: connection.signal,
    }).catch(() => {
      throw new Error("Google Drive can't be reached. Check your connection and try again.")
    })
    if (response.status === 401) throw new Error('Please sign in with Google again.')
    if (!response.ok) throw new Error(`Google Drive has refused the request (${response.status}).`)
    return JSON.parse(await response.text())
  } finally {
    clearTimeout(timer)
  }
}

/** The id of the folder that takes the school's videos; the first upload makes it. */
export async function driveFolder(token: string): Promise<string> {
  const query = `name = '${folder.name}' and mimeType = '${folder.mimeType}' and 'root' in parents and trashed = false`
  const { files = [] } = await askDrive<{ files?: { id?: string }[] }>(
    token,
    `?q=${encodeURIComponent(query)}`,
  )
  if (files.length > 1) throw new Error(`Your Google Drive has more than one folder "${folder.name}".`)
  const { id } = files[0] ?? (await askDrive<{ id?: string }>(token, '', folder))
  if (!id) throw new Error(`Google Drive has not made the folder "${folder.name}".`)
  return id
}

/** Sends the whole file in one request. Where Drive refuses it, this rejects with Drive's own record of the error. */
export async function UploadFileToGoogleDrive(
  { uri, name, type }: PickedFile,
  folderId: string,
  token: string,
  onPercent: OnPercent,
): Promise<{ id?: string }> {
  const boundary = '-'.repeat(26) + String(Math.random()).slice(2, 14)
  const lines = [
    `--${boundary}`,
    'Content-Type: application/json',
    '',
    JSON.stringify({ name, mimeType: type, parents: [folderId] }),
    `--${boundary}`,
    'Content-Transfer-Encoding: base64',
    '',
    await readBase64(uri),
    `--${boundary}--`,
    '',
  ]
  const { status, body } = await postWithProgress(
    `${driveHost}/upload/drive/v3/files?uploadType=multipart`,
    { Authorization: `Bearer ${token}`, 'Content-Type': `multipart/related; boundary=${boundary}` },
    lines.join('\r\n'),
    onPercent,
  )
  let answer: { id?: string } | null = null
  try {
    answer = JSON.parse(body)
  } catch {
    // Only its status says something then.
  }
  if (status !== 200) throw answer ?? { status }
  return answer ?? {}
}
