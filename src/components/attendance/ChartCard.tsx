import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH, w } from '@/shared/frame'

export interface ChartEntry {
  title: string
  color: string
  /** As the service counts it; it is shown as it is. */
  Amount?: number | string | null
  gradientColor?: boolean
}

export const pieSize = Math.min(h(15), w(27))

/** A heading, a pie, and what its colours stand for. */
export const ChartCard = (props: { title: string; entries: ChartEntry[]; children: ReactNode }) => (
  <AppShadowView style={styles.card}>
    <Text accessibilityRole="header" style={styles.title}>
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

const Entry = ({ entry: { title, color, Amount, gradientColor } }: { entry: ChartEntry }) => (
  <View accessible accessibilityLabel={`${title}: ${Amount ?? ''}`} style={styles.entry}>
    <LinearGradient
      colors={gradientColor ? ['#4facfe', '#00f2fe', '#667eea'] : [color, color]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.swatch}
    />
    <Text style={styles.name}>{title}</Text>
    <Text style={styles.amount}>{Amount}</Text>
  </View>
)

const styles = StyleSheet.create({
  card: { minHeight: h(25), padding: h(2), borderRadius: h(2) },
  title: { marginBottom: h(2), fontFamily: Fonts.Bold, fontSize: textH(2.5) },
  row: { flexDirection: 'row', alignItems: 'center', gap: h(2) },
  pie: { width: pieSize },
  legend: { flex: 1, gap: h(1.2) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  swatch: { width: h(3.5), height: h(2), borderRadius: h(1) },
  name: { flex: 1, color: Colors.TextColorFirst, fontFamily: Fonts.Medium, fontSize: textH(1.8) },
  amount: { fontFamily: Fonts.Bold, fontSize: textH(1.8) },
})
