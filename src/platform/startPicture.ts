import * as SplashScreen from 'expo-splash-screen'

// It stays until the first screen is there.
SplashScreen.preventAutoHideAsync().catch(() => {})

export const hideStartPicture = (): void => SplashScreen.hide()
