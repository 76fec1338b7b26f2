import type { ParamListBase } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import type { Door, StaffReach } from '@/app/routes'
import { openDoor } from '@/components/base/openDoor'
import { PlusMenu } from './PlusMenu'

export interface MenuEntry<Routes = StaffReach> {
  name: string
  /** The route that the entry opens. */
  navigation: Door<Routes>
  /** Handed to the route as its parameter `name`. */
  from?: string
  /** A count beside the entry. */
  cts?: number
}

interface Props<Routes extends ParamListBase> {
  menu: readonly MenuEntry<NoInfer<Routes>>[]
  navigation: StackNavigationProp<Routes>
  callback?: (route: Door<Routes>) => void
  counters?: number
}

/** The floating "+" whose entries open routes, with fixed parameters. `PlusMenu` leaves the action to the screen. */
export function CommonPlusWithMenu<Routes extends ParamListBase>({
  menu,
  navigation,
  callback,
  counters,
}: Props<Routes>) {
  const entries = menu.map(({ name, navigation: route, from, cts }) => ({
    name,
    count: cts,
    run() {
      callback?.(route)
      openDoor(navigation, route, { name: from, addstaff: true })
    },
  }))
  return <PlusMenu entries={entries} count={counters} delay={1000} />
}
