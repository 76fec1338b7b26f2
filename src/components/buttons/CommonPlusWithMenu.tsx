import { PlusMenu } from './PlusMenu'

export interface MenuEntry {
  name: string
  /** The route that the entry opens. */
  navigation: string
  /** Handed to the route as its parameter `name`. */
  from?: string
  /** A count beside the entry. */
  cts?: number
}

interface Props {
  menu: MenuEntry[]
  // biome-ignore lint/suspicious/noExplicitAny: every screen's navigator has its own routes
  navigation: { navigate(...to: any[]): void }
  callback?: (route: string) => void
  counters?: number
}

/** The floating "+" whose entries open routes, with fixed parameters. `PlusMenu` leaves the action to the screen. */
export function CommonPlusWithMenu({ menu, navigation, callback, counters }: Props) {
  const entries = menu.map(({ name, navigation: route, from, cts }) => ({
    name,
    count: cts,
    run() {
      callback?.(route)
      navigation.navigate(route, { name: from, addstaff: true })
    },
  }))
  return <PlusMenu entries={entries} count={counters} delay={1000} />
}
