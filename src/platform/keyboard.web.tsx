import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'

// A browser scrolls the field that is typed into above its keyboard by itself.
export const KeyboardAvoidingView = View
export const KeyboardAwareScrollView = ScrollView
export const FieldScrollView = ScrollView
export const KeyboardProvider = ({ children }: { children: ReactNode }) => children
