import * as Clipboard from 'expo-clipboard'

export const copy = async (text: string): Promise<void> => void (await Clipboard.setStringAsync(text))
