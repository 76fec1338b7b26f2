import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { windowInsets } from '@/components/base/useInsets'
import { DialogHost } from '@/platform/dialogs'
import { KeyboardProvider } from '@/platform/keyboard'
import { frame } from '@/shared/frame'
import { RootNavigator } from './RootNavigator'
import { openingRoutes } from './splash/opening'

// A browser has to be asked for its bars: the screens don't wait for the answer.
const browser = { frame: { x: 0, y: 0, ...frame }, insets: windowInsets }

/** The whole app but its start, ready to be drawn with its first screen. */
export async function openWindow() {
  const routes = await openingRoutes()
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? browser}>
      <KeyboardProvider>
        <RootNavigator opening={routes} />
        <DialogHost />
      </KeyboardProvider>
    </SafeAreaProvider>
  )
}
