import { useEffect, useState } from 'react'

/**
 * Counts from a number down to 1, one step every `ms`, and can be started again. It goes by the clock: browsers
 * slow down the timers of pages that nobody looks at.
 */
export function useCountdown(from: number, ms: number): [left: number, restart: () => void] {
  const [start, setStart] = useState(Date.now)
  const [now, setNow] = useState(start)
  const left = Math.max(1, from - Math.max(0, Math.floor((now - start) / ms)))
  const isOver = left === 1
  useEffect(() => {
    if (isOver) return
    const timer = setInterval(() => setNow(Date.now()), Math.max(ms, 100))
    return () => clearInterval(timer)
  }, [isOver, ms])
  return [left, () => setStart(Date.now())]
}
