export interface ReportDay {
  number: number
  status: string
}

export interface ReportRow {
  title: string
  days: ReportDay[]
}

const statusOf = (value: unknown) =>
  value === '' || value === 0 || value === false ? 'Not Taken' : `${value ?? ''}`

/** The first record holds a table's headings. In the others the days come first, by their numbers, and the title last. */
export const reportRows = (data: unknown): ReportRow[] =>
  (Array.isArray(data) ? data.slice(1) : []).flatMap(record => {
    const fields = Object.entries(record ?? {})
    const last = fields.pop()
    if (!last) return []
    return {
      title: `${last[1] ?? ''}`,
      days: fields.map(([name, value], place) => ({
        number: /^\d+$/.test(name) ? Number(name) : place + 1,
        status: statusOf(value),
      })),
    }
  })
