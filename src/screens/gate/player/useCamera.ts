import { useEffect, useState } from 'react'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { alert } from '@/platform/dialogs'

const captureGuard = () => import('@/platform/captureGuard')

/** Opens a camera unless the screen is being recorded, and guards it while it is shown: `<CCTVPlayer {...player} />`. */
export function useCamera() {
  const [url, setUrl] = useState<string>()
  const whileShown = useWhileShown()
  const isShow = url !== undefined

  useEffect(() => {
    if (!isShow) return
    const guarding = captureGuard().then(({ guard }) => guard(true).then(() => guard))
    return () => void guarding.then(guard => guard(false))
  }, [isShow])

  const show = whileShown((address: string, isRecorded: boolean) =>
    isRecorded ? alert('Screen recording not allowed!') : setUrl(address),
  )
  return {
    play: async (address?: string | null) => show(address ?? '', await (await captureGuard()).isCapturing()),
    player: { isShow, url, close: () => setUrl(undefined) },
  }
}
