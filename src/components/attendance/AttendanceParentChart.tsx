/*
 * Draws a pie with the total in a white hole at its centre and the other entries as its legend.
 * The total arrives among the entries and is split off by its title, while the slices come
 * separately in `days`. Where the remaining entries count nothing, one slice in the off colour
 * replaces `days`.
 */
import { StyleSheet, View } from 'react-native'
import { Pie } from '@/components/home/Pie'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { ChartCard, type ChartEntry, pieSize } from './ChartCard'

interface Slice {
  key: string
  value: number
  svg: { fill: string }
}

interface Props {
  title: string
  days: Slice[]
  /** The entry "Working Days" stands in the middle of the pie, the others beside it. */
  chartData: ChartEntry[]
}

/**
 * An exact match: under another title the total would become a legend row and the middle would
 * show 0.
 */
const isTotal = ({ title }: ChartEntry) => title === 'Working Days'
/**
 * The value of 1 keeps the sum of the slices above zero when there is nothing to count.
 */
const nothing: Slice = { key: 'empty', value: 1, svg: { fill: Colors.offColor } }

/** One person's days of a month. */
export function AttendanceParentChart({ title, days, chartData }: Props) {
  const total = chartData.find(isTotal)
  const entries = chartData.filter(entry => !isTotal(entry))
  // The total has no say here. With Present at 0 and Working Days at 22, the pie is the single
  // blank slice although 22 stands in the middle. An empty list of entries ends the same way.
  const slices = entries.some(({ Amount }) => Amount) ? days : [nothing]
  return (
    <ChartCard title={title} entries={entries}>
      <Pie
        size={pieSize}
        slices={slices.map(({ key, value, svg }) => ({ label: key, value, color: svg.fill }))}
      />
      <View pointerEvents="none" style={styles.middle}>
        <View style={styles.hole}>
          <Text numberOfLines={1} adjustsFontSizeToFit kind="title">
            {total ? total.Amount : 0}
          </Text>
        </View>
      </View>
    </ChartCard>
  )
}

/**
 * The hole follows the size of the pie: a pie of 100 points gets a hole of 56, and half of that,
 * 28, as its radius makes it round.
 */
const hole = pieSize * 0.56
const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  hole: {
    width: hole,
    height: hole,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: hole / 2,
    backgroundColor: Colors.white,
  },
})
