import { formPart } from './files'
import { announced, type OnPercent, postWithProgress, type UploadRequest } from './uploads'

/** A browser uploads for as long as its page is open. */
export const UploadQueue = {
  send: (request: UploadRequest, onPercent: OnPercent) =>
    announced(request, () => {
      const form = new FormData()
      for (const [name, value] of Object.entries(request.parameters)) form.append(name, value)
      form.append(request.field, formPart(request.file) as Blob)
      return postWithProgress(request.url, request.headers, form, onPercent)
    }),
}
