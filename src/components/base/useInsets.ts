import { createContext, useContext } from 'react'
import { type EdgeInsets, SafeAreaInsetsContext } from '@/platform/safeArea'

export const noInsets: EdgeInsets = { top: 0, bottom: 0, left: 0, right: 0 }

export const WindowInsets = createContext(noInsets)

/**
 * What the phone's own bars and rounded corners cover of the whole window. It can't be read once and kept: a push
 * starts the code on Android before there is a window.
 */
export const useWindowInsets = () => useContext(WindowInsets)

/** What they cover of the place where a view stands: a screen ends before some of them. */
export const useInsets = () => useContext(SafeAreaInsetsContext) ?? noInsets
