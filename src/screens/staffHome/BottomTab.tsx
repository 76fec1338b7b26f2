/**
 * Draws nothing; AdminRoute hands it to the stack as `main`.
 */
export function BottomTab() {
  return null
}
