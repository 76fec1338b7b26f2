import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { DialogHost } from '@/platform/dialogs'
import { KeyboardProvider } from '@/platform/keyboard'
import { RootNavigator } from './RootNavigator'

/** All that follows the start screen. */
export const Window = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <KeyboardProvider>
      <RootNavigator />
      <DialogHost />
    </KeyboardProvider>
  </SafeAreaProvider>
)
