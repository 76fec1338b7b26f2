import { View } from 'react-native'
import Svg, { Path, Text } from 'react-native-svg'
import { Colors } from '@/shared/colors'
import { moderateScale } from '@/shared/frame'
import { icons, letters } from './icons'

interface Props {
  /** An `IconName`. Records of the service name icons too: one that isn't known draws nothing. */
  name?: string
  fill?: string
  /** Without it an icon has the usual size, whatever the other three say. */
  customsize?: boolean
  height?: number
  width?: number
  size?: number
}

const find = (table: Record<string, string>, name = '') =>
  Object.hasOwn(table, name) ? table[name] : undefined

export function AppSvgIcon({ name, fill = Colors.blackColor, customsize, size, ...sides }: Props) {
  const usual = moderateScale(23.5)
  const height = customsize ? (sides.height ?? size) : usual
  const width = customsize ? (sides.width ?? size) : usual
  const path = find(icons, name)
  const letter = find(letters, name)
  if (!path && !letter) return <View style={{ height, width }} />
  return (
    <Svg height={height} width={width} viewBox="0 0 24 24">
      {path ? (
        <Path d={path} fill={fill} />
      ) : (
        <Text x={12} y={18} fontSize={17} textAnchor="middle" fill={fill}>
          {letter}
        </Text>
      )}
    </Svg>
  )
}
