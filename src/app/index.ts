/*
 * Sets up background pushes before it registers the root component.
 */
import { registerRootComponent } from '@/platform/root'
import '@/platform/scripts'
import { acceptInBackground } from '@/platform/push'
import { App } from './App'

acceptInBackground()
registerRootComponent(App)
