/*
 * Lays out the card that the attendance charts share: the heading on top, then the caller's pie
 * beside a legend with a row for each entry. The pie comes in as children and has to be drawn at
 * `pieSize`, since the column around it is exactly that wide.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Text } from '@/components/Text'
import { LinearGradient } from '@/platform/gradient'
import { h, w } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'

/**
 * The title also serves as the React key of its legend row, so titles within one chart must
 * differ.
 */
export interface ChartEntry {
  title: string
  color: string
  /** As the service counts it; it is shown as it is. */
  Amount?: number | string | null
  /**
   * Swaps `color` for a fixed run of three colours, in the legend's swatch alone; the slice is
   * coloured by the chart.
   */
  gradientColor?: boolean
}

/**
 * The smaller of a share of the height and a share of the width, so the pie fits either way. With
 * `h` and `w` as percentages, a window of 400 by 800 gives min(120, 108) = 108. It is worked out
 * once, when the module loads.
 */
export const pieSize = Math.min(h(15), w(27))

/** A heading, a pie, and what its colours stand for. */
export const ChartCard = (props: { title: string; entries: ChartEntry[]; children: ReactNode }) => (
  <AppShadowView style={styles.card}>
    <Text accessibilityRole="header" kind="title" style={styles.title}>
      {props.title}
    </Text>
    <View style={styles.row}>
      <View style={styles.pie}>{props.children}</View>
      <View style={styles.legend}>
        {props.entries.map(entry => (
          <Entry key={entry.title} entry={entry} />
        ))}
      </View>
    </View>
  </AppShadowView>
)

/**
 * A screen reader gets the row as one item, such as "Present: 212"; a missing amount leaves the
 * part after the colon blank. A plain swatch is a gradient between two equal colours.
 */
const Entry = ({ entry: { title, color, Amount, gradientColor } }: { entry: ChartEntry }) => (
  <View accessible accessibilityLabel={`${title}: ${Amount ?? ''}`} style={styles.entry}>
    <LinearGradient
      colors={gradientColor ? ['#4facfe', '#00f2fe', '#667eea'] : [color, color]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.swatch}
    />
    <Text kind="label" tone="quiet" style={styles.name}>
      {title}
    </Text>
    <Text kind="amount">{Amount}</Text>
  </View>
)

const styles = StyleSheet.create({
  card: { padding: Space.large, borderRadius: Radius.card },
  title: { marginBottom: Space.large },
  // The names go below the pie where they have no room beside it.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.large,
  },
  pie: { width: pieSize },
  legend: { flexGrow: 1, maxWidth: '100%', gap: Space.small },
  entry: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  swatch: { width: h(3.5), height: h(2), borderRadius: Radius.round },
  name: { flexGrow: 1, flexShrink: 1 },
})
