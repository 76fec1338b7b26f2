import type { PickedFile } from '@/components/files/pickedFiles'
import { driveHost, googleApi } from '@/platform/google'
import { UploadQueue } from '@/platform/uploadQueue'
import type { OnPercent, UploadAnswer } from '@/platform/uploads'

const folder = { name: 'Varnoke India', mimeType: 'application/vnd.google-apps.folder', parents: ['root'] }
const patience = 600_000

/** Only an account that may read the file can play it: it is shared with nobody. */
export const driveLink = (id: string) => `${googleApi}/drive/v3/files/${id}?alt=media`

async function reach(token: string, path: string, record?: object) {
  const connection = new AbortController()
  const timer = setTimeout(() => connection.abort(), patience)
  try {
    const response = await fetch(driveHost + path, {
      method: record ? 'POST' : 'GET',
      headers: { Authorization: `Bearer ${token}`, ...(record && { 'Content-Type': 'application/json' }) },
      body: record && JSON.stringify(record),
      signal: connection.signal,
    }).catch(() => {
      throw new Error("Google Drive can't be reached. Check your connection and try again.")
    })
    return { status: response.status, headers: response.headers, body: await response.text() }
  } finally {
    clearTimeout(timer)
  }
}

async function askDrive<Answer>(token: string, query: string, created?: object): Promise<Answer> {
  const { status, body } = await reach(token, `/drive/v3/files${query}`, created)
  if (status === 401) throw new Error('Please sign in with Google again.')
  if (status < 200 || status > 299) throw new Error(`Google Drive has refused the request (${status}).`)
  return JSON.parse(body)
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

/** Drive's own record: of the new file, or of the error with which this throws. */
function recordOf({ status, body }: UploadAnswer): { id?: string } {
  let record: { id?: string } | null = null
  try {
    record = JSON.parse(body)
  } catch {
    // Only its status says something then.
  }
  if (status !== 200 && status !== 201) throw record ?? { status }
  return record ?? {}
}

/**
 * Tells Drive what comes, and sends the file itself to the address that Drive gives for it. Where Drive refuses either,
 * this rejects with Drive's own record of the error.
 */
export async function UploadFileToGoogleDrive(
  { uri, name, type }: PickedFile,
  folderId: string,
  token: string,
  onPercent: OnPercent,
  signal?: AbortSignal,
): Promise<{ id?: string }> {
  const film = { name, mimeType: type, parents: [folderId] }
  const opened = await reach(token, '/upload/drive/v3/files?uploadType=resumable', film)
  recordOf(opened)
  const place = opened.headers.get('Location')
  if (!place) throw new Error('Google Drive has not taken the video.')
  return recordOf(await UploadQueue.put(place, { uri, type }, onPercent, signal))
}
