import { createStackNavigator, type StackCardStyleInterpolator } from '@react-navigation/stack'
import { type ComponentType, lazy } from 'react'
import { areas } from './areas'
import type { Load, Side } from './routes'
import { ScreenFrame } from './ScreenFrame'

const Stack = createStackNavigator()

/** The entering screen comes in from the right edge; the one underneath stays where it is. */
const slideIn: StackCardStyleInterpolator = ({ current, layouts }) => ({
  cardStyle: {
    transform: [
      {
        translateX: current.progress.interpolate({
          inputRange: [0, 1],
          outputRange: [layouts.screen.width, 0],
        }),
      },
    ],
  },
})

interface Props {
  side: keyof typeof screens
  /** The screens that the navigator itself brings, its first one included. */
  // biome-ignore lint/suspicious/noExplicitAny: screens of every kind of parameters
  own: Record<string, ComponentType<any>>
  initialParams?: object
}

/** The screens of one side, as the areas' tables name them. */
export const screensOf = (side: Side) =>
  areas.flatMap(area =>
    Object.entries((area[side] ?? {}) as Record<string, Load | { load: Load }>).map(([name, entry]) => {
      const load = typeof entry === 'function' ? entry : entry.load
      return { name, load, component: lazy(async () => ({ default: await load() })) }
    }),
  )
const screens = { root: screensOf('root'), parent: screensOf('parent'), staff: screensOf('staff') }

/** Fetches the code of a screen that is about to open, while the app still waits for something else. */
export const fetchScreen = (route: string) =>
  screens.root
    .find(({ name }) => name === route)
    ?.load()
    .catch(() => {})

/** A stack of one side's screens. Each draws its own top bar and slides in from the right edge. */
export function AreaStack({ side, own, initialParams }: Props) {
  return (
    <Stack.Navigator
      screenLayout={ScreenFrame}
      // In a browser a card grows with its content unless it is told to keep to the window.
      screenOptions={{ headerShown: false, cardStyleInterpolator: slideIn, cardStyle: { flex: 1 } }}
    >
      {Object.entries(own).map(([name, component], position) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          initialParams={position === 0 ? initialParams : undefined}
        />
      ))}
      {screens[side].map(({ name, component }) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  )
}
