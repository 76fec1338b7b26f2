/*
 * Draws the school's logo from the stored app data in a square frame of the given side, or nothing
 * where there is no logo.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { shadow } from '@/components/base/shadow'
import { AppImage } from '@/components/lists/AppImage'
import { Colors } from '@/shared/colors'
import { useStore } from '@/store'

/** The school's mark in a white frame. */
export function SchoolLogo({ side, style }: { side: number; style?: StyleProp<ViewStyle> }) {
  // `||` also passes over an empty `app_logo` and falls back to the icon.
  const logo = useStore(({ AppDataReducer: { appData } }) => appData?.app_logo || appData?.app_icon)
  if (!logo) return null
  return (
    <View
      style={[styles.frame, { width: side, height: side, padding: side / 10, borderRadius: side / 4 }, style]}
    >
      <AppImage url={logo} resizeMode="contain" style={styles.logo} />
    </View>
  )
}

/**
 * What depends on `side` is set inline: 80 gives a padding of 8 and corners of 20, which leaves 64
 * for the logo.
 */
const styles = StyleSheet.create({
  frame: { backgroundColor: Colors.white, ...shadow },
  logo: { flex: 1 },
})
