import type { Upload } from '@/components/files/FileUploadComponent'
import type { PickedFile } from '@/components/files/pickedFiles'
import { brokenConnection } from '@/platform/transfers'
import { UploadQueue } from '@/platform/uploadQueue'
import type { UploadAnswer, UploadRequest } from '@/platform/uploads'
import { BASEURL } from '@/sdk/config'
import { noAnswer, unknownFailure } from '@/sdk/http'
import { failureText, getToken } from '@/services'
import type { Id } from '@/store/records'

export interface PendingUploadImage extends Upload {
  /** Why it isn't in the album. */
  failed?: string
}

export const uploadFailure = 'Error while uploading image.'

/** A photo is in the album only when the service has said so. */
function check({ status, body }: UploadAnswer) {
  let reply: { status?: string; message?: string } | null = null
  try {
    reply = JSON.parse(body)
  } catch {
    // The page of a proxy or of a hotel's network.
  }
  const isTaken =
    status >= 200 && status < 300 && (reply?.status === 'success' || reply?.status === 'Success')
  if (isTaken) return
  const isRefused = status < 500 && (reply || status >= 400)
  throw new Error(isRefused ? reply?.message || unknownFailure : noAnswer.lost)
}

const requestOf = (albumId: Id, file: PickedFile, token = ''): UploadRequest => ({
  url: `${BASEURL}/gallery-image-upload`,
  file,
  field: 'images[]',
  parameters: { gallery_id: String(albumId) },
  headers: { authentication_key: token, Authorization: `Bearer ${token}` },
  check,
  notices: {
    running: { title: `Uploading${file.name}` },
    completed: { title: 'Upload finished' },
    failed: { title: 'Upload failed.', message: uploadFailure },
    cancelled: { title: 'Cancle', message: 'You have cancled upload' },
  },
})

interface Watcher {
  onChange(rows: PendingUploadImage[]): void
  /** Asked before each photo. */
  isWanted(): boolean
}

/** Sends photos one after the other; one that fails stops no other. Answers how each has ended, and never rejects. */
export async function uploadInTurn(albumId: Id, files: PickedFile[], { onChange, isWanted }: Watcher) {
  let rows = files.map((file): PendingUploadImage => ({ ...file, status: 'Queued' }))
  onChange(rows)
  for (const [position, file] of files.entries()) {
    if (!isWanted()) break
    const put = (part: Partial<PendingUploadImage>) => {
      rows = rows.map((row, at) => (at === position ? { ...row, ...part } : row))
      onChange(rows)
    }
    try {
      await UploadQueue.send(requestOf(albumId, file, getToken()), progress => {
        if (!rows[position].failed && progress !== rows[position].progress) put({ progress })
      })
      put({ completed: true, progress: 100 })
    } catch (reason) {
      const text = failureText(reason)
      const failed = text === brokenConnection ? noAnswer.lost : text
      put({ status: 'Upload failed.', progress: undefined, failed })
    }
  }
  return rows
}
