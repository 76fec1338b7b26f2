import { useMemo } from 'react'
import type { Params, Reply } from '@/services'
import { listOf } from '@/shared/replies'
import { useRecord } from './useRecord'

/** The entries of a picker: a plain list, which also tells why it is empty. */
export type Options<Option> = Option[] & {
  loading?: boolean
  /** Why the entries have not come, in the service's words. */
  failure?: string
  retry?(): void
}

/**
 * Asks for the entries of a picker. With other parameters the old entries go at once: a class never offers the sections
 * of another. `null` means that there is nothing to ask yet.
 *
 * `shape` turns the service's rows into entries, where they lack `id` or `name`, or some are to be added or left out.
 * It runs once for each reply. A `map` or `filter` of the result would lose `loading` and `failure`.
 */
export function useOptions<Option, Row = Option>(
  load: (params: Params) => Promise<Reply<NoInfer<Row>[]>>,
  params: Params | null,
  shape: (rows: Row[]) => Option[],
): Options<Option>
export function useOptions<Option>(
  load: (params: Params) => Promise<Reply<Option[]>>,
  params?: Params | null,
): Options<Option>
export function useOptions(
  load: (params: Params) => Promise<Reply<unknown[]>>,
  params: Params | null = {},
  shape = (rows: unknown[]) => rows,
): Options<unknown> {
  const { data, state, failure, reload } = useRecord(
    async () => {
      const reply = await load(params ?? {})
      return { ...reply, data: shape(listOf(reply.data)) }
    },
    { key: JSON.stringify(params), skip: !params },
  )
  return useMemo(() => {
    if (state === 'loading') return Object.assign([], { loading: true })
    return state === 'failed' ? Object.assign([], { failure, retry: reload }) : (data ?? [])
  }, [data, state, failure, reload])
}
