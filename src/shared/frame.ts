import { Dimensions } from 'react-native'

/** The window as it was at start; turning the phone doesn't change it. */
export const frame = Dimensions.get('window')

/** A share of the window's height, in percent. */
export const h = (percent: number) => (frame.height * percent) / 100
/** A share of the window's width, in percent. */
export const w = (percent: number) => (frame.width * percent) / 100
/** The size of a text given in percent of the height: small phones don't shrink it, tall ones hardly grow it. */
export const textH = (percent: number) => (Math.min(Math.max(frame.height, 780), 860) * percent) / 100

// Sizes are drawn for a window of 375 by 812 points.
export const horizontalScale = (size: number) => (frame.width / 375) * size
export const verticalScale = (size: number) => (frame.height / 812) * size
export const moderateScale = (size: number, factor = 0.5) => size + (horizontalScale(size) - size) * factor
