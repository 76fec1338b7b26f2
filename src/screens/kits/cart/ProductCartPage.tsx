/*
 * Shows a parent's product cart through `CartPage`, with a stepper and a bin on every line. A
 * change goes to the service by way of `change`, and the stored lines aren't touched here
 * beforehand. The stepper is therefore disabled during a change, during a load and after a failed
 * one.
 */
import type { ParentScreen } from '@/app/routes'
import { isFilled } from '@/components/blocks/isFilled'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { price } from '@/shared/money'
import { send } from '@/store'
import { countOf, plainPrice } from '../prices'
import type { ProductCartLine } from '../records'
import { IncreaseDecreaseItem } from '../views/IncreaseDecreaseItem'
import { ItemRow } from '../views/ItemRow'
import { KitHeader } from '../views/KitHeader'
import { CartPage } from './CartPage'
import { productCart } from './carts'
import { RemoveLine } from './RemoveLine'
import { useCart } from './useCart'
import { useCartChange } from './useCartChange'
import { useParentPayment } from './useParentPayment'

/** The products that a parent is about to order. */
export function ProductCartPage({ navigation }: ParentScreen<'cheakOutPage'>) {
  const open = useCart(productCart)
  const payment = useParentPayment(open, navigation)
  const { isChanging, change } = useCartChange(open)

  // Sends the new quantity itself, not a step. Two presses worked out from the same shown quantity
  // would both send the same number, which is why the stepper has to wait.
  const setQuantity = ({ id }: ProductCartLine, qty: number) =>
    change(() => Services.parentKitOrderCartDetailUpdate({ qty, id }), { loader: false })
  const decrease = (line: ProductCartLine) => {
    const qty = countOf(line.qty)
    // With 2 in the cart and a minimum of 2, the alert names 2 and the update still goes out with
    // 2; with 3 it goes out with 2 and no alert.
    const isLowest = qty <= countOf(line.min_quantity)
    if (isLowest) alert(`Cannot select less than ${qty}`)
    setQuantity(line, isLowest ? qty : qty - 1)
  }
  // The reload is asked for after the service has taken the line out; a rejection skips it.
  const remove = ({ id }: ProductCartLine) =>
    change(() => Services.parentKitOrderCartDetailDestory({ id }).then(() => send(productCart.changed)))

  return (
    <CartPage
      header={<KitHeader isBack title="Checkout" onBack={navigation.goBack} />}
      open={open}
      total={plainPrice(open.total)}
      isChanging={isChanging}
      {...payment}
      renderLine={line => (
        <ItemRow
          pictures={line.product_images}
          name={line.product_title}
          end={<RemoveLine name={line.product_title} onPress={() => remove(line)} />}
        >
          {isFilled(line.variant_name) && <Text kind="detail">{`Variant: ${line.variant_name}`}</Text>}
          <Text kind="amount">{price(line.total_amount)}</Text>
          <IncreaseDecreaseItem
            Quantity={countOf(line.qty)}
            disabled={isChanging || open.isLoading || Boolean(open.failure)}
            onIncrease={() => setQuantity(line, countOf(line.qty) + 1)}
            onDecrease={() => decrease(line)}
          />
        </ItemRow>
      )}
    />
  )
}
