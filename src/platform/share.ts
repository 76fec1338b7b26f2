import { Share } from 'react-native'
import { fileAddress, typeOf } from './fileTypes'

export const shareText = async (text: string, title?: string): Promise<void> =>
  void (await Share.share({ message: text, title }, { dialogTitle: title, subject: title }))

/** Hands a file of this app to another one. */
export async function shareFile(path: string): Promise<void> {
  await (await import('expo-sharing')).shareAsync(fileAddress(path), { mimeType: typeOf(path) })
}
