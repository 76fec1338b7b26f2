/*
 * Shows the parents' shop as two separately paged lists, of kits and of products, with one of them
 * on screen at a time. `useShopTabs` decides which, and the same choice selects the cart that the
 * header counts and opens. A press on a card hands the whole record to the next screen as a param.
 * The two lists, the shop settings and the carts load independently, so a single retry has to
 * reach all of them.
 */
import { useCallback } from 'react'
import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { CommonPlusWithMenu } from '@/components/buttons/CommonPlusWithMenu'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { price } from '@/shared/money'
import { nameFormater } from '@/shared/text'
import { send } from '@/store'
import { kitCart } from '../cart/carts'
import type { ShopKit, ShopProduct } from '../records'
import { CommonReadMore } from '../views/CommonReadMore'
import { ItemRow } from '../views/ItemRow'
import { KitHeader } from '../views/KitHeader'
import { ProductComponent } from './ProductComponent'
import { useCartRefresh } from './useCartRefresh'
import { useShopTabs } from './useShopTabs'

const menu = [{ name: 'Orders', navigation: 'OrderList' }] as const
const shortened = (html?: string | null) => nameFormater(html, 100)

/** The parents' shop: whole kits and single products. */
export function KitOrdering({ navigation }: ParentScreen<'kitOrdering'>) {
  useCartRefresh('parent')
  const products = usePagedList<ShopProduct>(Services.parentKitOrderProductTableData, {
    id: product => product.product_id,
    when: 'focus',
  })
  const kits = usePagedList<ShopKit>(Services.parentKitOrderGetProductKitTableData, {
    id: kit => kit.product_kit_id,
    when: 'focus',
  })
  // Until the settings answer, `isKitTab` is false and the products are shown without tabs.
  const { hasSwitch, isKitTab, choose, ask } = useShopTabs()
  // True while both lists are without rows and neither has failed, which hides the tabs. If the
  // products are empty but the kits failed, it is false, so the tab with the failure can still be
  // reached.
  const isBare = [products, kits].every(({ rows, failure }) => rows.length === 0 && !failure)
  // What kept one list away has usually kept the rest of the shop away too.
  const retry = () => {
    // A list without a failure is left as it is.
    for (const list of [products, kits]) if (list.failure) list.retry()
    if (!hasSwitch) ask()
    // The badge needs fresh carts too: the test of the retry expects it to count 1 after a single
    // press.
    send(kitCart.changed)
  }

  const renderKit = useCallback(
    (item: ShopKit) => (
      <RowCard onPress={() => navigation.navigate('kitNameList', { item })}>
        <ItemRow pictures={item.product_images} name={item.title}>
          <Text kind="detail">{`No. of Product: ${item.product_count ?? '--'}`}</Text>
          <Text kind="amount" tone="school">
            {price(item.total_amount)}
          </Text>
        </ItemRow>
        <CommonReadMore htmlString={shortened(item.description)} />
      </RowCard>
    ),
    [navigation],
  )
  // Only the card gets the shortened description. The navigation passes the untouched `item`, so
  // the product's page has the full text.
  const renderProduct = useCallback(
    (item: ShopProduct) => (
      <ProductComponent
        item={{ ...item, description: shortened(item.description) }}
        onPress={() => navigation.navigate('addToCart', { item })}
      />
    ),
    [navigation],
  )

  // The different keys make React mount a new list on a change of tab instead of turning one
  // column into two. The shared `retry` comes after the spread, so it replaces the list's own.
  // `pop` goes back to a cart that is already open in the stack rather than putting a second one
  // on top.
  return (
    <Page>
      <KitHeader
        isBack
        isRightKit
        title="Kit Ordering"
        isTabSelect={isKitTab}
        onBack={navigation.goBack}
        onRightPress={() =>
          navigation.navigate(isKitTab ? 'parentKitCheakOut' : 'cheakOutPage', undefined, { pop: true })
        }
      />
      {hasSwitch && !isBare && (
        <TopTabs text1="Kit" text2="Products" isTabSelect={isKitTab} onSelectTab={tab => choose(tab === 1)} />
      )}
      {isKitTab ? (
        <PagedList key="kits" list={{ ...kits, retry }} renderRow={renderKit} />
      ) : (
        <PagedList key="products" list={{ ...products, retry }} columns={2} renderRow={renderProduct} />
      )}
      <CommonPlusWithMenu menu={menu} navigation={navigation} />
    </Page>
  )
}
