/*
 * Lays out the window from top to bottom: the coloured strip, then either the navigator or the
 * choice of a language, then the overlays. The store decides between the two: until a language is
 * set, neither the navigator nor `Overlays` is mounted, while `LastingOverlays` are there from the
 * start. The safe-area insets are read here, partly used up here, and handed down reduced, so that
 * the screens don't leave the same room twice.
 */
import { useEffect } from 'react'
import { Platform, StatusBar, StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from '@/platform/safeArea'
import { Colors, inkOn } from '@/shared/colors'
import { send, useStore } from '@/store'
import { LoginRoute } from './LoginRoute'
import { CombinedRoot, type Route } from './navigation'
import { LanguageSelectionPopup } from './overlays/LanguageSelectionPopup'
import { LastingOverlays, Overlays } from './overlays/Overlays'
import { goOnStarting } from './startup/afterwards'
import { speak } from './startup/start'

interface Props {
  /** The screens that the app opens with, instead of the start screen. */
  opening?: Route[]
}

/** The whole window: the strip under the status bar, the screens, and what may lie over them. */
export function RootNavigator({ opening }: Props) {
  const insets = useSafeAreaInsets()
  const hasLanguage = useStore(state => Boolean(state.CommonCMPTReducer.Lang))
  const hasNavigationButtons = useStore(state => state.CommonCMPTReducer.hasNavigationButtons)

  // The effect hangs on this yes or no and not on the height, so a change from 24 to 48 sends
  // nothing.
  const hasBar = insets.bottom > 0
  useEffect(() => {
    if (Platform.OS === 'android') send({ type: 'SET_NAVIGATION_BUTTONS', status: hasBar })
  }, [hasBar])
  useEffect(goOnStarting, [])

  // What the strip and the phone's own bar take away is no longer the screens' concern.
  const left = { ...insets, top: 0, bottom: hasNavigationButtons ? 0 : insets.bottom }
  // With a bottom inset of 48 and the flag set, the window pads 48 and the screens are told 0;
  // without the flag the window pads nothing and the screens are told 48.
  return (
    <View style={[styles.window, hasNavigationButtons && { paddingBottom: insets.bottom }]}>
      <MyStatusBar height={insets.top} />
      <SafeAreaInsetsContext.Provider value={left}>
        <View style={styles.content}>
          {hasLanguage ? (
            <CombinedRoot opening={opening}>
              <LoginRoute />
            </CombinedRoot>
          ) : (
            <LanguageSelectionPopup setLang={speak} />
          )}
        </View>
      </SafeAreaInsetsContext.Provider>
      {hasLanguage && <Overlays />}
      <LastingOverlays />
    </View>
  )
}

function MyStatusBar({ height }: { height: number }) {
  const colour = useStore(state => state.CommonCMPTReducer.statusBarColor) ?? Colors.white
  // As the status bar is translucent, Android draws the app beneath it, and this strip, as high as
  // the top inset, gives it its colour.
  return (
    <View style={{ height, backgroundColor: colour }}>
      <StatusBar translucent barStyle={inkOn(colour) === Colors.white ? 'light-content' : 'dark-content'} />
    </View>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: Colors.white },
  content: { flex: 1, backgroundColor: Colors.white },
})
