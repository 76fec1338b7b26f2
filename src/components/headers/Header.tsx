/*
 * Builds a screen's top bar by turning boolean flags into a row of icon controls inside HeaderBar.
 * The flags are independent, and the controls stand in the order of the JSX, whatever order the
 * screen names them in. Several controls share a callback, so a screen that switches on two of
 * them can't tell from the call which was pressed. Data comes in through the properties, except
 * for the unread count on the bell, which is read from the store.
 */
import type { ReactNode } from 'react'
import { ActivityIndicator, View, type ViewStyle } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { ownStyle } from '@/components/base/options'
import { inkOf } from '@/shared/colors'
import { moderateScale, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { useStore } from '@/store'
import { Couter } from './Couter'
import { HeaderBar } from './HeaderBar'
import { IconPress } from './IconPress'
import { type MenuItem, OverflowMenu } from './OverflowMenu'
import { ScanQRButton } from './ScanQRButton'
import { useStatusBarColor } from './useStatusBarColor'

/**
 * The style entries of ViewStyle and the bar's own switches live in one flat object, and ownStyle
 * is given all of it. A new property must therefore not take the name of a style entry.
 */
export interface HeaderProps<Item extends MenuItem = MenuItem> extends ViewStyle {
  title?: string
  isBack?: boolean
  onBack?: () => void
  /** Laid over the wrapper of the title. */
  ST?: ViewStyle
  /**
   * Goes into the slot above the row of controls, not in among them.
   */
  rightComponent?: ReactNode
  showDownloadButton?: boolean
  /**
   * Swaps the download icon for a spinner and disables the control, so it matters only together
   * with showDownloadButton.
   */
  downloadStarted?: boolean
  download?: () => void
  /** Ends the screen's selection. */
  isSelection?: boolean
  /**
   * Serves two controls: the cross that ends a selection (isSelection) and the settings icon
   * switched on by isVisible.
   */
  onStats?: () => void
  isRight?: boolean
  /**
   * Doubles as the control's accessible name, except for the default "bellX", which is announced
   * as "Alerts" and is the one icon that carries the unread badge.
   */
  rightIcon?: string
  /**
   * Shared by the controls of isRight, isQR and isRightCtom.
   */
  onRightPress?: () => void
  isQR?: boolean
  myQr?: boolean
  showMyQr?: () => void
  isRightCtom?: boolean
  isSetting?: boolean
  onSetting?: () => void
  isVisible?: boolean
  isMenu?: boolean
  menuData?: Item[]
  onMenu?: (row: Item) => void
}

/** The bar of most screens: the way back, the title, and the controls that the screen switches on. */
export function Header<Item extends MenuItem>(props: HeaderProps<Item>) {
  const { title, isBack, onBack, ST, rightComponent, rightIcon = 'bellX', onRightPress, onStats } = props
  const color = inkOf()
  useStatusBarColor()
  return (
    <HeaderBar {...{ title, isBack, onBack }} titleStyle={ST} above={rightComponent} style={ownStyle(props)}>
      {props.showDownloadButton && (
        <IconPress name="Download" disabled={props.downloadStarted} onPress={props.download}>
          {props.downloadStarted ? (
            <ActivityIndicator size="small" color={color} />
          ) : (
            <Glyph name="download" size={textH(2.7)} />
          )}
        </IconPress>
      )}
      {props.isSelection && (
        <IconPress name="End selection" onPress={onStats}>
          <Glyph name="close" size={textH(3)} />
        </IconPress>
      )}
      {props.isRight && (
        <IconPress name={rightIcon === 'bellX' ? 'Alerts' : rightIcon} onPress={onRightPress}>
          <AppSvgIcon name={rightIcon} customsize size={textH(2.5)} fill={color} />
          {rightIcon === 'bellX' && <UnreadAlerts />}
        </IconPress>
      )}
      {props.isQR && <ScanQRButton onPress={onRightPress} />}
      {props.myQr && (
        <IconPress name="My QR code" onPress={props.showMyQr}>
          <AppSvgIcon name="QrCode" customsize size={moderateScale(20)} fill={color} />
        </IconPress>
      )}
      {props.isRightCtom && (
        <IconPress name="Close" onPress={onRightPress}>
          <AppSvgIcon name="Closex" customsize size={moderateScale(20)} fill={color} />
        </IconPress>
      )}
      {props.isSetting && <SettingsPress onPress={props.onSetting} />}
      {props.isVisible && <SettingsPress onPress={onStats} />}
      {props.isMenu && <OverflowMenu rows={props.menuData} onPick={props.onMenu} />}
    </HeaderBar>
  )
}

export const SettingsPress = ({ onPress }: { onPress?: () => void }) => (
  <IconPress name="Settings" onPress={onPress}>
    <Glyph name="settings" size={textH(2.7)} />
  </IconPress>
)

/**
 * Kept apart from Header so that the store's count is read only while the bell is shown. The badge
 * takes no touches, which leaves a press on it to the bell beneath.
 */
function UnreadAlerts() {
  const count = useStore(state => state.CommonCMPTReducer.instaCounters)
  // Written as a negated comparison so that undefined and NaN end here as well as zero; count <= 0
  // would let both through.
  if (!(count > 0)) return null
  return (
    <View pointerEvents="none" style={{ position: 'absolute', top: 12, left: 6 }}>
      <Couter cnt={count} />
    </View>
  )
}
