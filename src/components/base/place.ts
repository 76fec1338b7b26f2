interface Size {
  width: number
  height: number
}
export interface Box extends Size {
  x: number
  y: number
}

const margin = 8
const gap = 4
const between = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high))

/**
 * Where a menu stands: under what opened it, above it when there is more room, always inside the frame. It
 * keeps the edge nearest to the frame's own.
 */
export function placeMenu(anchor: Box, menu: Size, frame: Size, top = 0, bottom = 0) {
  const nearRight = anchor.x + anchor.width / 2 > frame.width / 2
  const left = nearRight ? anchor.x + anchor.width - menu.width : anchor.x
  const under = anchor.y + anchor.height + gap
  const above = anchor.y - gap - menu.height
  const fitsUnder = under + menu.height <= frame.height - bottom - margin
  return {
    left: between(left, margin, Math.max(margin, frame.width - menu.width - margin)),
    top: between(
      fitsUnder || above < top + margin ? under : above,
      top + margin,
      Math.max(top + margin, frame.height - bottom - menu.height - margin),
    ),
  }
}
