import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text'
import { AlertWindow } from '@/platform/topLayer'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'

interface Props {
  title: string
  style?: StyleProp<ViewStyle>
  /** What stands above the title. */
  picture?: ReactNode
  children?: ReactNode
}

/** A message that nobody can close: it goes when its reason goes. */
export function BlockingCard({ title, style, picture, children }: Props) {
  return (
    <AlertWindow onBack={() => {}}>
      <View style={styles.shade}>
        <View role="alertdialog" aria-modal aria-label={title} style={[styles.card, style]}>
          {picture}
          <Text style={styles.title}>{title}</Text>
          {children}
        </View>
      </View>
    </AlertWindow>
  )
}

/** A line whose first word is in the school's colour. */
export function LabelledLine({ label, text }: { label: string; text?: string }) {
  return (
    <Text style={styles.line}>
      <Text style={[styles.line, { color: inkOf() }]}>{label}</Text>
      {text}
    </Text>
  )
}

const styles = StyleSheet.create({
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    width: '90%',
    padding: h(3),
    borderRadius: h(2),
    alignItems: 'center',
    backgroundColor: Colors.white,
  },
  title: { fontFamily: Fonts.Bold, fontSize: textH(2.5), textAlign: 'center' },
  line: { fontSize: textH(2), lineHeight: textH(2.9), textAlign: 'center' },
})
