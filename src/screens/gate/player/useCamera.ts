import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { alert } from '@/platform/dialogs'
import { failureText } from '@/services'

const captureGuard = () => import('@/platform/captureGuard')

/**
 * Opens a camera unless the screen is being recorded, and guards it until it is closed or its screen is left:
 * `<CCTVPlayer {...player} />`. The guard gets `wait` milliseconds before the picture shows.
 */
export function useCamera(wait = 0) {
  const [camera, setCamera] = useState<{ url: string; isShow: boolean }>()
  const screen = useContext(NavigationContext)
  const whileShown = useWhileShown()
  const isOpen = camera !== undefined

  useEffect(() => {
    if (!isOpen) return
    const guarding = captureGuard().then(async ({ guard }) => {
      // An iPhone that can't guard the picture shows it all the same, as Android does.
      await guard(true).catch(reason => console.log('The picture is not guarded:', failureText(reason)))
      return guard
    })
    return () => void guarding.then(guard => guard(false))
  }, [isOpen])

  useEffect(() => {
    if (!camera || camera.isShow) return
    const timer = setTimeout(() => setCamera({ ...camera, isShow: true }), wait)
    return () => clearTimeout(timer)
  }, [camera, wait])

  useEffect(() => screen?.addListener('blur', () => setCamera(undefined)), [screen])

  const open = whileShown((url: string, isRecorded: boolean) => {
    if (screen?.isFocused() === false) return
    if (isRecorded) alert('Screen recording not allowed!')
    else setCamera({ url, isShow: wait === 0 })
  })
  return {
    play: async (address?: string | null) => open(address ?? '', await (await captureGuard()).isCapturing()),
    player: { isShow: false, ...camera, close: () => setCamera(undefined) },
  }
}
