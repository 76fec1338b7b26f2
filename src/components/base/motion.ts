import { Platform } from 'react-native'

/** Whether the phone's own drawing thread can run an animation; a browser has none. */
export const useNativeDriver = Platform.OS !== 'web'
