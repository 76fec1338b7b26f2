import { useEffect } from 'react'
import { useLatest } from './useLatest'

/** While `active`, the Escape key closes what is open. */
export function useBack(active: boolean, close: () => void) {
  const latest = useLatest(close)
  useEffect(() => {
    if (!active) return
    const listen = (event: KeyboardEvent) => {
      if (event.key === 'Escape' && !event.defaultPrevented) latest.current()
    }
    document.addEventListener('keydown', listen)
    return () => document.removeEventListener('keydown', listen)
  }, [active, latest])
}
