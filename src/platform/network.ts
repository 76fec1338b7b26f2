import NetInfo from '@react-native-community/netinfo'

/** Null while nobody knows. */
export const isConnected = async (): Promise<boolean | null> => (await NetInfo.fetch()).isConnected
export const onChange = (listener: (connected: boolean | null) => void): (() => void) =>
  NetInfo.addEventListener(state => listener(state.isConnected))
