/** A dashboard's sections come from the service as they are: missing, empty or of the wrong kind. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const listOf = <Row>(value: unknown) => (Array.isArray(value) ? (value as Row[]) : [])
