import * as Application from 'expo-application'
import * as Device from 'expo-device'
import { Platform } from 'react-native'

export const os = Platform.OS as 'android' | 'ios' | 'web'
/** The service knows these two kinds of devices only. */
export const kind = os === 'ios' ? 'ios' : 'android'
export const appVersion = Application.nativeApplicationVersion ?? ''
/** The system's own version, such as "13" or "17.1". */
export const systemVersion = async (): Promise<string> => Device.osVersion ?? ''
/** Stays the same for this app on this device. */
export const uniqueId = async (): Promise<string> =>
  Platform.OS === 'android'
    ? Application.getAndroidId()
    : ((await Application.getIosIdForVendorAsync()) ?? '')
