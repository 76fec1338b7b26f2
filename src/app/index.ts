import { registerRootComponent } from 'expo'
import { LogBox } from 'react-native'
import { App } from './App'

// Warnings are read in the console; boxes would cover what the app looks like.
LogBox.ignoreAllLogs()
registerRootComponent(App)
