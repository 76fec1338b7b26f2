import { useState } from 'react'

/**
 * The text of a field: what was picked, until the screen gives another one. A screen that goes on giving the
 * same text doesn't undo a pick.
 */
export function useTitle(hint = '', given?: string) {
  const [picked, pick] = useState<string>()
  const [seen, setSeen] = useState(given)
  if (given !== seen) {
    setSeen(given)
    if (given) pick(undefined)
  }
  const text = picked ?? given
  return { text: text || hint, faded: !text, pick }
}
