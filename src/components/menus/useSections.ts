import { useCallback, useRef, useState } from 'react'
import type { Id, Option } from '@/components/base/options'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { Services } from '@/services'

/**
 * The sections of the class asked for last. They are emptied at once, so that no class is ever saved with a
 * section of another; a class whose sections don't come has none.
 */
export function useSections() {
  const [sections, setSections] = useState<Option[]>([])
  const [loading, setLoading] = useState(false)
  const asked = useRef(0)
  const whileShown = useWhileShown()

  const load = useCallback(
    (classId: Id | string, then?: (sections: Option[]) => void) => {
      const turn = ++asked.current
      setSections([])
      setLoading(true)
      const end = whileShown((found: unknown) => {
        if (turn !== asked.current) return
        const current: Option[] = Array.isArray(found) ? found : []
        setSections(current)
        setLoading(false)
        then?.(current)
      })
      Services.getsectionDropdown<Option[]>({ class_id: classId }).then(
        ({ data }) => end(data),
        () => end([]),
      )
    },
    [whileShown],
  )
  const clear = useCallback(() => {
    asked.current++
    setSections([])
    setLoading(false)
  }, [])
  return { sections, loading, load, clear }
}
