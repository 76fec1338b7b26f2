import { createElement } from 'react'
import { areas } from './areas'
import { fetchCode } from './code'
import { LateScreen } from './LateScreen'
import type { Load, Side } from './routes'

const loadsOf = (side: Side) =>
  areas.flatMap(area =>
    Object.entries(area[side] ?? {}).map(([name, entry]) => ({
      name,
      load: typeof entry === 'function' ? entry : entry.load,
    })),
  )

const lateScreen = (load: Load) => (props: object) => createElement(LateScreen, { load, ...props })

/** The screens of one side, as the areas' tables name them. */
export const screensOf = (side: Side) =>
  loadsOf(side).map(({ name, load }) => ({ name, component: lateScreen(load) }))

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
