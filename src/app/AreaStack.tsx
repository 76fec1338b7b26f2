import type { ComponentType } from 'react'
import { stack } from '@/platform/navigators'
import { ScreenFrame } from './ScreenFrame'
import { screensOf } from './screens'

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
    <stack.Navigator screenLayout={ScreenFrame}>
      {Object.entries(own).map(([name, component], position) => (
        <stack.Screen
          key={name}
          name={name}
          component={component}
          initialParams={position === 0 ? initialParams : undefined}
        />
      ))}
      {screens[side].map(({ name, component }) => (
        <stack.Screen key={name} name={name} component={component} />
      ))}
    </stack.Navigator>
  )
}
