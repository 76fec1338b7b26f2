import { useEffect, useRef, useState } from 'react'
import { Platform } from 'react-native'

/** How long a document may load unseen, in ms; after that it is shown as far as it has come. */
const patience = 10000

/** Where the viewers find a document. */
export function addressOf(uri: string | undefined, os: string = Platform.OS) {
  if (uri && os === 'android' && uri.startsWith('/')) return `file://${uri}`
  if (!uri || os !== 'ios' || !uri.startsWith('file://')) return uri || undefined
  try {
    return decodeURIComponent(uri)
  } catch {
    return uri
  }
}

/** Asks a server whether it has the document; answers why not. Many servers don't take such questions. */
async function probe(address: string) {
  try {
    const { status } = await fetch(address, { method: 'HEAD' })
    return status === 200 ? undefined : `File not accessible (Status: ${status})`
  } catch {
    return 'File not accessible - please check your connection'
  }
}

/** Follows a document from its address to its being shown, or to the reason why it isn't. */
export function useDocument(uri?: string) {
  const address = addressOf(uri)
  const [loading, setLoading] = useState(true)
  const [error, setError] = useState<string>()
  const [attempt, setAttempt] = useState(0)
  const refusal = useRef<string>(undefined)

  // The viewer has the last word: the server's answer only explains a document that doesn't come.
  useEffect(() => {
    refusal.current = undefined
    if (!address?.startsWith('http') || Platform.OS === 'web') return
    let isCurrent = true
    probe(address).then(reason => {
      if (isCurrent) refusal.current = reason
    })
    return () => {
      isCurrent = false
    }
  }, [address])

  useEffect(() => {
    if (!loading || !address || error) return
    const timer = setTimeout(() => {
      setLoading(false)
      setError(refusal.current)
    }, patience)
    return () => clearTimeout(timer)
  }, [loading, address, error])

  return {
    address,
    loading,
    error: address ? error : 'No file URL provided',
    /** Another one for each try, so that the viewer starts afresh. */
    attempt,
    loaded: () => setLoading(false),
    failed: (reason: string) => {
      setLoading(false)
      setError(refusal.current ?? reason)
    },
    retry: () => {
      setError(undefined)
      setLoading(true)
      setAttempt(attempt + 1)
    },
  }
}
