/*
 * Computes where the drawn views would stand on the phone, with Yoga and the device's size.
 * `layOut` goes through the list once to build a tree of nodes, translating styles through
 * `setters` and gathering strings into paragraphs. Then Yoga calculates, asking a measure function
 * for the size of each text, and a second pass turns the results into boxes. The list has to name
 * parents before their children, since both passes look up what they stored for the parent.
 */
import { Platform, StyleSheet } from 'react-native'
import type { Edge, Node } from 'yoga-layout/load'
import { device } from './device'
import { measureText, type Piece } from './letters'
import type { Drawn } from './tree'

/** Where a view stands: `x` and `y` in its parent, `left` and `top` in the window. */
export interface Box {
  x: number
  y: number
  width: number
  height: number
  left: number
  top: number
  /** What its own padding and border leave to a text. */
  inner?: { width: number; height: number }
}

export interface Layout {
  all: Drawn[]
  boxes: Map<Drawn, Box>
  /** The height that a text needs in its place. */
  needOf(text: Drawn): number
}

/**
 * Loading Yoga is asynchronous, so the environment awaits it in `setup` and this module finds it
 * ready.
 */
const { yoga } = globalThis.outside
const config = yoga.Config.create()
config.setErrata(yoga.Errata.All)
// Rounds positions and sizes to thirds of a point, the pixels of a screen with three to a point.
config.setPointScaleFactor(3)

type Style = Record<string, unknown>
type Length = number | 'auto' | `${number}%`

/**
 * Each key is the part of a style's name that tells the edge: `Left` gives `marginLeft`,
 * `paddingLeft`, `borderLeftWidth`, `insetLeft` and `left`. Yoga ranks a single edge above the
 * general ones, so `margin: 8` with `marginLeft: 4` gives 4 at the left, whichever is set first.
 */
const edges = Object.entries({
  '': yoga.Edge.All,
  Horizontal: yoga.Edge.Horizontal,
  Vertical: yoga.Edge.Vertical,
  Left: yoga.Edge.Left,
  Top: yoga.Edge.Top,
  Right: yoga.Edge.Right,
  Bottom: yoga.Edge.Bottom,
  Start: yoga.Edge.Start,
  End: yoga.Edge.End,
  Inline: yoga.Edge.Horizontal,
  Block: yoga.Edge.Vertical,
  InlineStart: yoga.Edge.Start,
  InlineEnd: yoga.Edge.End,
  BlockStart: yoga.Edge.Top,
  BlockEnd: yoga.Edge.Bottom,
})

const align = {
  auto: yoga.Align.Auto,
  'flex-start': yoga.Align.FlexStart,
  center: yoga.Align.Center,
  'flex-end': yoga.Align.FlexEnd,
  stretch: yoga.Align.Stretch,
  baseline: yoga.Align.Baseline,
  'space-between': yoga.Align.SpaceBetween,
  'space-around': yoga.Align.SpaceAround,
  'space-evenly': yoga.Align.SpaceEvenly,
}
/**
 * A value that the table lacks sets nothing, so Yoga's default holds: `display: 'flex'` and
 * `overflow: 'visible'` need no entry. The cast to `never` lets setters for different kinds of
 * values share one table.
 */
const choice = <Value>(table: Record<string, Value>, set: (node: Node, value: Value) => void) =>
  ((node, value) => value in table && set(node, table[value])) as (node: Node, value: never) => void

type Setters = Record<string, (node: Node, value: never) => void>

