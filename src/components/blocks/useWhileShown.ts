import { useCallback, useEffect, useRef } from 'react'

/** Wraps what follows a call: nothing happens when the screen that asked has gone in the meantime. */
export function useWhileShown() {
  const shown = useRef(true)
  useEffect(() => {
    shown.current = true
    return () => {
      shown.current = false
    }
  }, [])
  return useCallback(
    <Given extends unknown[], Result>(act: (...given: Given) => Result) =>
      (...given: Given) =>
        shown.current ? act(...given) : undefined,
    [],
  )
}
