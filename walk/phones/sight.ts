import { Platform } from 'react-native'
import { device } from './rig/device'
import { type Box, isField, isText, isWindow, type Layout, styleOf } from './rig/layout'
import { type Drawn, placeOf } from './rig/tree'

const scrollers = /^(RCTScrollView|AndroidHorizontalScrollView)$/
const photos = /^(RCTImageView|ViewManagerAdapter_ExpoImage)$/
const icons = /^RNSVGSvgView(Android)?$/

const is = ({ name }: Drawn, kind: RegExp) => name !== undefined && kind.test(name)

/** Widths of texts are estimates. */
const tolerance = 6

/** What a person knows it by. */
function labelOf(view: Drawn, all: Drawn[]) {
  const text = all.filter(part => part.text && isIn(view, part)).map(part => part.text)
  for (let at: Drawn | undefined = view; at && !text.length; at = at.parent) {
    const { accessibilityLabel, placeholder } = at.fiber.memoizedProps
    if (accessibilityLabel || isField(at)) text.push(accessibilityLabel ?? placeholder)
  }
  return `"${text.join('').slice(0, 40)}"`
}

/** Whether a view or text is this one, or within it. */
export const isIn = (box: Drawn, part?: Drawn): boolean =>
  part === box || (part?.parent ? isIn(box, part.parent) : false)

/** Views that are there on purpose without being seen: under another screen, folded up, or see-through. */
function hiddenIn(boxes: Map<Drawn, Box>) {
  const hidden = new Set<Drawn>()
  const screens = new Map<Drawn | undefined, Drawn>()
  const rank = ({ fiber }: Drawn) => Number(fiber.memoizedProps.activityState ?? 2)
  for (const view of boxes.keys())
    if (view.name === 'RNSScreen') {
      const other = screens.get(view.parent)
      if (!other || rank(view) >= rank(other)) screens.set(view.parent, view)
    }
  for (const view of boxes.keys()) {
    const { opacity, height, maxHeight, display } = styleOf(view)
    const isCovered = view.name === 'RNSScreen' && screens.get(view.parent) !== view
    const isOff = opacity === 0 || height === 0 || maxHeight === 0 || display === 'none'
    if (isCovered || isOff || (view.parent && hidden.has(view.parent))) hidden.add(view)
  }
  return hidden
}

export const isPressed = (view: Drawn) => !isText(view) && Boolean(view.fiber.memoizedProps.onClick)

/** A box that hides what is too much for it, is no card, and holds nothing but texts: they are folded on purpose. */
function isFold(box: Drawn, all: Drawn[]) {
  const { overflow, borderRadius, backgroundColor } = styleOf(box)
  if (!overflow || is(box, scrollers) || borderRadius || backgroundColor) return false
  return !all.some(part => part.name && (isPressed(part) || isField(part)) && isIn(box, part))
}

const foldsAround = ({ parent }: Drawn, all: Drawn[]): boolean =>
  parent !== undefined &&
  !/^RNSScreen/.test(parent.name ?? '') &&
  (isFold(parent, all) || foldsAround(parent, all))

/** Follows a view outwards, as far as scrolling can bring it back; says what keeps it from being seen. */
function cutOf(view: Drawn, { all, boxes }: Layout) {
  const own = boxes.get(view) as Box
  let { x, y } = own
  const { width, height } = own
  const scroll = { x: 0, y: 0 }
  for (let at = view; at.parent && !isWindow(at); at = at.parent) {
    const { parent } = at
    const room = boxes.get(parent)
    const inner = boxes.get(at)
    if (!room || !inner) return
    const { overflow } = styleOf(parent)
    if (is(parent, scrollers)) {
      const isAcross = parent.name !== 'RCTScrollView' || parent.fiber.memoizedProps.horizontal
      // Android leaves out the margin before the content.
      const isWhole = Platform.OS === 'ios'
      if (isAcross) scroll.x += Math.max(0, inner.width - room.width + (isWhole ? inner.x : 0))
      else scroll.y += Math.max(0, inner.height - room.height + (isWhole ? inner.y : 0))
    }
    const clips = overflow === 'hidden' || overflow === 'scroll' || isWindow(parent)
    const out = {
      left: -x,
      right: x + width - scroll.x - room.width,
      top: -y,
      bottom: y + height - scroll.y - room.height,
    }
    if (clips)
      for (const [side, points] of Object.entries(out))
        if (points > tolerance)
          return side === 'bottom' && isFold(parent, all)
            ? undefined
            : `is cut off by ${Math.round(points)} points at the ${side}`
    if (isWindow(parent)) {
      const { top, bottom } = device.insets
      if (out.top + top > tolerance) return `lies under the status bar by ${Math.round(out.top + top)} points`
      if (out.bottom + bottom > tolerance)
        return `lies under the bottom bar by ${Math.round(out.bottom + bottom)} points`
    }
    x += room.x
    y += room.y
  }
}

/** What was said of a view: it may stay on the screen for long. */
const told = new WeakMap<object, string>()

/** What stands where nobody can read or press it. */
export function misplaced(layout: Layout): string[] {
  const { all, boxes, needOf } = layout
  const hidden = hiddenIn(boxes)
  const found: string[] = []
  for (const [view, box] of boxes) {
    const isList = is(view, scrollers)
    const isPhoto = is(view, photos)
    if (hidden.has(view) || !(isText(view) || isField(view) || isList || isPhoto || is(view, icons))) continue
    if (isText(view) && needOf(view) === 0) continue
    const tell = (trouble?: string) => {
      if (!trouble || told.get(view.fiber.stateNode) === trouble) return
      told.set(view.fiber.stateNode, trouble)
      found.push(`${labelOf(view, all)} ${trouble} (${placeOf(view)})`)
    }
    const { width, height } = box.inner ?? box
    if (width < 1 || height < 1) {
      tell(`is ${Math.round(width)} by ${Math.round(height)} points large`)
      continue
    }
    if (isList) continue
    // A height of its own is meant, and some texts shrink to fit.
    const isFree = styleOf(view).height === undefined && !view.fiber.memoizedProps.adjustsFontSizeToFit
    if (isText(view) && box.inner && isFree) {
      const missing = needOf(view) - box.inner.height
      if (missing > tolerance && !foldsAround(view, all)) {
        tell(`lacks ${Math.round(missing)} points of its height`)
        continue
      }
    }
    if (!isPhoto) tell(cutOf(view, layout))
  }
  return found
}
