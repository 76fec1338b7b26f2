/*
 * Puts alerts into a `Layer`, and toasts through a portal at the end of the page's body, outside
 * the app's own elements. Both the portal's box and the view in it ignore the pointer, so clicks
 * reach what lies below. Without a document the toasts are rendered where they stand.
 */
import type { ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { StyleSheet, View } from 'react-native'
import { Layer } from '@/components/base/Layer'
import { frame } from '@/shared/frame'

export const AlertWindow = ({ onBack, children }: { onBack: () => void; children: ReactNode }) => (
  <Layer onClose={onBack}>{children}</Layer>
)

/** At the end of the page, where no window covers it. */
export const ToastWindow = ({ children }: { children: ReactNode }) =>
  !globalThis.document
    ? children
    : createPortal(
        <div style={{ position: 'fixed', inset: 0, zIndex: 10_000, display: 'flex', pointerEvents: 'none' }}>
          <View pointerEvents="none" style={styles.frame}>
            {children}
          </View>
        </div>,
        document.body,
      )

/**
 * The view grows up to the frame's size; in a larger window the automatic margins centre it.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, margin: 'auto', height: '100%', maxWidth: frame.width, maxHeight: frame.height },
})
