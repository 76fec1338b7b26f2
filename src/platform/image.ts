/** A picture that is cached on the phone and decoded in the size shown. */
export { Image, type ImageProps } from 'expo-image'
