import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { Services } from '@/services'

/**
 * The switch between kits and products. It shows once the shop's settings have answered, whatever they say, and each
 * answer selects the kits, unless a tab was tapped while it was awaited.
 */
export function useShopTabs() {
  const [tabs, setTabs] = useState({ hasSwitch: false, isKitTab: false })
  const taps = useRef(0)
  const ask = useCallback(() => {
    const before = taps.current
    Services.franchiseKitSettingShow().then(
      () => setTabs(old => ({ hasSwitch: true, isKitTab: taps.current === before || old.isKitTab })),
      // The products are on offer without the settings.
      () => {},
    )
  }, [])
  useFocusEffect(
    useCallback(() => {
      ask()
      return ask
    }, [ask]),
  )
  const choose = (isKitTab: boolean) => {
    taps.current += 1
    setTabs({ hasSwitch: true, isKitTab })
  }
  return { ...tabs, choose, ask }
}
