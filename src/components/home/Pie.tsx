import { Circle, Svg } from '@/platform/svg'
import { Colors } from '@/shared/colors'

interface Props {
  slices: { label: string; value: number; color: string }[]
  size: number
}

/** One slice for each value, clockwise from the top, without gaps. */
export function Pie({ slices, size }: Props) {
  const total = slices.reduce((sum, { value }) => sum + value, 0)
  const middle = size / 2
  // A line twice as wide as its circle's radius fills it. The edge stays clear of the picture's, which cuts it.
  const radius = (middle - 1) / 2
  const length = 2 * Math.PI * radius
  let angle = -90
  return (
    <Svg width={size} height={size}>
      {total === 0 && <Circle cx={middle} cy={middle} r={2 * radius} fill={Colors.BackGroundColorFirst} />}
      {slices
        .filter(({ value }) => value > 0)
        .map(({ label, value, color }) => {
          const start = angle
          angle += (value / total) * 360
          return (
            <Circle
              key={label}
              cx={middle}
              cy={middle}
              r={radius}
              fill="none"
              stroke={color}
              strokeWidth={2 * radius}
              strokeDasharray={[(value / total) * length, length]}
              transform={`rotate(${start} ${middle} ${middle})`}
            />
          )
        })}
    </Svg>
  )
}
