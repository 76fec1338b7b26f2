import { Circle, Svg } from '@/platform/svg'
import { Colors } from '@/shared/colors'

interface Props {
  slices: { label: string; value: number; color: string }[]
  size: number
  /** The radius of an open middle, which makes it a donut. */
  hole?: number
}

/** One slice for each value, clockwise from the top, without gaps. */
export function Pie({ slices, size, hole = 0 }: Props) {
  const total = slices.reduce((sum, { value }) => sum + value, 0)
  const middle = size / 2
  // A line twice as wide as its circle's radius fills it. The edge stays clear of the picture's, which cuts it.
  const line = middle - 1 - hole
  const radius = hole + line / 2
  const length = 2 * Math.PI * radius
  let angle = -90
  return (
    <Svg width={size} height={size}>
      {total === 0 && (
        <Circle
          cx={middle}
          cy={middle}
          r={radius}
          fill="none"
          stroke={Colors.BackGroundColorFirst}
          strokeWidth={line}
        />
      )}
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
              strokeWidth={line}
              strokeDasharray={[(value / total) * length, length]}
              transform={`rotate(${start} ${middle} ${middle})`}
            />
          )
        })}
    </Svg>
  )
}
