import { reloadAppAsync } from 'expo'
import * as SplashScreen from 'expo-splash-screen'
import { Linking } from 'react-native'

SplashScreen.preventAutoHideAsync().catch(() => {})

export const hideSplash = (): void => SplashScreen.hide()
export const showSplash = (): void => {}
export const restart = (): Promise<void> => reloadAppAsync()
export const openSettings = (): Promise<void> => Linking.openSettings()
export const openUrl = async (url: string): Promise<void> => void (await Linking.openURL(url))
