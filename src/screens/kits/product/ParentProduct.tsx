/*
 * Sets up ProductDetail for a parent: it loads the product by the id from the route and supplies
 * the parents' header, product cart, store call and least quantity.
 */
import type { ParentScreen } from '@/app/routes'
import { isFilled } from '@/components/blocks/isFilled'
import { useStored } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import { price } from '@/shared/money'
import { productCart } from '../cart/carts'
import { paiseIn, plainPrice } from '../prices'
import type { ShopProduct } from '../records'
import { useFlagOnFocus } from '../shop/useCartRefresh'
import { KitHeader } from '../views/KitHeader'
import { ProductDetail } from './ProductDetail'

/** A product as a parent sees it: the price is that of all pieces. */
export function ParentProduct({ navigation, route }: ParentScreen<'addToCart'>) {
  const id = route.params.item.product_id
  const record = useStored<ShopProduct>(Services.parentKitOrderProductShow, { id }, { when: 'focus' })
  useFlagOnFocus('parent')
  const goToCart = () => navigation.navigate('cheakOutPage', undefined, { pop: true })
  // The price line multiplies in paise: 3 pieces at '99.50' give 29,850 and read ₹298.5. paiseIn
  // would turn a missing price into 0, so that case is caught first and written by
  // price(undefined) instead of as ₹0.
  return (
    <ProductDetail
      header={
        <KitHeader isBack isRightKit title="Add To Cart" onBack={navigation.goBack} onRightPress={goToCart} />
      }
      record={record}
      leastOf={product => product.min_quantity}
      priceLine={(unitPrice, qty) =>
        isFilled(unitPrice) ? plainPrice(qty * paiseIn(unitPrice)) : price(undefined)
      }
      cart={productCart}
      store={Services.parentKitOrderCartDetailStore}
      goToCart={goToCart}
    />
  )
}
