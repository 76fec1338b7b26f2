/*
 * Sends uploads from the page: `send` posts a form under the notice and the silence limit of
 * `announced`, while `put` sends a file's bare content without going through it.
 */
import { contentOf } from './browserFiles'
import type { FileRecord } from './files'
import { postForm, sendBody } from './formUpload'
import { announced, type OnPercent, type UploadRequest } from './uploads'

/** A browser uploads for as long as its page is open. */
export const UploadQueue = {
  send: (request: UploadRequest, onPercent: OnPercent) =>
    announced(request, onPercent, (tell, signal) => postForm(request, tell, signal)),

  // The default type stands in only for an undefined one; an empty text would be sent as it is.
  put: (
    url: string,
    { uri, type = 'application/octet-stream' }: FileRecord,
    onPercent: OnPercent,
    signal?: AbortSignal,
  ) => sendBody('PUT', url, { 'Content-Type': type }, contentOf(uri), onPercent, signal),
}
