import { useContext } from 'react'
import { type EdgeInsets, initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context'

const none: EdgeInsets = { top: 0, bottom: 0, left: 0, right: 0 }

/** What the phone's own bars and rounded corners cover of the whole window. */
export const windowInsets: EdgeInsets = initialWindowMetrics?.insets ?? none

/** What they cover of the place where a view stands: a screen ends before some of them. */
export const useInsets = () => useContext(SafeAreaInsetsContext) ?? none
