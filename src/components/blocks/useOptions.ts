import { useEffect, useState } from 'react'
import type { Params, Reply } from '@/services'

/**
 * The entries of a picker. With other parameters the old entries go at once: a class never offers the sections
 * of another. `null` means that there is nothing to ask yet.
 */
export function useOptions<Option>(
  load: (params: Params) => Promise<Reply<Option[]>>,
  params: Params | null = {},
) {
  const [options, setOptions] = useState<Option[]>([])
  const asked = JSON.stringify(params)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the parameters are compared by their content
  useEffect(() => {
    setOptions([])
    if (!params) return
    let isCurrent = true
    load(params).then(
      ({ data }) => {
        if (isCurrent && Array.isArray(data)) setOptions(data)
      },
      // A picker without entries says so itself when it is opened.
      () => {},
    )
    return () => {
      isCurrent = false
    }
  }, [asked])
  return options
}
