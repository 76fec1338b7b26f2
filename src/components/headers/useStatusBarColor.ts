import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { Platform } from 'react-native'
import { Colors } from '@/shared/colors'
import { send } from '@/store'

const restore = () =>
  send({
    type: 'SET_STATUSBAR_COLOR',
    payload: Platform.OS === 'android' ? Colors.statusBarColor : undefined,
  })

/** Gives the status bar its usual colour back whenever a screen with a header bar comes to the front. */
export function useStatusBarColor() {
  const navigation = useContext(NavigationContext)
  useEffect(() => {
    if (!navigation || navigation.isFocused()) restore()
    return navigation?.addListener('focus', restore)
  }, [navigation])
}
