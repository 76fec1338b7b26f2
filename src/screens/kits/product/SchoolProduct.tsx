/*
 * Sets up ProductDetail for the office, with the school's cart, header and service calls. It
 * differs from the parents' side in that the least quantity comes from the product's quantity
 * field, and the price line does not grow with the number of pieces chosen.
 */
import type { StaffScreen } from '@/app/routes'
import { useStored } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import { price } from '@/shared/money'
import { schoolCart } from '../cart/carts'
import type { ShopProduct } from '../records'
import { SchoolShopHeader } from '../views/SchoolShopHeader'
import { ProductDetail } from './ProductDetail'

/** A product as the office sees it: the price is that of one piece. */
export function SchoolProduct({ navigation, route }: StaffScreen<'AddProductToCart'>) {
  const id = route.params.item.product_id
  const record = useStored<ShopProduct>(Services.productShowAdmin, { id }, { when: 'focus' })
  return (
    <ProductDetail
      header={<SchoolShopHeader isOrder title="Add To Cart" navigation={navigation} />}
      record={record}
      leastOf={product => product.quantity}
      priceLine={price}
      cart={schoolCart}
      store={Services.cartDetailStoreAdmin}
      goToCart={() => navigation.navigate('CheckOutPage', undefined, { pop: true })}
    />
  )
}
