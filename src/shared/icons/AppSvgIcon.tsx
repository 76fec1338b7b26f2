import { View } from 'react-native'
import { Path, Svg } from '@/platform/svg'
import { Colors } from '@/shared/colors'
import { moderateScale } from '@/shared/frame'
import { type IconName, icons } from './icons'

interface Props {
  /** An `IconName`. Records of the service name icons too: one that isn't known draws nothing. */
  name?: IconName | (string & {})
  fill?: string
  /** Without it an icon has the usual size, whatever the other three say. */
  customsize?: boolean
  height?: number
  width?: number
  size?: number
}

export function AppSvgIcon({ name = '', fill = Colors.blackColor, customsize, size, ...sides }: Props) {
  const usual = moderateScale(23.5)
  const height = customsize ? (sides.height ?? size) : usual
  const width = customsize ? (sides.width ?? size) : usual
  if (!Object.hasOwn(icons, name)) return <View style={{ height, width }} />
  return (
    <Svg height={height} width={width} viewBox="0 0 24 24">
      <Path d={icons[name as IconName]} fill={fill} />
    </Svg>
  )
}
