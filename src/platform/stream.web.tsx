import { type ReactElement, useEffect, useImperativeHandle } from 'react'
import { View } from 'react-native'
import type { StreamProps } from './stream'
import { useLatest } from './useLatest'

/** No browser speaks a camera's protocol, so each try ends in an error. */
export function Stream({ onError, ref }: StreamProps): ReactElement {
  const fail = useLatest(onError)
  useEffect(() => fail.current(), [fail])
  useImperativeHandle(ref, () => {
    const nothing = async () => {}
    return { play: async () => fail.current(), pause: nothing, stop: nothing, seek: nothing }
  }, [fail])
  return <View />
}
