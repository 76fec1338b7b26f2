/*
 * Builds a title bar from flags, as Header does, but with controls for a cart, an order list and a
 * worded scan button. HeaderBar lays out the title, and each flag adds one control to its right.
 * The cart control is split in two: one part reads the count from the store, the other only draws
 * it, so it can serve another cart as well. Settings, alerts and menu controls are borrowed from
 * the sibling bars, which must not import this module in return.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ownStyle } from '@/components/base/options'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { frame, moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { useStore } from '@/store'
import { SettingsPress } from './Header'
import { HeaderBar } from './HeaderBar'
import { IconPress } from './IconPress'
import { type MenuItem, OverflowMenu } from './OverflowMenu'
import { AlertsPress } from './SimpleHeader'
import { useStatusBarColor } from './useStatusBarColor'

/** Too narrow for a title and the words of a button beside it. */
const isNarrow = frame.width < 360

/**
 * The frame's width is compared once, when the module loads: at 359 the orders button shows its
 * icon alone, at 360 its words too. Its accessible name stays "My Orders" in both cases.
 */
interface Props<Item extends MenuItem> extends ViewStyle {
  title?: string
  isBack?: boolean
  onBack?: () => void
  ST?: ViewStyle
  /** Gives the back mark the kit shop's own colour. */
  ck?: boolean
  isRight?: boolean
  /**
   * Shared by the bell, the scan button and the cart, so a screen that shows two of them gets the
   * same call from both.
   */
  onRightPress?: () => void
  isRightCtom?: boolean
  /**
   * Only the scan button of isRightCtom reads this; without it the button shows its words alone.
   */
  iconName?: string
  isOrder?: boolean
  /**
   * Asks only for the one route the orders button opens. It is optional, and without it a press on
   * that button does nothing.
   */
  navigation?: { navigate(route: 'OrdersList'): void }
  isRightKit?: boolean
  isSetting?: boolean
  onSetting?: () => void
  isVisible?: boolean
  onStats?: () => void
  /**
   * Unlike SimpleHeader, this bar shows the dots even when menuData is missing or empty; the menu
   * then opens without rows.
   */
  isMenu?: boolean
  menuData?: Item[]
  onMenu?: (row: Item) => void
}

/** The bar of the kit shop and of the forms: it can show the shop's cart and its orders. */
export function HeaderWithCart<Item extends MenuItem>(props: Props<Item>) {
  const { title, isBack, onBack, onRightPress } = props
  const color = inkOf()
  useStatusBarColor()
  return (
    <HeaderBar
      {...{ title, isBack, onBack }}
      backColor={props.ck ? Colors.violet : undefined}
      titleStyle={props.ST}
      style={ownStyle(props)}
    >
      {props.isRight && <AlertsPress onPress={onRightPress} />}
      {props.isRightCtom && (
        <Press fade={0.8} style={styles.scan} onPress={onRightPress}>
          <Text kind="label" style={{ color }}>
            Scan QR
          </Text>
          {props.iconName && <AppSvgIcon name={props.iconName} fill={color} />}
        </Press>
      )}
      {props.isOrder && (
        <Press
          name="My Orders"
          style={[styles.orders, { borderColor: color }]}
          onPress={() => props.navigation?.navigate('OrdersList')}
        >
          <AppSvgIcon name="Orders" customsize size={moderateScale(20)} fill={color} />
          {!isNarrow && (
            <Text kind="label" style={{ color }}>
              My Orders
            </Text>
          )}
        </Press>
      )}
      {props.isRightKit && <SchoolCartPress onPress={onRightPress} />}
      {props.isSetting && <SettingsPress onPress={props.onSetting} />}
      {props.isVisible && <SettingsPress onPress={props.onStats} />}
      {props.isMenu && <OverflowMenu rows={props.menuData} onPick={props.onMenu} />}
    </HeaderBar>
  )
}

/**
 * Ties CartPress to the kit shop's cart, and is mounted only with isRightKit, so other bars don't
 * read that part of the store.
 */
function SchoolCartPress({ onPress }: { onPress?: () => void }) {
  // Counts the entries of the cart, not the quantities within them.
  const count = useStore(state => state.KitOrderingReducer.productsInCart.length)
  return <CartPress count={count} onPress={onPress} />
}

/** The way to a cart, with the number of its lines. */
export function CartPress({ count, onPress }: { count: number; onPress?: () => void }) {
  // The icon and its ring take this ink, while the count has its own ground in the theme colour.
  // The count appears from 1 upwards and isn't capped, so 12 reads "12", where Couter would show
  // "10+". Comparing with zero matters: a bare count && would leave a 0 outside a Text, which
  // React Native rejects.
  const color = inkOf()
  return (
    <IconPress name="Cart" onPress={onPress}>
      <View style={[styles.kit, { borderColor: color }]}>
        <AppSvgIcon name="kit" customsize size={moderateScale(20)} fill={color} />
      </View>
      {count > 0 && (
        <View pointerEvents="none" style={[styles.count, { backgroundColor: Colors.themeColor }]}>
          <Text kind="caption" tone="onSchool" style={styles.countText}>
            {count}
          </Text>
        </View>
      )}
    </IconPress>
  )
}

/**
 * The orders pill and the cart's ring share the height moderateScale(35), so they line up when
 * both are shown. The count has a minimum width rather than a fixed one, which lets it grow with
 * its digits.
 */
const styles = StyleSheet.create({
  scan: { flexDirection: 'row', alignItems: 'center', gap: Space.tiny, minHeight: 36 },
  orders: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.tiny,
    height: moderateScale(35),
    marginRight: Space.small,
    paddingHorizontal: Space.small,
    borderWidth: 1,
    borderRadius: Radius.round,
  },
  kit: {
    width: moderateScale(35),
    height: moderateScale(35),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Radius.round,
  },
  count: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: moderateScale(20),
    height: moderateScale(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.round,
  },
  countText: { fontFamily: Fonts.Medium },
})