/** What the layout engine does with each style; the others don't move anything. */
const setters: Setters = {
  flex: (node, value: number) => node.setFlex(value),
  flexGrow: (node, value: number) => node.setFlexGrow(value),
  flexShrink: (node, value: number) => node.setFlexShrink(value),
  flexBasis: (node, value: Length) => node.setFlexBasis(value),
  width: (node, value: Length) => node.setWidth(value),
  height: (node, value: Length) => node.setHeight(value),
  minWidth: (node, value: number) => node.setMinWidth(value),
  minHeight: (node, value: number) => node.setMinHeight(value),
  maxWidth: (node, value: number) => node.setMaxWidth(value),
  maxHeight: (node, value: number) => node.setMaxHeight(value),
  aspectRatio: (node, value: number | string) => node.setAspectRatio(ratioOf(value)),
  gap: (node, value: number) => node.setGap(yoga.Gutter.All, value),
  rowGap: (node, value: number) => node.setGap(yoga.Gutter.Row, value),
  columnGap: (node, value: number) => node.setGap(yoga.Gutter.Column, value),
  alignItems: choice(align, (node, value) => node.setAlignItems(value)),
  alignSelf: choice(align, (node, value) => node.setAlignSelf(value)),
  alignContent: choice(align, (node, value) => node.setAlignContent(value)),
  justifyContent: choice(
    {
      'flex-start': yoga.Justify.FlexStart,
      center: yoga.Justify.Center,
      'flex-end': yoga.Justify.FlexEnd,
      'space-between': yoga.Justify.SpaceBetween,
      'space-around': yoga.Justify.SpaceAround,
      'space-evenly': yoga.Justify.SpaceEvenly,
    },
    (node, value) => node.setJustifyContent(value),
  ),
  flexDirection: choice(
    {
      column: yoga.FlexDirection.Column,
      'column-reverse': yoga.FlexDirection.ColumnReverse,
      row: yoga.FlexDirection.Row,
      'row-reverse': yoga.FlexDirection.RowReverse,
    },
    (node, value) => node.setFlexDirection(value),
  ),
  flexWrap: choice(
    { nowrap: yoga.Wrap.NoWrap, wrap: yoga.Wrap.Wrap, 'wrap-reverse': yoga.Wrap.WrapReverse },
    (node, value) => node.setFlexWrap(value),
  ),
  position: choice(
    {
      static: yoga.PositionType.Static,
      relative: yoga.PositionType.Relative,
      absolute: yoga.PositionType.Absolute,
    },
    (node, value) => node.setPositionType(value),
  ),
  display: choice({ none: yoga.Display.None, contents: yoga.Display.Contents }, (node, value) =>
    node.setDisplay(value),
  ),
  overflow: choice({ hidden: yoga.Overflow.Hidden, scroll: yoga.Overflow.Scroll }, (node, value) =>
    node.setOverflow(value),
  ),
  ...Object.fromEntries(
    edges.flatMap(([name, edge]) => [
      [`margin${name}`, (node: Node, value: Length) => node.setMargin(edge, value)],
      [`padding${name}`, (node: Node, value: `${number}%`) => node.setPadding(edge, value)],
      [`border${name}Width`, (node: Node, value: number) => node.setBorder(edge, value)],
      [`inset${name}`, (node: Node, value: number) => node.setPosition(edge, value)],
      [name.toLowerCase(), (node: Node, value: number) => node.setPosition(edge, value)],
    ]),
  ),
}

/**
 * `'16/9'` becomes 16 and 9, so about 1.78; a plain 1.5 has no second part and is divided by 1.
 */
function ratioOf(value: number | string) {
  const [width, height = 1] = String(value).split('/').map(Number)
  return width / height
}

const texts = /^(RCTText|RCTVirtualText|RCTSelectableText)$/
const fields = /^TextInput$/
const windows = /^(Window|RCTModalHostView|RNSFullWindowOverlay)$/
/** Their packages give these a place by themselves, or draw what stands in them. */
const filling = /^(KeyboardProvider|WebView)$/
/** Views that are as high as their system draws them: an iPhone's calendar. */
const ownHeights: Record<string, number> = { DatePicker: 330 }
const opaque = /^(RNSVGSvgView(Android)?|MapView)$/

export const isText = ({ name }: Drawn) => name !== undefined && texts.test(name)
export const isField = ({ name }: Drawn) => name !== undefined && fields.test(name)
export const isWindow = ({ name }: Drawn) => name !== undefined && windows.test(name)

export const styleOf = ({ fiber }: Drawn): Style => StyleSheet.flatten(fiber.memoizedProps.style) ?? {}

/** The pieces of a text, each with the size that it has or takes over from the text around it. */
function piecesOf(texts: { style: Style; text: string }[]): Piece[] {
  // Capitals are mostly wider than small letters, so the change of case has to come before
  // measuring.
  return texts.map(({ style, text }) => ({
    text: style.textTransform === 'uppercase' ? text.toUpperCase() : text,
    size: (style.fontSize as number) ?? 14,
    lineHeight: style.lineHeight as number,
    spacing: style.letterSpacing as number,
  }))
}

/** An Android field has some room around its text unless its style says otherwise. */
const fieldsRoom = Platform.OS === 'android' ? { Top: 10, Bottom: 11, Left: 4, Right: 4 } : {}

/**
 * Yoga ranks a single edge above `padding` and `paddingVertical`, so an edge is set here only if
 * the style gives none of the three. With `paddingVertical: 8` on Android, top and bottom keep 8,
 * while left and right get 4 each.
 */
function giveRoom(node: Node, style: Style) {
  for (const [name, length] of Object.entries(fieldsRoom)) {
    const both = /Top|Bottom/.test(name) ? 'paddingVertical' : 'paddingHorizontal'
    if ([style.padding, style[both], style[`padding${name}`]].every(own => own === undefined))
      node.setPadding(yoga.Edge[name as 'Top'], length)
  }
}

/**
 * One text with all that is nested in it. Nested texts copy this object but share its `pieces`
 * array, so their strings land in the outermost text, in reading order.
 */
interface Paragraph {
  style: Style
  pieces: { style: Style; text: string }[]
  lines: number
}

/** The size that a text would like to have in a room of this width. */
const needOf = ({ pieces, lines }: Paragraph, room?: number) => measureText(piecesOf(pieces), room, lines)

