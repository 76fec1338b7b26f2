import { lazy } from 'react'
import { areas } from './areas'
import type { Load, Side } from './routes'

type Screen = Awaited<ReturnType<Load>>
type Code = { default: Screen }

/** The code that has come already. */
const here = new Map<Load, Code>()

async function fetchCode(load: Load): Promise<Code> {
  const code = here.get(load) ?? { default: await load() }
  here.set(load, code)
  return code
}

/** React shows a spinner for a moment even if a promise was kept long ago, but takes an answer given at once. */
// biome-ignore lint/suspicious/noThenProperty: stands in for a promise
const atOnce = (code: Code) => ({ then: (take: (code: Code) => void) => take(code) }) as Promise<Code>

const loadsOf = (side: Side) =>
  areas.flatMap(area =>
    Object.entries((area[side] ?? {}) as Record<string, Load | { load: Load }>).map(([name, entry]) => ({
      name,
      load: typeof entry === 'function' ? entry : entry.load,
    })),
  )

/** The screens of one side, as the areas' tables name them. */
export const screensOf = (side: Side) =>
  loadsOf(side).map(({ name, load }) => {
    const component = lazy(() => {
      const code = here.get(load)
      return code ? atOnce(code) : fetchCode(load)
    })
    return { name, component }
  })

/** On the signed-in sides a user sees one of these tabs first. */
const firstTabs: Record<string, [Side, string[]]> = {
  Parent: ['parentTabs', ['Home']],
  Admin: ['staffTabs', ['Home', 'Search']],
}

/** Fetches the code of what the start screen is about to open, while that still shows. */
export async function fetchLanding(route: string) {
  const [tabs, names] = firstTabs[route] ?? []
  const wanted = [
    ...loadsOf('root').filter(({ name }) => name === route),
    ...(tabs ? loadsOf(tabs).filter(({ name }) => names?.includes(name)) : []),
  ]
  // What can't be fetched says so itself, once it is opened.
  await Promise.allSettled(wanted.map(({ load }) => fetchCode(load)))
}

/** Fetches the code of one side's tabs, so that each opens at once when it is first pressed. */
export function fetchTabs(tabs: 'parentTabs' | 'staffTabs') {
  for (const { load } of loadsOf(tabs)) fetchCode(load).catch(() => {})
}
