import { useEffect } from 'react'
import { useLatest } from './useLatest'

export function useEnter(press: () => void) {
  const latest = useLatest(press)
  useEffect(() => {
    const listen = (event: KeyboardEvent) => {
      // On a button the key presses that one.
      const isOnButton = event.target instanceof Element && event.target.closest('[role="button"]')
      if (event.key !== 'Enter' || isOnButton) return
      // The dialog hands the focus back, and the key would press the button that has opened it.
      event.preventDefault()
      latest.current()
    }
    document.addEventListener('keydown', listen)
    return () => document.removeEventListener('keydown', listen)
  }, [latest])
}
