import { useCallback, useRef, useState } from 'react'
import type { Id, Option } from '@/components/base/options'
import type { Options } from '@/components/blocks/useOptions'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { failureText } from '@/services'
import { loadSections } from './loadSections'

/**
 * The sections of the class asked for last. They are emptied at once, so that no class is ever saved with a
 * section of another; where they don't come, the empty list says why and can be asked for again.
 */
export function useSections() {
  const [sections, setSections] = useState<Options<Option>>([])
  const [loading, setLoading] = useState(false)
  const asked = useRef(0)
  const whileShown = useWhileShown()

  const load = useCallback(
    function ask(classId: Id | string, then?: (sections: Option[]) => void) {
      const turn = ++asked.current
      setSections([])
      setLoading(true)
      const end = whileShown((current: Options<Option>) => {
        if (turn !== asked.current) return
        setSections(current)
        setLoading(false)
        if (!current.failure) then?.(current)
      })
      loadSections({ class_id: classId }).then(
        ({ data }) => end(data),
        reason => end(Object.assign([], { failure: failureText(reason), retry: () => ask(classId, then) })),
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
