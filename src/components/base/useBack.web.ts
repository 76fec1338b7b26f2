import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { useLatest } from '@/platform/useLatest'

/** While `active` and its screen is in front, the Escape key closes what is open. */
export function useBack(active: boolean, close: () => void) {
  const latest = useLatest(close)
  const screen = useContext(NavigationContext)
  useEffect(() => {
    if (!active) return
    const listen = (event: KeyboardEvent) => {
      if (screen && !screen.isFocused()) return
      if (event.key === 'Escape' && !event.defaultPrevented) latest.current()
    }
    document.addEventListener('keydown', listen)
    return () => document.removeEventListener('keydown', listen)
  }, [active, latest, screen])
}
