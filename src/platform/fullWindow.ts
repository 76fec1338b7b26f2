/** Lies above all of an iPhone's windows; only files for iOS may import it. */
export { FullWindowOverlay } from 'react-native-screens'
