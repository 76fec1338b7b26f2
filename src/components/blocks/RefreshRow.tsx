export interface RefreshRowProps {
  busy: boolean
  onPress(): void
  /** Shares the line of the first heading. */
  beside?: boolean
}

/** A phone refreshes a list by pulling it down; see the browser's twin. */
export function RefreshRow(_: RefreshRowProps) {
  return null
}
