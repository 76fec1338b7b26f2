import { useEffect, useState } from 'react'
import type { Params, Reply } from '@/services'

/** The entries of a picker. While they are on their way the list is empty, and says so. */
export type Options<Option> = Option[] & { loading?: boolean }

const onTheirWay: Options<never> = Object.assign([], { loading: true })

/**
 * Asks for the entries of a picker. With other parameters the old entries go at once: a class never offers the sections
 * of another. `null` means that there is nothing to ask yet.
 */
export function useOptions<Option>(
  load: (params: Params) => Promise<Reply<Option[]>>,
  params: Params | null = {},
): Options<Option> {
  const [options, setOptions] = useState<Options<Option>>(params ? onTheirWay : [])
  const asked = JSON.stringify(params)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the parameters are compared by their content
  useEffect(() => {
    setOptions(params ? onTheirWay : [])
    if (!params) return
    let isCurrent = true
    load(params).then(
      ({ data }) => {
        if (isCurrent) setOptions(Array.isArray(data) ? data : [])
      },
      // A picker without entries says so itself when it is opened.
      () => {
        if (isCurrent) setOptions([])
      },
    )
    return () => {
      isCurrent = false
    }
  }, [asked])
  return options
}
