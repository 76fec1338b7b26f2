import { useState } from 'react'

/**
 * The tab on show of a `StuSta`, counted from 1. `key` changes with every press, also of the tab on show: a list that
 * takes it as its `key` loads anew then.
 */
export function useTab() {
  const [{ shown, key }, setTab] = useState({ shown: 1, key: 0 })
  const onSelectTab = (tab: number) => setTab(old => ({ shown: tab, key: old.key + 1 }))
  return { shown, key, show: onSelectTab, bar: { isTabSelect: shown === 1, onSelectTab } }
}
