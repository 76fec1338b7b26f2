/*
 * Draws a centred card on a veil, with the picture, the title and the children below each other.
 * It keeps no state and offers no way out, so a caller removes it by no longer rendering it.
 * `LabelledLine` gives such cards lines of one shape.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AlertWindow } from '@/components/base/topLayer'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

interface Props {
  title: string
  style?: StyleProp<ViewStyle>
  /** What stands above the title. */
  picture?: ReactNode
  children?: ReactNode
}

/** A message that nobody can close: it goes when its reason goes. */
export function BlockingCard({ title, style, picture, children }: Props) {
  // A back press ends in the empty handler. The caller's `style` comes last, so its paddings
  // replace those of `styles.card`.
  return (
    <AlertWindow onBack={() => {}}>
      <View style={styles.shade}>
        <View role="alertdialog" aria-modal aria-label={title} style={[styles.card, style]}>
          {picture}
          <Text kind="title" align="center">
            {title}
          </Text>
          {children}
        </View>
      </View>
    </AlertWindow>
  )
}

/** A line whose first word is in the school's colour. */
export function LabelledLine({ label, text }: { label: string; text?: string }) {
  // Without a `text` the label stands alone.
  return (
    <Text kind="body" align="center">
      <Text kind="body" tone="school" align="center">
        {label}
      </Text>
      {text}
    </Text>
  )
}

const styles = StyleSheet.create({
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.veil },
  card: {
    width: '90%',
    padding: Space.huge,
    borderRadius: Radius.card,
    alignItems: 'center',
    backgroundColor: Colors.white,
  },
})
