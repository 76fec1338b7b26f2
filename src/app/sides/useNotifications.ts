import { useEffect } from 'react'
import { setNavigatior } from '@/session/navigator'

/** Once its side stands, a tapped notification opens its screen at once, above what is there. */
export function useNotifications(navigation: object) {
  useEffect(() => {
    setNavigatior(navigation)
  }, [navigation])
}
