export interface StoreAnswer {
  needsUpdate: boolean
  /** The app's page in the store. */
  url: string
  version: string
}

/** Compares by numbers: 1.10 is newer than 1.9, and 1.2 is the same as 1.2.0. */
export function isNewer(version: string, than: string) {
  const [left, right] = [version, than].map(text =>
    text.split('.').map(part => Number.parseInt(part, 10) || 0),
  )
  for (let at = 0; at < Math.max(left.length, right.length); at++) {
    const difference = (left[at] ?? 0) - (right[at] ?? 0)
    if (difference) return difference > 0
  }
  return false
}

/** The version that a page of Google's store carries within its data. */
export const versionOnPage = (page: string) => /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1]
