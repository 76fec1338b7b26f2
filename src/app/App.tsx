import { type ReactNode, useEffect, useState } from 'react'
import { hideStartPicture } from '@/platform/startPicture'
import { pause } from '@/shared/pause'
import { store } from '@/store'
import { start } from './startup/start'

// The code and its window don't live equally long on Android: a push runs the code without a window, and another
// font size or language makes the window anew. So the start belongs to the first window, and later ones open with
// the start screen.
let started: Promise<void> | undefined

/** The school is asked first: on a slow phone it answers while the code of the screens is still being read. */
async function askSchool() {
  if (!store.getState().CommonCMPTReducer.Lang) return
  const { beginLanding } = await import('@/session/landing')
  beginLanding()
  // Lets the question out before further code keeps the phone busy.
  await pause(0)
}

/** A browser may lose its connection after the first script: the start picture stays until the next one has come. */
async function openApp(): Promise<ReactNode> {
  try {
    return await (await import('./Window')).openWindow()
  } catch (failure) {
    console.log('The code of the screens has not come:', failure)
    await pause(1000)
    return openApp()
  }
}

export function App() {
  const [screens, setScreens] = useState<ReactNode>()
  useEffect(() => {
    started ??= start().then(askSchool)
    started.then(openApp).then(setScreens)
  }, [])
  useEffect(() => {
    if (screens) hideStartPicture()
  }, [screens])
  return screens
}
