/*
 * Builds small vector pictures as ready components. One factory fixes the size and the view box
 * and hands the view's fill to a drawing function; two thinner factories feed it a single path,
 * either written here or taken from the icon table. The language pictures go through `AppSvgIcon`
 * instead, so they take sides and a colour, not the props of an Svg.
 */
import type { ReactNode } from 'react'
import { Circle, G, Path, Svg, type SvgProps, Text, TSpan } from '@/platform/svg'
import { Fonts } from '@/shared/fonts'
import { AppSvgIcon } from './AppSvgIcon'
import { type IconName, icons } from './icons'

/** A picture with its own size, which the view may change; `draw` gets the colour that the view gives. */
const picture =
  (width: number, height: number, draw: (fill: SvgProps['fill']) => ReactNode) =>
  ({ fill = 'black', ...rest }: SvgProps) => (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...rest}>
      {draw(fill)}
    </Svg>
  )
/**
 * A colour given here wins over the view's `fill`; without one the shape follows the view and is
 * black by default.
 */
const shape = (width: number, height: number, path: string, colour?: string) =>
  picture(width, height, fill => <Path d={path} fill={colour ?? fill} />)
/**
 * The icon paths lie on a grid of 24 by 24, so they are scaled to the side: 20 gives a factor of
 * 20 / 24, about 0.83.
 */
const icon = (side: number, name: IconName) =>
  picture(side, side, fill => <Path d={icons[name]} fill={fill} transform={`scale(${side / 24})`} />)

/**
 * The path reaches 22 across and 19.091 down, the very size given to `shape`; change one and the
 * other has to follow.
 */
const house = 'M11 0L22 9.9H18.7V19.091H13V12.5H9V19.091H3.3V9.9H0Z'
const book =
  'M9.352 0L18.704 5V7.3L9.352 2.3L0 7.3V5ZM0 9.5C3 8.6 6 9 8.2 10.4V19.131C6 17.7 3 17.3 0 18.2ZM18.704 9.5C15.7 8.6 12.7 9 10.5 10.4V19.131C12.7 17.7 15.7 17.3 18.704 18.2ZM8.9 8.5H9.8V19.131H8.9Z'

export const ActiveHome = shape(22, 19.091, house)
export const InActiveHome = shape(22, 19.091, house, '#5b5b5b')
export const ActiveDiary = shape(18.704, 19.131, book)
/**
 * The same component as the active one, so only the fill that a view passes can tell the two
 * apart.
 */
export const InActiveDiary = ActiveDiary
export const SearchActive = icon(20, 'search')
export const SearchInActive = SearchActive
/** The tick of a paid instalment. */
export const RightIcon = shape(9.692, 7.432, 'M3.4 7.432L0 4.1L1.2 2.9L3.4 5.1L8.5 0L9.692 1.2Z', '#3dd598')
/** The hour-glass of a payment on its way. */
export const Processing = shape(
  7.778,
  10,
  'M0 0H7.778V2.6L5.3 5L7.778 7.4V10H0V7.4L2.5 5L0 2.6ZM1.2 8.8H6.6V7.9L3.9 5.4L1.2 7.9Z',
  '#ff575f',
)
export const Play = shape(20, 18, 'M1 0L20 9L1 18Z')
/** A paper clip. */
export const Pin = icon(21.187, 'Pin')
export const Download = shape(
  17,
  16,
  'M7.5 0H9.5V7L12 4.5L13.4 5.9L8.5 10.8L3.6 5.9L5 4.5L7.5 7ZM0 9.5H2V14H15V9.5H17V16H0Z',
)
export const Plus = shape(16, 16, 'M7 0H9V7H16V9H9V16H7V9H0V7H7Z')

/**
 * Later elements cover earlier ones: the white disc of radius 17.6 leaves a ring 3 wide of the
 * circle below. `fill` colours the left of that ring and the word.
 */
export const Gpay = picture(41.263, 42, fill => (
  <>
    <Circle cx={20.6} cy={21} r={20.6} fill={fill} />
    <Path d="M20.6 0.4A20.6 20.6 0 0 1 20.6 41.6Z" fill="#6e7bf2" />
    <Circle cx={20.6} cy={21} r={17.6} fill="white" />
    <G fill="none" strokeWidth={2}>
      <Path d="M15.6 18.2A4.3 4.3 0 0 0 9 18.2" stroke="#eb4335" />
      <Path d="M9 18.2A4.3 4.3 0 0 0 9 23.2" stroke="#fbbc05" />
      <Path d="M9 23.2A4.3 4.3 0 0 0 15.3 23.7" stroke="#34a853" />
      <Path d="M15.3 23.7A4.3 4.3 0 0 0 16.4 20.9H12.4" stroke="#4285f4" />
    </G>
    <Text x={18.4} y={24.4} fontSize={9.5} fontFamily={Fonts.Medium} fill={fill}>
      Pay
    </Text>
  </>
))
/**
 * The drawing takes no fill, so a view can change the size but not the colours.
 */
export const Paytm = picture(63, 20, () => (
  <Text y={15.5} fontSize={20} fontFamily={Fonts.Bold} fontWeight="800" fill="#1f336b">
    Pay<TSpan fill="#00baf2">tm</TSpan>
  </Text>
))

interface LanguageProps {
  height?: number
  width?: number
  color?: string
}
/**
 * Without `customsize` the icon would ignore the sides given here.
 */
const language =
  (code: IconName) =>
  ({ color, ...sides }: LanguageProps) => <AppSvgIcon customsize name={code} fill={color} {...sides} />

export const EnglishSvg = language('en')
export const HindiSvg = language('hin')
export const UrduSvg = language('urdu')
export const GujratiSvg = language('guj')
export const KannadScg = language('kann')
export const MarathiSvg = language('mar')
export const BengaliSvg = language('bengali')
export const TeluguSvg = language('tel')
export const MalyalamSvg = language('malyalam')
