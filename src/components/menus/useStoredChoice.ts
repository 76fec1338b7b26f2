import { useState } from 'react'
import { parseIds } from '@/components/base/options'

/** A choice that starts as the stored one, and again whenever another one is stored. */
export function useStoredChoice(stored: unknown) {
  const [chosen, setChosen] = useState(() => parseIds(stored))
  const [seen, setSeen] = useState(stored)
  if (stored !== seen) {
    setSeen(stored)
    setChosen(parseIds(stored))
  }
  return [chosen, setChosen] as const
}
