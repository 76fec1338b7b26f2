import { useNavigationState, useRoute } from '@react-navigation/native'
import { type ComponentProps, type ReactNode, useEffect } from 'react'
import { BottomTabar } from '@/components/tabs/BottomTabar'
import { tabs as bar } from '@/platform/navigators'
import type { ParentTabs, StaffTabs } from './routes'
import { ScreenFrame } from './ScreenFrame'
import { fetchTabs, screensOf } from './screens'

const byName = (side: keyof Names) =>
  Object.fromEntries(screensOf(side).map(({ name, component }) => [name, component]))
const screens = { parentTabs: byName('parentTabs'), staffTabs: byName('staffTabs') }

interface Names {
  parentTabs: keyof ParentTabs
  staffTabs: keyof StaffTabs
}

interface TabRoute<Name> {
  name: Name
  initialParams?: object
  /** Starts afresh at each visit; the others keep their state. */
  isFleeting?: boolean
}

interface Props<Bar extends keyof Names> {
  side: Bar
  tabs: TabRoute<Names[Bar]>[]
  /** The tab shown first; without one of this name it is the first of the list. */
  first?: string
}

const fleetingFrame = (frame: ComponentProps<typeof ScreenFrame>) => (
  <WhileInFront>
    <ScreenFrame {...frame} />
  </WhileInFront>
)

/** Draws a tab's screen only while its tab is the chosen one. A screen that lies over the tabs changes nothing. */
function WhileInFront({ children }: { children: ReactNode }) {
  const { name } = useRoute()
  const chosen = useNavigationState(({ routes, index }) => routes[index].name)
  return chosen === name ? children : null
}

/** The tabs that one side of the app starts with. Their screens come from the areas' tables. */
export function AreaTabs<Bar extends keyof Names>({ side, tabs, first }: Props<Bar>) {
  useEffect(() => {
    const afterFirst = setTimeout(() => fetchTabs(side), 1000)
    return () => clearTimeout(afterFirst)
  }, [side])
  return (
    <bar.Navigator
      initialRouteName={tabs.find(({ name }) => name === first)?.name}
      screenLayout={ScreenFrame}
      tabBar={properties => <BottomTabar {...properties} />}
    >
      {tabs.map(({ name, initialParams, isFleeting }) => (
        <bar.Screen
          key={name}
          name={name}
          component={screens[side][name]}
          initialParams={initialParams}
          layout={isFleeting ? fleetingFrame : undefined}
        />
      ))}
    </bar.Navigator>
  )
}
