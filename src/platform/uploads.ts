import type { FileRecord } from './files'
import * as localNotifications from './localNotifications'

export interface UploadAnswer {
  status: number
  body: string
}
/** From 0 to 100. */
export type OnPercent = (percent: number) => void

/** One file, posted as a multipart form. */
export interface UploadRequest {
  url: string
  file: FileRecord
  /** The form's field that carries the file. */
  field: string
  parameters: Record<string, string>
  /** Without the form's type: whoever sends it knows the boundary. */
  headers: Record<string, string>
  /** Throws where the answer is a refusal. */
  check(answer: UploadAnswer): void
  /** What the system's notification says. */
  notices: Record<'running' | 'completed' | 'failed' | 'cancelled', { title: string; message?: string }>
}

export const brokenConnection = 'The connection broke. Check it and try again.'
export const wasStopped = (reason: unknown) => (reason as Error | undefined)?.name === 'AbortError'

/** Each notice takes the place of the one before, but none that of a failure: the last would read as if all had arrived. */
let failures = 0

/** Runs an upload under one system notification, which follows it to its end. */
export async function announced({ notices, check }: UploadRequest, upload: () => Promise<UploadAnswer>) {
  const id = `upload ${failures}`
  const say = ({ title, message = '' }: UploadRequest['notices']['running']) =>
    // Who allows no notifications still uploads.
    localNotifications.show({ id, title, message, sound: 'default' }).catch(() => {})
  say(notices.running)
  try {
    const answer = await upload()
    check(answer)
    say(notices.completed)
    return answer
  } catch (reason) {
    failures += 1
    say(wasStopped(reason) ? notices.cancelled : notices.failed)
    throw reason
  }
}

/** A POST that tells how much of it has gone, which `fetch` can't. It has no time limit. */
export const postWithProgress = (
  url: string,
  headers: Record<string, string>,
  body: FormData | string,
  onPercent: OnPercent,
) =>
  new Promise<UploadAnswer>((resolve, reject) => {
    const request = new XMLHttpRequest()
    request.open('POST', url)
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
    request.upload.onprogress = ({ lengthComputable, loaded, total }) => {
      if (lengthComputable) onPercent(Math.round((loaded * 100) / total))
    }
    request.onload = () => resolve({ status: request.status, body: request.responseText })
    request.onerror = () => reject(new Error(brokenConnection))
    request.onabort = () =>
      reject(Object.assign(new Error('The upload was stopped.'), { name: 'AbortError' }))
    request.send(body)
  })
