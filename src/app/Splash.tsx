/*
 * Draws nothing; once mounted, it replaces the whole stack with `GuestLogin`.
 */
import { useEffect } from 'react'
import type { RootScreen } from './routes'

export function Splash({ navigation }: RootScreen<'SplashScreen'>) {
  useEffect(() => navigation.reset({ index: 0, routes: [{ name: 'GuestLogin' }] }), [navigation])
  return null
}