/** The boxes of all that is drawn, as a phone's layout engine computes them. */
export function layOut(all: Drawn[]): Layout {
  const nodes = new Map<Drawn, { node: Node; count: number }>()
  const paragraphs = new Map<Drawn, Paragraph>()
  const [root] = all
  const { width: across, height: down } = device.size

  for (const drawn of all) {
    const { name, text, parent, fiber } = drawn
    const paragraph = parent && paragraphs.get(parent)
    if (name === undefined) {
      paragraph?.pieces.push({ style: paragraph.style, text: text ?? '' })
      continue
    }
    if (paragraph) {
      // A text within a text belongs to its lines.
      paragraphs.set(drawn, { ...paragraph, style: { ...paragraph.style, ...styleOf(drawn) } })
      continue
    }
    const around = parent && nodes.get(parent)
    // A parent without a node was itself left out, so the whole branch under an opaque view falls
    // away. The root passes because it has no parent.
    if (parent && (!around || opaque.test(parent.name ?? '') || isField(parent))) continue

    const node = yoga.Node.create(config)
    const style = styleOf(drawn)
    for (const [key, value] of Object.entries(style))
      if (value !== undefined && value !== null) setters[key]?.(node, value as never)
    nodes.set(drawn, { node, count: 0 })
    // This comes after the styles and overrides them: a window covers the whole device and, being
    // absolute, takes no room in its parent.
    if (isWindow(drawn)) {
      node.setPositionType(yoga.PositionType.Absolute)
      node.setWidth(across)
      node.setHeight(down)
    } else if (filling.test(name) && !fiber.memoizedProps.style) node.setFlex(1)

    if (name in ownHeights) node.setHeight(ownHeights[name])
    if (isText(drawn))
      paragraphs.set(drawn, { style, pieces: [], lines: fiber.memoizedProps.numberOfLines ?? 0 })
    if (isField(drawn)) {
      giveRoom(node, style)
      const { value, defaultValue, placeholder, multiline } = fiber.memoizedProps
      // `||` lets an empty value fall through to the placeholder, as a field would show it. The
      // space at the end leaves a line to measure when there is no text at all.
      const shown = { style, text: String(value || defaultValue || placeholder || ' ') }
      paragraphs.set(drawn, { style, pieces: [shown], lines: multiline ? 0 : 1 })
    }
    const own = paragraphs.get(drawn)
    // Yoga calls this during `calculateLayout`, after the loop, when `own.pieces` holds the
    // strings of nested texts too. A node with a measure function may have no children, so nested
    // texts must not get nodes of their own.
    if (own)
      node.setMeasureFunc((width, widthMode, height, heightMode) => {
        const room = widthMode === yoga.MeasureMode.Undefined ? undefined : width
        const need = needOf(own, room)
        return {
          width: widthMode === yoga.MeasureMode.Exactly ? width : need.width,
          // The system never reports a text as higher than the room that it is offered.
          height:
            heightMode === yoga.MeasureMode.Exactly
              ? height
              : heightMode === yoga.MeasureMode.AtMost
                ? Math.min(need.height, height)
                : need.height,
        }
      })
    if (around) around.node.insertChild(node, around.count++)
  }

  const boxes = new Map<Drawn, Box>()
  const ground = root && nodes.get(root)?.node
  ground?.calculateLayout(across, down)
  // The map keeps the order of insertion, so a parent's box exists before its children ask for it.
  for (const [drawn, { node }] of nodes) {
    const [x, y] = [node.getComputedLeft(), node.getComputedTop()]
    const [width, height] = [node.getComputedWidth(), node.getComputedHeight()]
    // A window starts from 0 again; other views add their place to their parent's: `x` 20 in a
    // parent at `left` 16 gives 36.
    const within = drawn.parent && !isWindow(drawn) ? boxes.get(drawn.parent) : undefined
    const edgesOf = (...edges: Edge[]) =>
      edges.reduce((sum, edge) => sum + node.getComputedPadding(edge) + node.getComputedBorder(edge), 0)
    boxes.set(drawn, {
      x,
      y,
      width,
      height,
      inner: paragraphs.has(drawn)
        ? {
            width: width - edgesOf(yoga.Edge.Left, yoga.Edge.Right),
            height: height - edgesOf(yoga.Edge.Top, yoga.Edge.Bottom),
          }
        : undefined,
      left: (within?.left ?? 0) + (within ? x : 0),
      top: (within?.top ?? 0) + (within ? y : 0),
    })
  }
  // Yoga's nodes live in WebAssembly memory, which no garbage collector clears. They can go now
  // that their figures have been copied into the boxes.
  ground?.freeRecursive()
  return {
    all,
    boxes,
    // Measures anew in the width that the text ended up with, but without a limit of height. A
    // text that needs 120 points and got a box of 50 still gives 120 here, so a caller can tell
    // that 70 are lacking. The cast demands a text or field that has a paragraph.
    needOf: text => needOf(paragraphs.get(text) as Paragraph, boxes.get(text)?.inner?.width).height,
  }
}
