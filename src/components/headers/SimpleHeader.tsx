/*
 * Builds a bar with at most a bell, two settings controls and a menu beside the title. It passes
 * its flags to the same HeaderBar as the richer bars, and shares its bell with HeaderWithCart.
 */
import type { ViewStyle } from 'react-native'
import { inkOf } from '@/shared/colors'
import { textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { SettingsPress } from './Header'
import { HeaderBar } from './HeaderBar'
import { IconPress } from './IconPress'
import { type MenuItem, OverflowMenu } from './OverflowMenu'
import { useStatusBarColor } from './useStatusBarColor'

/**
 * Doesn't extend ViewStyle, unlike the properties of the other two bars, so only the title's
 * wrapper can be restyled, through ST.
 */
interface Props<Item extends MenuItem> {
  title?: string
  isBack?: boolean
  onBack?: () => void
  ST?: ViewStyle
  isRight?: boolean
  onRightPress?: () => void
  isSetting?: boolean
  onSetting?: () => void
  /**
   * Shows the same settings icon as isSetting but calls onStats; with both flags set, two such
   * icons appear.
   */
  isVisible?: boolean
  onStats?: () => void
  isMenu?: boolean
  menuData?: Item[]
  onMenu?: (row: Item) => void
}

/** The plainest bar: its menu shows only when it has entries. */
export function SimpleHeader<Item extends MenuItem>(props: Props<Item>) {
  // The default makes the length check below work for a screen whose entries haven't arrived yet:
  // the dots stay hidden until there is a row.
  const { title, isBack, onBack, menuData = [] } = props
  useStatusBarColor()
  return (
    <HeaderBar {...{ title, isBack, onBack }} titleStyle={props.ST}>
      {props.isRight && <AlertsPress onPress={props.onRightPress} />}
      {props.isSetting && <SettingsPress onPress={props.onSetting} />}
      {props.isVisible && <SettingsPress onPress={props.onStats} />}
      {props.isMenu && menuData.length > 0 && <OverflowMenu rows={menuData} onPick={props.onMenu} />}
    </HeaderBar>
  )
}

/**
 * This bell has no unread badge; the one in Header does. The ink is asked for at each render.
 */
export const AlertsPress = ({ onPress }: { onPress?: () => void }) => (
  <IconPress name="Alerts" onPress={onPress}>
    <AppSvgIcon name="bellX" customsize size={textH(2.5)} fill={inkOf()} />
  </IconPress>
)
