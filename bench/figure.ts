/**
 * Gives each measurement one printable shape, a row of texts with an optional ratio and verdict,
 * and rounds raw numbers into those texts.
 */
export interface Figure {
  what: string
  measured: string
  /** What it is compared with. */
  against?: string
  ratio?: number
  /** A figure without one is only kept. */
  goal?: string
  isMet?: boolean
}

export const ms = (value: number) => `${value < 10 ? value.toFixed(2) : value.toFixed(0)} ms`
export const kB = (bytes: number) => `${(bytes / 1000).toFixed(0)} kB`
export const MB = (bytes: number) => `${(bytes / 1e6).toFixed(1)} MB`
export const percent = (share: number) => `${(share * 100).toFixed(0)} %`

/**
 * The verdict uses the unrounded time: 49.7 against a limit of 50 prints "50 ms" and still passes,
 * while exactly 50 misses.
 */
export const under = (limit: number, what: string, time: number): Figure => ({
  what,
  measured: ms(time),
  goal: `under ${limit} ms`,
  isMet: time < limit,
})
