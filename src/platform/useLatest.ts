import { useLayoutEffect, useRef } from 'react'

/** The newest value of a property, for a timer or a menu that calls it later than it was given. */
export function useLatest<T>(value: T) {
  const latest = useRef(value)
  useLayoutEffect(() => {
    latest.current = value
  })
  return latest
}
