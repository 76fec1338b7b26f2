import { type ComponentType, useEffect, useState } from 'react'
import { hideStartPicture } from '@/platform/startPicture'
import { SplashView } from './splash/SplashView'
import { start } from './startup/start'

// Both begin before anything is drawn.
const started = start()
const fetched = fetchWindow()

/** A browser may lose its connection after the first script: the start screen stays until the next one has come. */
async function fetchWindow(): Promise<ComponentType> {
  try {
    return (await import('./Window')).Window
  } catch {
    await new Promise(resolve => setTimeout(resolve, 1000))
    return fetchWindow()
  }
}

export function App() {
  const [next, setNext] = useState<{ Window: ComponentType }>()
  useEffect(() => {
    Promise.all([fetched, started]).then(([Window]) => {
      setNext({ Window })
      // The start screen may go before the phone has told of its layout.
      hideStartPicture()
    })
  }, [])
  return next ? <next.Window /> : <SplashView onLayout={hideStartPicture} />
}
