import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** Whether the phone's keyboard is up; never in a browser. */
export function useKeyboardShown() {
  const [isShown, setShown] = useState(false)
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ]
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [])
  return isShown
}
