import type { ReactNode } from 'react'
import { noInsets, useInsets, WindowInsets } from '@/components/base/useInsets'
import { DialogHost } from '@/components/dialogs/DialogHost'
import { KeyboardProvider } from '@/platform/keyboard'
import { initialWindowMetrics, SafeAreaProvider } from '@/platform/safeArea'
import { frame } from '@/shared/frame'
import { RootNavigator } from './RootNavigator'
import { openingRoutes } from './splash/opening'

// A browser has to be asked for its bars, and so has a phone that a push has started: the screens don't wait.
const unmeasured = { frame: { x: 0, y: 0, ...frame }, insets: noInsets }

/** The whole app but its start, ready to be drawn with its first screen. */
export async function openWindow() {
  const routes = await openingRoutes()
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? unmeasured}>
      <WholeWindow>
        <KeyboardProvider>
          <RootNavigator opening={routes} />
          <DialogHost />
        </KeyboardProvider>
      </WholeWindow>
    </SafeAreaProvider>
  )
}

const WholeWindow = ({ children }: { children: ReactNode }) => (
  <WindowInsets value={useInsets()}>{children}</WindowInsets>
)
