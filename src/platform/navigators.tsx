import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { createStackNavigator, type StackCardStyleInterpolator } from '@react-navigation/stack'
import type { ComponentProps } from 'react'
import { useOwnPages } from './ownPages'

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

const Stack = createStackNavigator()
const Tabs = createBottomTabNavigator()

type StackProps = Pick<ComponentProps<typeof Stack.Navigator>, 'screenLayout' | 'children'>
export type TabsProps = Pick<
  ComponentProps<typeof Tabs.Navigator>,
  'screenLayout' | 'children' | 'initialRouteName' | 'tabBar'
>

/** Screens that lie one over the other, each with a top bar of its own. */
export const stack = {
  Screen: Stack.Screen,
  Navigator: (props: StackProps) => (
    <Stack.Navigator
      screenOptions={{ headerShown: false, cardStyleInterpolator: slideIn }}
      UNSTABLE_router={useOwnPages()}
      {...props}
    />
  ),
}

/** Screens side by side, of which one shows. */
export const tabs = {
  Screen: Tabs.Screen,
  Navigator: (props: TabsProps) => <Tabs.Navigator screenOptions={{ headerShown: false }} {...props} />,
}
