import { useNavigationState, useRoute } from '@react-navigation/native'
import { type ComponentProps, memo, type ReactNode, useEffect } from 'react'
import { NotBuilt } from '@/app/NotBuilt'
import { ScreenFrame } from '@/app/ScreenFrame'
import { fetchTabs, screensOf } from '@/app/screens'
import { tabs as bar } from '@/platform/navigators'
import { BottomTabar } from './BottomTabar'

const screens = { parentTabs: screensOf('parentTabs'), staffTabs: screensOf('staffTabs') }

interface TabRoute {
  name: string
  initialParams?: object
  /** Starts afresh at each visit; the others keep their state. */
  isFleeting?: boolean
}

interface Props {
  side: keyof typeof screens
  tabs: TabRoute[]
  /** The tab shown first; without one of this name it is the first of the list. */
  first?: unknown
}

const ToCome = memo(({ route: { name } }: { route: { name: string } }) => (
  <NotBuilt {...({ route: { params: { name } } } as ComponentProps<typeof NotBuilt>)} />
))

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
export function AreaTabs({ side, tabs, first }: Props) {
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
          component={screens[side].find(screen => screen.name === name)?.component ?? ToCome}
          initialParams={initialParams}
          layout={isFleeting ? fleetingFrame : undefined}
        />
      ))}
    </bar.Navigator>
  )
}
