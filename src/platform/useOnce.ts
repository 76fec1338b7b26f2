import { useRef } from 'react'

/** Passes on the first value and no other. */
export function useOnce<T>(tell: (value: T) => void) {
  const hasTold = useRef(false)
  return (value: T) => {
    if (hasTold.current) return
    hasTold.current = true
    tell(value)
  }
}
