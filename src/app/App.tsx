import { SafeAreaProvider } from 'react-native-safe-area-context'
import { CombinedRoot } from './navigation'

export function App() {
  return (
    <SafeAreaProvider>
      <CombinedRoot />
    </SafeAreaProvider>
  )
}
