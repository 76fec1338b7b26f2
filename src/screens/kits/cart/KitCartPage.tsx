/*
 * Shows a parent's kit cart through `CartPage` and takes lines out of it. `useCart` opens the cart
 * once, and both the payment and the change hook work on that same object. Its sum is in paise and
 * is divided for display, so 32438 reads "₹ 324.38".
 */
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { senderOfAccount } from '@/store'
import type { KitCartLine } from '../records'
import { KitHeader } from '../views/KitHeader'
import { CartPage } from './CartPage'
import { kitCart } from './carts'
import { RemoveLine } from './RemoveLine'
import { useCart } from './useCart'
import { useCartChange } from './useCartChange'
import { useParentPayment } from './useParentPayment'

/** The kits that a parent is about to order. */
export function KitCartPage({ navigation }: ParentScreen<'parentKitCheakOut'>) {
  const open = useCart(kitCart)
  const payment = useParentPayment(open, navigation)
  const { isChanging, change } = useCartChange(open)

  const remove = ({ id }: KitCartLine) =>
    change(async () => {
      // Fetched before the wait, as `loadCart` does too, so the sender belongs to the moment of
      // the press and not to that of the answer.
      const send = senderOfAccount()
      // A rejection leaves the function here: neither action below is sent, and the kit stays in
      // the stored cart.
      await Services.parentKitOrderKitCartParentDelete({ id })
      send({ type: 'REMOVE_FROM_CART_PARENT_IN_KIT', payload: { id } })
      send(kitCart.changed)
    })

  return (
    <CartPage
      header={<KitHeader isBack title="Kit Cart" onBack={navigation.goBack} />}
      open={open}
      total={`₹ ${open.total / 100}`}
      isChanging={isChanging}
      {...payment}
      renderLine={line => (
        <View style={styles.row}>
          <View style={styles.texts}>
            <Text kind="name">{line.kit_title}</Text>
            <Text kind="amount">{`₹ ${line.total_amount_with_gst ?? '--'}`}</Text>
          </View>
          <RemoveLine name={line.kit_title} onPress={() => remove(line)} />
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
})
