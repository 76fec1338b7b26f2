/** What React keeps of a component, a native view or a piece of text. */
export interface Fiber {
  tag: number
  type: string | { displayName?: string; name?: string; render?: { name?: string } } | null
  // biome-ignore lint/suspicious/noExplicitAny: the properties of any view, or a text
  memoizedProps: any
  stateNode: object
  ref: unknown
  child: Fiber | null
  sibling: Fiber | null
  _debugOwner?: Fiber | null
}

/** A native view, or a piece of text. */
export interface Drawn {
  fiber: Fiber
  /** The view's native name, such as "RCTView". */
  name?: string
  text?: string
  parent?: Drawn
}

const textTag = 6

/** All that is drawn, from the outside in. The renderer's own `findAll` is too slow to ask at every commit. */
export function drawnIn(root: Fiber, parent?: Drawn, found: Drawn[] = []) {
  for (let fiber = root.child; fiber; fiber = fiber.sibling) {
    const view = typeof fiber.type === 'string' ? { fiber, name: fiber.type, parent } : undefined
    if (view) found.push(view)
    if (fiber.tag === textTag) found.push({ fiber, text: fiber.memoizedProps, parent })
    else drawnIn(fiber, view ?? parent, found)
  }
  return found
}

export function around({ parent }: Drawn, name: string): Drawn | undefined {
  return !parent || parent.name === name ? parent : around(parent, name)
}

/** The components that have drawn a view, the nearest first: enough to find the line. */
export function placeOf({ fiber }: Drawn) {
  const names = new Set<string>()
  for (let owner = fiber._debugOwner; owner && names.size < 4; owner = owner._debugOwner) {
    const { type } = owner
    const name = type && typeof type !== 'string' && (type.displayName ?? type.name ?? type.render?.name)
    if (name) names.add(name)
  }
  return [...names].join(' in ')
}
