import { useEffect, useState } from 'react'

/** A search that the service answers: its text counts 500 ms after the last key. Spread `box` over the search bar. */
export function useSearchText() {
  const [typed, setTyped] = useState('')
  const [search, setSearch] = useState('')
  useEffect(() => {
    const timer = setTimeout(() => setSearch(typed), 500)
    return () => clearTimeout(timer)
  }, [typed])
  return { search, box: { value: typed, onTextChange: setTyped } }
}
