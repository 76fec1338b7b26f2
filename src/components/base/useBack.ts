import { useEffect } from 'react'
import { BackHandler } from 'react-native'
import { useLatest } from './useLatest'

/** While `active`, the phone's back button closes what is open instead of leaving the screen. */
export function useBack(active: boolean, close: () => void) {
  const latest = useLatest(close)
  useEffect(() => {
    if (!active) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current()
      return true
    })
    return () => listener.remove()
  }, [active, latest])
}
