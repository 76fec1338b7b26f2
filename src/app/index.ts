import { registerRootComponent } from 'expo'
import '@/platform/scripts'
import { App } from './App'

registerRootComponent(App)
