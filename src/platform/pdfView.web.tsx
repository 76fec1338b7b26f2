import { useEffect, useState } from 'react'
import type { PdfViewProps } from './pdfView'
import { useLatest } from './useLatest'
import { webAddress } from './webAddress'

export type { PdfViewProps }

/** The browser's own viewer. */
export function PdfView({ uri, Elsewhere, ...reports }: PdfViewProps) {
  const latest = useLatest(reports)
  const [address, setAddress] = useState<string>()
  useEffect(() => {
    let isGone = false
    let own: string | undefined
    fetch(uri)
      .then(async reply => {
        if (!reply.ok) return latest.current.onError?.(`The server answered ${reply.status}`)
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
  // A frame would stay dark in a browser that hands its documents to another app.
  const isShown = navigator.pdfViewerEnabled
  useEffect(() => {
    if (address && !isShown) latest.current.onLoad?.()
  }, [address, latest])
  if (!address) return null
  if (!isShown) return <Elsewhere onOpen={() => window.open(address, '_blank')} />
  return (
    <iframe
      title="Document"
      src={address}
      // The viewer itself is still dark when its frame has loaded.
      onLoad={() => setTimeout(() => latest.current.onLoad?.(), 600)}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  )
}
