import { Share } from 'react-native'

export const shareText = async (text: string): Promise<void> => void (await Share.share({ message: text }))
export const shareFile = async (path: string): Promise<void> =>
  void (await (await import('expo-sharing')).shareAsync(path))
