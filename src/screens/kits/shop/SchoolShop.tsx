/*
 * Shows the office the products it can order for the school, as a paged grid of two columns. A
 * press on a card opens the product's page, and the header leads to the cart and the orders. While
 * it is mounted, the screen also keeps the school's cart loaded through `useCartRefresh`.
 */
import { useCallback } from 'react'
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRecord } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import { capitalizeFirstLetter } from '@/shared/text'
import { loadSchoolGateways } from '../cart/schoolGateways'
import type { ShopProduct } from '../records'
import { SchoolShopHeader } from '../views/SchoolShopHeader'
import { ProductComponent } from './ProductComponent'
import { useCartRefresh } from './useCartRefresh'

/** What the office can order for the school. */
export function SchoolShop({ navigation }: StaffScreen<'KitOrderList'>) {
  // `'school'` picks the flag and the one cart of this side; the parents' carts are not touched.
  useCartRefresh('school')
  const products = usePagedList<ShopProduct>(Services.productTableListDataAdmin, {
    id: product => product.product_id,
    when: 'focus',
  })
  // Ready for the checkout, which asks again and tells of a failure.
  useRecord(loadSchoolGateways, { when: 'focus' })

  // The capital is put on a copy for the card, with a missing title as an empty text. The
  // product's page receives the record as it came.
  const renderProduct = useCallback(
    (item: ShopProduct) => (
      <ProductComponent
        item={{ ...item, title: capitalizeFirstLetter(item.title ?? '') }}
        onPress={() => navigation.navigate('AddProductToCart', { item })}
      />
    ),
    [navigation],
  )
  return (
    <Page>
      <SchoolShopHeader isOrder title="Kit Ordering" navigation={navigation} />
      <PagedList list={products} columns={2} renderRow={renderProduct} />
    </Page>
  )
}
