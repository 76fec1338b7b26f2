import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useRef } from 'react'

/** Calls `act` each time that the user comes back to the screen; its first showing doesn't count. */
export function useReturn(act: () => void) {
  const navigation = useContext(NavigationContext)
  const latest = useRef(act)
  latest.current = act
  useEffect(() => {
    let isAway = false
    const stopBlur = navigation?.addListener('blur', () => {
      isAway = true
    })
    const stopFocus = navigation?.addListener('focus', () => {
      if (isAway) latest.current()
      isAway = false
    })
    return () => {
      stopBlur?.()
      stopFocus?.()
    }
  }, [navigation])
}
