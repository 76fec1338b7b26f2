import { Share } from 'react-native'
import { typeOf } from './fileTypes'

export const shareText = async (text: string, title?: string): Promise<void> =>
  void (await Share.share({ message: text, title }, { dialogTitle: title, subject: title }))

/** Hands a file of this app to another one. */
export async function shareFile(path: string): Promise<void> {
  const address = path.startsWith('/') ? `file://${path}` : path
  await (await import('expo-sharing')).shareAsync(address, { mimeType: typeOf(path) })
}
