import { useCallback } from 'react'
import { tell } from '@/components/blocks/notes'
import { useAction } from '@/components/blocks/useAction'
import { failureText } from '@/services'
import { DownloadTollFiles, NotAllowed } from '@/shared/files'

/** Fetches a file of the service, opens it, and says so where the screen has words for it. */
export function useDownload(done?: string) {
  const { run } = useAction()
  return useCallback(
    (url?: string) =>
      run(() => (url ? DownloadTollFiles(url) : Promise.reject('There is no file to download.')), {
        ok: done,
        fail: reason => reason instanceof NotAllowed || tell(failureText(reason)),
      }),
    [run, done],
  )
}
