import { useState } from 'react'

/** The tab on show, counted from 1. `round` rises with every press, also on that tab: as a list's key it loads anew. */
export function useTabs() {
  const [{ tab, round }, setState] = useState({ tab: 1, round: 0 })
  return { tab, round, show: (tab: number) => setState(old => ({ tab, round: old.round + 1 })) }
}
