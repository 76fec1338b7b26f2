import { dayHeading, groupByDay } from './days'

export interface Group<Row> {
  heading?: string
  rows: Row[]
}

/** Sorts all rows that have come under their headings, for `groups` of `PagedList`. */
export type Grouping<Row> = (rows: Row[]) => Group<Row>[]

/** Day by day, the newest first, under "Today", "Yesterday" or the date unless `headingOf` words it. */
export const byDay =
  <Row>(secondsOf: (row: Row) => number | string, headingOf = dayHeading): Grouping<Row> =>
  all =>
    groupByDay(all, secondsOf).map(({ rows }) => ({ heading: headingOf(secondsOf(rows[0])), rows }))

/**
 * Under the given headings, in their order. A row whose heading isn't among them isn't shown, and neither is a
 * heading without rows: `byHeading(['Active', 'Upcoming'], stateOf)`.
 */
export const byHeading =
  <Row>(headings: string[], headingOf: (row: Row) => string): Grouping<Row> =>
  rows =>
    headings.map(heading => ({ heading, rows: rows.filter(row => headingOf(row) === heading) }))

/** In the service's order, with a heading wherever it changes. */
export function inRuns<Row>(rows: Row[], headingOf?: (row: Row) => string): Group<Row>[] {
  const groups: Group<Row>[] = []
  for (const row of rows) {
    const heading = headingOf?.(row)
    const last = groups[groups.length - 1]
    if (last && last.heading === heading) last.rows.push(row)
    else groups.push({ heading, rows: [row] })
  }
  return groups
}

/** What a list draws side by side: one row, or the cells of a grid's line. */
export interface Line<Row> {
  /** On the first line of a group. */
  heading?: string
  cells: Row[]
  /** Of the first cell, within its group. */
  position: number
  isLast: boolean
}

export const linesOf = <Row>(groups: Group<Row>[], columns: number): Line<Row>[] =>
  groups.flatMap(({ heading, rows }) =>
    Array.from({ length: Math.ceil(rows.length / columns) }, (_, line) => ({
      heading: line === 0 ? heading : undefined,
      cells: rows.slice(line * columns, (line + 1) * columns),
      position: line * columns,
      isLast: (line + 1) * columns >= rows.length,
    })),
  )
