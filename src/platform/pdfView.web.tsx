import { useEffect, useState } from 'react'
import { useLatest } from '@/components/base/useLatest'
import type { PdfViewProps } from './pdfView'
import { webAddress } from './webAddress'

export type { PdfViewProps }

/** The browser's own viewer. */
export function PdfView({ uri, onLoad, onError }: PdfViewProps) {
  const latest = useLatest(onError)
  const [address, setAddress] = useState<string>()
  useEffect(() => {
    let isGone = false
    let own: string | undefined
    fetch(uri)
      .then(async reply => {
        if (!reply.ok) return latest.current?.(`The server answered ${reply.status}`)
        // Many servers call every file a download, which a browser would save instead of showing it.
        own = URL.createObjectURL(new Blob([await reply.blob()], { type: 'application/pdf' }))
        if (!isGone) setAddress(own)
      })
      // A server that lets no page read its files still shows them in a frame.
      .catch(() => setAddress(webAddress(uri)))
    return () => {
      isGone = true
      if (own) URL.revokeObjectURL(own)
    }
  }, [uri, latest])
  if (!address) return null
  return (
    <iframe title="Document" src={address} onLoad={onLoad} style={{ flex: 1, width: '100%', border: 0 }} />
  )
}
