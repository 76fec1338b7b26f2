/*
 * Sends a form or a blob over `XMLHttpRequest` and reports the progress on the way. `postForm`
 * gathers the parameters and the file into one form and hands it to `sendBody`, whose promise
 * settles when the request ends: with an answer, a broken connection or an abort.
 */
import { formPart } from './files'
import { newForm } from './form'
import { brokenConnection } from './transfers'
import type { OnPercent, UploadAnswer, UploadRequest } from './uploads'

/** Tells how much has gone, which `fetch` can't. */
export const sendBody = (
  method: 'POST' | 'PUT',
  url: string,
  headers: Record<string, string>,
  body: FormData | Blob,
  onPercent: OnPercent,
  signal?: AbortSignal,
) =>
  new Promise<UploadAnswer>((resolve, reject) => {
    const request = new XMLHttpRequest()
    request.open(method, url)
    // Headers can be set only between `open` and `send`.
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
    request.upload.onprogress = ({ lengthComputable, loaded, total }) => {
      // With 512 of 2048 bytes gone this reports 25.
      if (lengthComputable) onPercent(Math.round((loaded * 100) / total))
    }
    // A status such as 404 or 500 resolves too, so the caller has to look at `status`.
    request.onload = () => resolve({ status: request.status, body: request.responseText })
    request.onerror = () => reject(new Error(brokenConnection))
    request.onabort = () =>
      reject(Object.assign(new Error('The upload was stopped.'), { name: 'AbortError' }))
    signal?.addEventListener('abort', () => request.abort())
    request.send(body)
  })

export function postForm(request: UploadRequest, onPercent: OnPercent, signal: AbortSignal) {
  const form = newForm()
  for (const [name, value] of Object.entries(request.parameters)) form.append(name, value)
  form.append(request.field, formPart(request.file) as Blob)
  return sendBody('POST', request.url, request.headers, form, onPercent, signal)
}
