import type { FileRecord } from './files'
import * as localNotifications from './localNotifications'
import { unlessSilent } from './transfers'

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

export const wasStopped = (reason: unknown) => (reason as Error | undefined)?.name === 'AbortError'

/** Each notice takes the place of the one before, but none that of a failure: the last would read as if all had arrived. */
let failures = 0

/** Runs an upload under one system notification, which follows it to its end. One that falls silent has failed. */
export async function announced(
  { notices, check }: UploadRequest,
  onPercent: OnPercent,
  upload: (tell: OnPercent, signal: AbortSignal) => Promise<UploadAnswer>,
) {
  const id = `upload ${failures}`
  const say = ({ title, message = '' }: UploadRequest['notices']['running']) =>
    // Who allows no notifications still uploads.
    localNotifications.show({ id, title, message, sound: 'default' }).catch(() => {})
  say(notices.running)
  try {
    const answer = await unlessSilent((signal, moved) => {
      const tell = (percent: number) => {
        moved()
        onPercent(percent)
      }
      return upload(tell, signal)
    })
    check(answer)
    say(notices.completed)
    return answer
  } catch (reason) {
    failures += 1
    say(wasStopped(reason) ? notices.cancelled : notices.failed)
    throw reason
  }
}
