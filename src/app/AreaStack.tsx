import { createStackNavigator, type StackCardStyleInterpolator } from '@react-navigation/stack'
import type { ComponentType } from 'react'
import { ScreenFrame } from './ScreenFrame'
import { screensOf } from './screens'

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

const screens = { root: screensOf('root'), parent: screensOf('parent'), staff: screensOf('staff') }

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
