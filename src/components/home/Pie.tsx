import Svg, { Circle } from 'react-native-svg'

interface Props {
  slices: { label: string; value: number; color: string }[]
  size: number
}

/** One slice for each value, clockwise from the top, without gaps. */
export function Pie({ slices, size }: Props) {
  const total = slices.reduce((sum, { value }) => sum + value, 0)
  // A line as wide as the circle's own radius fills it.
  const [middle, radius] = [size / 2, size / 4]
  const length = 2 * Math.PI * radius
  let angle = -90
  return (
    <Svg width={size} height={size}>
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
              strokeWidth={middle}
              strokeDasharray={[(value / total) * length, length]}
              transform={`rotate(${start} ${middle} ${middle})`}
            />
          )
        })}
    </Svg>
  )
}
