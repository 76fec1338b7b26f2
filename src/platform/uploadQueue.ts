import type { UploadOptions } from 'expo-file-system'
import { Platform } from 'react-native'
import type { FileRecord } from './files'
import { fileAddress } from './fileTypes'
import { postForm } from './formUpload'
import { brokenConnection } from './transfers'
import { announced, type OnPercent, type UploadAnswer, type UploadRequest, wasStopped } from './uploads'

/** The system reads the file while it sends it, so a long film takes no more memory than a photo. */
async function upload(
  url: string,
  file: FileRecord,
  options: UploadOptions,
  onPercent: OnPercent,
): Promise<UploadAnswer> {
  const { File } = await import('expo-file-system')
  return new File(fileAddress(file.uri))
    .upload(url, {
      ...options,
      sessionType: 'background',
      onProgress: ({ bytesSent, totalBytes }) => {
        if (totalBytes > 0) onPercent(Math.round((bytesSent * 100) / totalBytes))
      },
    })
    .catch(reason => {
      // The system's own words name sockets and exceptions.
      throw wasStopped(reason) ? reason : new Error(brokenConnection, { cause: reason })
    })
}

/** Uploads that the system carries on while the app is in the background. */
export const UploadQueue = {
  /** Resolves with the answer that passed the request's `check`; rejects when it failed, fell silent or never began. */
  send: (request: UploadRequest, onPercent: OnPercent) =>
    announced(request, onPercent, async (tell, signal) => {
      // What uploads files there sends a photo again by itself when its connection breaks; the app's own requests go once.
      if (Platform.OS === 'android') return postForm(request, tell, signal)
      const { url, file, field, parameters, headers } = request
      const { UploadType } = await import('expo-file-system')
      const form = { uploadType: UploadType.MULTIPART, fieldName: field, mimeType: file.type, parameters }
      return upload(url, file, { httpMethod: 'POST', headers, signal, ...form }, tell)
    }),

  /**
   * Puts a file alone to an address, and answers whatever comes back. Without a network an iPhone waits for one, for
   * days: only the signal ends that.
   */
  async put(url: string, file: FileRecord, onPercent: OnPercent, signal?: AbortSignal) {
    const { UploadType } = await import('expo-file-system')
    const headers = { 'Content-Type': file.type ?? 'application/octet-stream' }
    const whole = { uploadType: UploadType.BINARY_CONTENT, headers, signal }
    return upload(url, file, { httpMethod: 'PUT', ...whole }, onPercent)
  },
}
