import type { ReactNode, Ref } from 'react'
import { Modal, Platform, StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext } from '@/platform/safeArea'
import { WindowTop } from '@/platform/windows'
import { frame } from '@/shared/frame'
import { useWindowInsets } from './useInsets'

interface Props {
  /** Called by the phone's back button and by the Escape key. */
  onClose?: () => void
  onLayout?: () => void
  /** Follows an iPhone into landscape. */
  turns?: boolean
  /** Comes in from below. */
  slides?: boolean
  children: ReactNode
  ref?: Ref<View>
}

/** Lies over the whole app. In a wide browser window its content keeps to the app's frame. */
export function Layer({ onClose, onLayout, turns, slides, children, ref }: Props) {
  const windowInsets = useWindowInsets()
  return (
    <Modal
      transparent
      visible
      animationType={slides ? 'slide' : 'none'}
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={turns ? ['portrait', 'landscape'] : undefined}
      onRequestClose={onClose}
    >
      <View style={styles.window}>
        <View ref={ref} collapsable={false} onLayout={onLayout} style={styles.frame}>
          <SafeAreaInsetsContext.Provider value={windowInsets}>{children}</SafeAreaInsetsContext.Provider>
          <WindowTop />
        </View>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: {
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    ...(Platform.OS === 'web' && { maxWidth: frame.width, maxHeight: frame.height }),
  },
})
