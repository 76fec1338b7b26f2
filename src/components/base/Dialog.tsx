import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { KeyboardAvoidingView } from '@/platform/keyboard'
import { Colors } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { Layer } from './Layer'

interface Props {
  /** Called by the back button and Escape; without it only the dialog's own buttons lead out. */
  onClose?: () => void
  style?: ViewStyle
  children: ReactNode
}

/** A white card in the middle of the darkened screen. */
export const Dialog = ({ onClose, style, children }: Props) => (
  <Layer onClose={onClose}>
    <KeyboardAvoidingView behavior="padding" style={styles.veil}>
      <View accessibilityViewIsModal accessibilityRole="alert" style={[styles.card, style]}>
        {children}
      </View>
    </KeyboardAvoidingView>
  </Layer>
)

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.veil },
  card: {
    width: w(90),
    // A tablet turns, and `w` keeps the width that its window had at the start.
    maxWidth: '95%',
    maxHeight: h(85),
    gap: Space.large,
    padding: Space.large,
    borderRadius: Radius.card,
    backgroundColor: Colors.white,
  },
})
