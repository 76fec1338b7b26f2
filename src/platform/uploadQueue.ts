import { announced, brokenConnection, type OnPercent, type UploadRequest, wasStopped } from './uploads'

/** Uploads that the system carries on while the app is in the background. */
export const UploadQueue = {
  /** Resolves with the answer that passed the request's `check`; rejects when it failed, was stopped or never began. */
  send: (request: UploadRequest, onPercent: OnPercent) =>
    announced(request, async () => {
      const { url, file, field, parameters, headers } = request
      const { File, UploadType } = await import('expo-file-system')
      return new File(file.uri.startsWith('/') ? `file://${file.uri}` : file.uri)
        .upload(url, {
          httpMethod: 'POST',
          uploadType: UploadType.MULTIPART,
          sessionType: 'background',
          fieldName: field,
          mimeType: file.type,
          parameters,
          headers,
          onProgress: ({ bytesSent, totalBytes }) => {
            if (totalBytes > 0) onPercent(Math.round((bytesSent * 100) / totalBytes))
          },
        })
        .catch(reason => {
          // The system's own words name sockets and exceptions.
          throw wasStopped(reason) ? reason : new Error(brokenConnection, { cause: reason })
        })
    }),
}
