/*
 * Draws one mark of a fixed set as a stroked SVG path. The name picks a path string out of a
 * constant table and everything else is shared by all marks, so a new one needs only an entry
 * drawn on the same square. The size scales the drawing through the view box, line thickness
 * included.
 */
import { Path, Svg } from '@/platform/svg'
import { inkOf } from '@/shared/colors'

/** The marks of the controls themselves, drawn as one family of round strokes on a square of 24. */
const strokes = {
  back: 'M15 5l-7 7 7 7',
  forward: 'M9 5l7 7-7 7',
  up: 'M6 15l6-6 6 6',
  down: 'M6 9l6 6 6-6',
  close: 'M6 6l12 12M18 6L6 18',
  plus: 'M12 5v14M5 12h14',
  minus: 'M5 12h14',
  check: 'M5 12.5l4.5 4.5L19 7.5',
  more: 'M12 5.5v.01M12 12v.01M12 18.5v.01',
  download: 'M12 4v11M7.5 11l4.5 4.5 4.5-4.5M5 20h14',
  settings: 'M4 7h9M17 7h3M4 17h3M11 17h9M15 4.8v4.4M9 14.8v4.4',
  search: 'M16 16l4.5 4.5M18 11a7 7 0 1 1-14 0 7 7 0 0 1 14 0z',
  calendar: 'M5 6h14v14H5zM5 10.5h14M8.5 3.5V7M15.5 3.5V7',
  clock: 'M12 7v5l3.5 2M20.5 12a8.5 8.5 0 1 1-17 0 8.5 8.5 0 0 1 17 0z',
  eye: 'M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12zM15 12a3 3 0 1 1-6 0 3 3 0 0 1 6 0z',
  eyeOff:
    'M4 4l16 16M9.5 5.8A9 9 0 0 1 12 5.5c6 0 9.5 6.5 9.5 6.5a17 17 0 0 1-2.8 3.5M6.2 7.5A16 16 0 0 0 2.5 12S6 18.5 12 18.5a9.6 9.6 0 0 0 4-.9M10 10a3 3 0 0 0 4 4',
  ring: 'M20 12a8 8 0 1 1-16 0 8 8 0 0 1 16 0z',
  dot: 'M20 12a8 8 0 1 1-16 0 8 8 0 0 1 16 0zM14 12a2 2 0 1 1-4 0 2 2 0 0 1 4 0zM12.5 12a.5.5 0 1 1-1 0 .5.5 0 0 1 1 0z',
  drive: 'M3.5 14l3-8.5h11l3 8.5v5h-17zM3.5 14h17M16.5 16.5h.01',
  cash: 'M3 7h18v10H3zM14.5 12a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0zM6 10.5v3M18 10.5v3',
  wallet: 'M4 8h16v11H4zM4 8l12-3.5V8M16.5 13.5h.01',
  walletFull: 'M4 8h16v11H4zM4 8l12-3.5V8M20 11.5h-5v4h5M7 5.5l6-3',
  cup: 'M5 8h11v5a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4zM16 9h1.5a2.5 2.5 0 0 1 0 5H16M5 20h12',
  copy: 'M9 9h10v11H9zM5 15V4h10',
  phone:
    'M6 4h3l1.5 4.5-2 1.5a11 11 0 0 0 5.5 5.5l1.5-2L20 15v3a2 2 0 0 1-2 2A14 14 0 0 1 4 6a2 2 0 0 1 2-2z',
} as const

/**
 * Taken from the table's keys, so a new entry can be used at once and an unknown name fails to
 * compile.
 */
export type GlyphName = keyof typeof strokes

interface Props {
  name: GlyphName
  size?: number
  color?: string
}

/**
 * The default colour is asked for at each render that is given none, not once at load. The marks
 * of `more` are strokes only 0.01 long, which their round caps turn into dots; hence the thicker
 * line. At size 18 the usual 1.9 units come out as 1.9 × 18 / 24, about 1.4 points.
 */
export function Glyph({ name, size = 24, color = inkOf() }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" style={{ flexShrink: 0 }}>
      <Path
        d={strokes[name]}
        fill="none"
        stroke={color}
        strokeWidth={name === 'more' ? 3.2 : 1.9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}
