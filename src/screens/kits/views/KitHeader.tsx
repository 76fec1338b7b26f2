/*
 * Puts the cart button into the shop's header bar, with a count read live from the store.
 */
import { HeaderBar } from '@/components/headers/HeaderBar'
import { CartPress } from '@/components/headers/HeaderWithCart'
import { useStatusBarColor } from '@/components/headers/useStatusBarColor'
import { useStore } from '@/store'
import { kitCart, productCart } from '../cart/carts'

interface Props {
  title?: string
  isBack?: boolean
  onBack?: () => void
  isRightKit?: boolean
  onRightPress?: () => void
  /** The cart button counts the kits, not the products. */
  isTabSelect?: boolean
}

/** The bar of the parents' shop. */
export function KitHeader({ isRightKit, onRightPress, isTabSelect, ...bar }: Props) {
  // Counts the lines of the cart, not the pieces in them. Without `isTabSelect` it counts the
  // products.
  const count = useStore(state => (isTabSelect ? kitCart : productCart).linesIn(state).length)
  useStatusBarColor()
  return <HeaderBar {...bar}>{isRightKit && <CartPress count={count} onPress={onRightPress} />}</HeaderBar>
}
