import { useFocusEffect } from '@react-navigation/native'
import { Colors } from '@/shared/colors'
import { send } from '@/store'

function blacken() {
  send({ type: 'SET_STATUSBAR_COLOR', payload: 'black' })
  return () => send({ type: 'SET_STATUSBAR_COLOR', payload: Colors.statusBarColor })
}

/** For the black pages of pictures and films, while they are in front. */
export const useBlackStatusBar = () => useFocusEffect(blacken)
