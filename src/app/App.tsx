import { useEffect, useState } from 'react'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { hideSplash } from '@/platform/app'
import { DialogHost } from '@/platform/dialogs'
import { KeyboardProvider } from '@/platform/keyboard'
import { RootNavigator } from './RootNavigator'
import { SplashView } from './splash/SplashView'
import { start } from './startup/start'

// Begins before anything is drawn.
const started = start()

export function App() {
  const [isReady, setReady] = useState(false)
  useEffect(() => {
    started.then(() => {
      setReady(true)
      // The start view may go before the phone has told of its layout.
      hideSplash()
    })
  }, [])
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <KeyboardProvider>
        {isReady ? <RootNavigator /> : <SplashView onLayout={hideSplash} />}
        <DialogHost />
      </KeyboardProvider>
    </SafeAreaProvider>
  )
}
