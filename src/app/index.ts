import { registerRootComponent } from 'expo'
import { App } from './App'

// To be awaited once the saved state is restored, before the first screen is drawn.
if (process.env.EXPO_PUBLIC_SAMPLE === '1') require('./looking').look()

registerRootComponent(App)
