/** A list within a reply, which may be missing, be something else or have gaps. */
export function listOf<Row>(list: readonly (Row | null | undefined)[] | null | undefined): Row[]
export function listOf<Row>(list: unknown): Row[]
export function listOf(list: unknown) {
  return Array.isArray(list) ? list.filter(Boolean) : []
}

/** The service writes an empty record as an empty list, which is none. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
