import { type ComponentType, useEffect, useState } from 'react'
import { hideStartPicture } from '@/platform/startPicture'
import { store } from '@/store'
import { SplashView } from './splash/SplashView'
import { start } from './startup/start'

// Both begin before anything is drawn. The school is asked first: on a slow phone it answers while the code of the
// screens is still being read.
const started = start().then(askSchool)
const fetched = started.then(fetchWindow)

async function askSchool() {
  if (store.getState().CommonCMPTReducer.Lang) (await import('./splash/landing')).beginLanding()
}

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
    fetched.then(Window => {
      setNext({ Window })
      // The start screen may go before the phone has told of its layout.
      hideStartPicture()
    })
  }, [])
  return next ? <next.Window /> : <SplashView onLayout={hideStartPicture} />
}
