import { Pie } from '@/components/home/Pie'
import { Colors } from '@/shared/colors'
import { ChartCard, type ChartEntry, pieSize } from './ChartCard'

interface Props {
  title: string
  /** A slice each, in the colours of the entries beside them. */
  days: number[]
  chartData: ChartEntry[]
}

/** How many people were there. */
export const AttendanceChart = ({ title, days, chartData }: Props) => (
  <ChartCard title={title} entries={chartData}>
    <Pie
      size={pieSize}
      slices={days.map((value, position) => ({
        label: `pie-${position}`,
        value,
        color: chartData[position]?.color ?? Colors.offColor,
      }))}
    />
  </ChartCard>
)
