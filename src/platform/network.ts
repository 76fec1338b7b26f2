import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo'

/** Null while nobody knows: Android calls that "not connected", until the system has told it more. */
const connection = ({ type, isConnected }: NetInfoState) =>
  type === NetInfoStateType.unknown ? null : isConnected

export const isConnected = async (): Promise<boolean | null> => connection(await NetInfo.fetch())
export const onChange = (listener: (connected: boolean | null) => void): (() => void) =>
  NetInfo.addEventListener(state => listener(connection(state)))
