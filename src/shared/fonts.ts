import { Platform } from 'react-native'

// In a browser a face that lacks a script, or is still loading, gives way to the system's own.
const face = (name: string) => (Platform.OS === 'web' ? `${name}, system-ui, sans-serif` : name)

export const Fonts = {
  Bold: face('HelveticaNeue-Bold'),
  Light: face('HelveticaNeue-Light'),
  Medium: face('HelveticaNeue-Medium'),
  Regular: face('HelveticaNeue-Light'),
  RegularItalic: face('HelveticaNeue-RegularItalic'),
  Thin: face('HelveticaNeue-Thin'),
  Ultralight: face('HelveticaNeue-Ultralight'),
}
