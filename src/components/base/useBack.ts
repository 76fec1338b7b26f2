import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { BackHandler } from 'react-native'
import { useLatest } from '@/platform/useLatest'

/** While `active` and its screen is in front, the phone's back button closes what is open instead of the screen. */
export function useBack(active: boolean, close: () => void) {
  const latest = useLatest(close)
  const screen = useContext(NavigationContext)
  useEffect(() => {
    if (!active) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      if (screen && !screen.isFocused()) return false
      latest.current()
      return true
    })
    return () => listener.remove()
  }, [active, latest, screen])
}
