import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { textH, w } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import type { PdfViewProps } from './pdfView'
import { useLatest } from './useLatest'
import { webAddress } from './webAddress'

export type { PdfViewProps }

/** The browser's own viewer. */
export function PdfView({ uri, ...reports }: PdfViewProps) {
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
  if (!isShown) return <Elsewhere address={address} />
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

const Elsewhere = ({ address }: { address: string }) => (
  <View style={styles.page}>
    <AppSvgIcon name="template" customsize size={textH(8)} fill="grey" />
    <Text style={styles.text}>This browser opens documents outside of the page.</Text>
    <SubmitButton title="Open document" minWidth={w(50)} onPr={() => window.open(address, '_blank')} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  text: { fontSize: textH(1.8), textAlign: 'center' },
})
