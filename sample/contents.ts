type Body = Record<string, unknown>

/** The ways in which a real service's replies are less kind than the sample school's. */
export const contents = {
  /** Lists without rows, records without fields. */
  empty: body => ({ ...body, data: Array.isArray(body.data) ? [] : {}, ...('page' in body && { page: 0 }) }),
  /** Every field that a record can do without is missing. */
  sparse: body => ({ ...body, data: thinned(body.data, undefined) }),
  /** The same fields are null. */
  nulls: body => ({ ...body, data: thinned(body.data, null) }),
  /** Numbers come as texts, booleans as "0" and "1". */
  texts: body => JSON.parse(JSON.stringify(body, asText)),
} satisfies Record<string, (body: Body) => Body>

/** What no record can do without: what it is called, what it belongs to, and who is signed in. */
const needed = /^(id|.*_id|.*name|title|label|.*type|authentication_key)$/i

function thinned(value: unknown, nothing: null | undefined): unknown {
  if (Array.isArray(value)) return value.map(entry => thinned(entry, nothing))
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([field, content]) => {
      const isKept = needed.test(field) || (typeof content === 'object' && content !== null)
      return [field, isKept ? thinned(content, nothing) : nothing]
    }),
  )
}

const asText = (_field: string, value: unknown) =>
  typeof value === 'number' || typeof value === 'boolean' ? String(Number(value)) : value
