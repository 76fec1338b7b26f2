import { enableNetworkProviderAsync } from 'expo-location'
import { Platform } from 'react-native'

/** Asks an Android phone to switch its location services on; other systems have no such question. */
export async function enableLocation(): Promise<string> {
  if (Platform.OS !== 'android') return Platform.OS
  return enableNetworkProviderAsync().then(
    () => 'enabled',
    () => 'denied',
  )
}
