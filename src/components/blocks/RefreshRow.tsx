/** A phone refreshes a list by pulling it down; see the browser's twin. */
export function RefreshRow(_: { busy: boolean; onPress(): void }) {
  return null
}
