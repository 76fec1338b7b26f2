import { contentOf } from './browserFiles'
import { type FileRecord, formPart } from './files'
import { brokenConnection } from './transfers'
import { announced, type OnPercent, type UploadAnswer, type UploadRequest } from './uploads'

/** Tells how much has gone, which `fetch` can't. */
const upload = (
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
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
    request.upload.onprogress = ({ lengthComputable, loaded, total }) => {
      if (lengthComputable) onPercent(Math.round((loaded * 100) / total))
    }
    request.onload = () => resolve({ status: request.status, body: request.responseText })
    request.onerror = () => reject(new Error(brokenConnection))
    request.onabort = () =>
      reject(Object.assign(new Error('The upload was stopped.'), { name: 'AbortError' }))
    signal?.addEventListener('abort', () => request.abort())
    request.send(body)
  })

/** A browser uploads for as long as its page is open. */
export const UploadQueue = {
  send: (request: UploadRequest, onPercent: OnPercent) =>
    announced(request, onPercent, (tell, signal) => {
      const form = new FormData()
      for (const [name, value] of Object.entries(request.parameters)) form.append(name, value)
      form.append(request.field, formPart(request.file) as Blob)
      return upload('POST', request.url, request.headers, form, tell, signal)
    }),

  put: (
    url: string,
    { uri, type = 'application/octet-stream' }: FileRecord,
    onPercent: OnPercent,
    signal?: AbortSignal,
  ) => upload('PUT', url, { 'Content-Type': type }, contentOf(uri), onPercent, signal),
}
