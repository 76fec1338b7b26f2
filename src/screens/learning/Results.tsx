/*
 * Holds what the learning screens share for showing marks: two functions that make numbers of
 * loosely typed marks, and two views that draw them as rings. shareOf reads both its arguments
 * through marksIn, so 45 of "60" gives 75, while 45 of "AB" gives 0 instead of a division by zero.
 * The views do no such conversion, so callers pass them a percent that is already a number.
 */
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/blocks/Card'
import type { Value } from '@/components/blocks/isFilled'
import { Ring } from '@/components/home/Ring'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

/** Marks may read "AB" or be missing: they count as none. */
export const marksIn = (marks: unknown) => Number(marks) || 0

/** In percent; of no total it is 0. */
export const shareOf = (marks: unknown, total: unknown) =>
  marksIn(total) > 0 ? (marksIn(marks) * 100) / marksIn(total) : 0

/** The ring at the end of a row. */
export const SmallRing = ({ percent, label }: { percent: number; label: string }) => (
  <Ring percent={percent} size={66} line={5} track={Colors.inactiveProgress}>
    <Text kind="caption" tone="plain" align="center">
      {label}
    </Text>
  </Ring>
)

interface Props {
  title: string
  /**
   * Fills the ring and is not printed; the text inside comes from the label alone, which may use
   * another scale.
   */
  percent: number
  /** Inside the ring. */
  label: string
  /**
   * The caption serves as the key of its line, so no two in a card may be the same.
   */
  lines: [caption: string, value: Value][]
}

/** How a student stands overall. */
export const ResultCard = ({ title, percent, label, lines }: Props) => (
  <Card>
    <Text kind="heading" accessibilityRole="header">
      {title}
    </Text>
    <View style={styles.body}>
      <Ring percent={percent} size={96} line={9} track={Colors.inactiveProgress}>
        <Text kind="amount">{label}</Text>
      </Ring>
      <View style={styles.lines}>
        {lines.map(([caption, value]) => (
          <View key={caption} style={styles.line}>
            <View style={[styles.dot, { backgroundColor: Colors.themeColor }]} />
            <Text kind="detail" style={styles.caption}>
              {caption}
            </Text>
            <Text kind="amount">{value}</Text>
          </View>
        ))}
      </View>
    </View>
  </Card>
)

/**
 * The lines take the width beside the ring, and each caption takes what its dot and value leave,
 * which puts the values at the far edge.
 */
const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', gap: Space.large },
  lines: { flex: 1, gap: Space.medium },
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  dot: { width: 8, height: 8, borderRadius: Radius.round },
  caption: { flex: 1 },
})
