import { Platform } from 'react-native'

/**
 * Hides what a box has no room for. A phone never measures a text as higher than its box, unless the box might scroll:
 * with this, the text in it reports its full height.
 */
export const folding = { overflow: Platform.OS === 'web' ? 'hidden' : 'scroll' } as const
