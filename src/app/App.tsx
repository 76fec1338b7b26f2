import { type ReactNode, useEffect, useState } from 'react'
import { hideStartPicture } from '@/platform/startPicture'
import { store } from '@/store'
import { start } from './startup/start'

// Both begin before anything is drawn. The school is asked first: on a slow phone it answers while the code of the
// screens is still being read.
const started = start().then(askSchool)
const opened = started.then(openApp)

async function askSchool() {
  if (!store.getState().CommonCMPTReducer.Lang) return
  const { beginLanding } = await import('./splash/landing')
  beginLanding()
  // Lets the question out before further code keeps the phone busy.
  await new Promise(resolve => setTimeout(resolve))
}

/** A browser may lose its connection after the first script: the start picture stays until the next one has come. */
async function openApp(): Promise<ReactNode> {
  try {
    return await (await import('./Window')).openWindow()
  } catch (failure) {
    console.log('The code of the screens has not come:', failure)
    await new Promise(resolve => setTimeout(resolve, 1000))
    return openApp()
  }
}

export function App() {
  const [screens, setScreens] = useState<ReactNode>()
  useEffect(() => {
    opened.then(setScreens)
  }, [])
  useEffect(() => {
    if (screens) hideStartPicture()
  }, [screens])
  return screens
}
