/*
 * Loads a kit, lets the parent choose a variant for the products that have some, and puts the
 * whole kit into the kit cart. The choices live in one record keyed by position; the total shown
 * and the order sent are both worked out from it. Processing checks the choices first, then asks
 * whether the cart may be changed, and only then stores the order; success leads to the cart.
 */
import { useState } from 'react'
import type { ParentScreen } from '@/app/routes'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { PickerField } from '@/components/blocks/PickerField'
import { Awaited } from '@/components/blocks/Retry'
import { useAction } from '@/components/blocks/useAction'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { money, price } from '@/shared/money'
import { listOf } from '@/shared/replies'
import { useStore } from '@/store'
import { kitCart } from '../cart/carts'
import { addTo, mayChangeCart } from '../cart/changeCart'
import { type KitChoices, kitItemPrice, kitTotal } from '../prices'
import type { KitDetail, KitItem } from '../records'
import { useFlagOnFocus } from '../shop/useCartRefresh'
import { HTMLWithSeeMore } from '../views/HTMLWithSeeMore'
import { ItemRow } from '../views/ItemRow'
import { KitHeader } from '../views/KitHeader'
import { SizeChart } from '../views/SizeChart'
import { TotalBar } from '../views/TotalBar'

const hasOptions = (item: KitItem) => listOf(item.variant_option_data).length > 0

/** A kit is ordered whole; the parent only chooses the sizes of its products. */
export function KitContents({ navigation, route }: ParentScreen<'kitNameList'>) {
  const record = useStored<KitDetail>(Services.parentKitOrderGetProductKitDetail, {
    id: route.params.item.product_kit_id,
  })
  const student_id = useStore(state => state.UserReducer.userData.student_id)
  // Keyed by position and not by product_id, so that two entries of the same product can have
  // different variants.
  const [chosen, setChosen] = useState<KitChoices>({})
  const { run } = useAction()
  useFlagOnFocus('parent')

  const kit = record.data
  // Gives an empty list until the kit has loaded, so the lines below need no check of their own.
  const items = listOf(kit?.product_kit_data)
  // kitTotal returns paise and money gets rupees: 28,600 becomes 286. A product whose variant is
  // still open counts with its own selling_price, so the total can change with a choice.
  const total = items.length > 0 ? money(kitTotal(items, chosen) / 100) : 0
  const goToCart = () => navigation.navigate('parentKitCheakOut', undefined, { pop: true })

  const processOrder = async ({ product_kit_id: kit_id, kit_number }: KitDetail) => {
    // The index must be that of the full list, since chosen is keyed by it. Products without
    // options never hold up the order.
    const undecided = items.filter((item, at) => hasOptions(item) && !chosen[at])
    for (const _item of undecided) alert('Please Select Variant')
    if (undecided.length > 0) return
    if (!(await mayChangeCart(kitCart))) return
    // Products without options are sent as well, with an empty variation_id. JSON.stringify leaves
    // out keys that are undefined, so null keeps quantity and price in the line. The price is that
    // of one piece before tax, and 1 for an option priced 0.
    const lines = items.map((item, at) => ({
      variation_id: chosen[at]?.id ?? '',
      quantity: item.quantity ?? null,
      product_id: item.product_id,
      price: kitItemPrice(item, chosen[at]) ?? null,
    }))
    // The lines travel as one JSON text. total_amount is the very value that the screen shows, tax
    // included.
    const fields = { student_id, kit_id, order_data: JSON.stringify(lines), total_amount: total, kit_number }
    return run(() => addTo(kitCart, () => Services.parentKitOrderKitCartDetailStore(fields)), {
      creates: true,
      leave: true,
      ok: goToCart,
    })
  }

  // The header stays usable while the kit is loading or has failed. Only products with options get
  // a card, though the count above names all of them; mapping the full list without filtering it
  // first keeps each position equal to the key in chosen.
  return (
    <Page>
      <KitHeader
        isBack
        isRightKit
        isTabSelect
        title={kit?.title}
        onBack={navigation.goBack}
        onRightPress={goToCart}
      />
      {kit ? (
        <>
          <Column>
            <Card>
              <ItemRow pictures={kit.product_kit_images} name={`No. of Product : ${items.length}`}>
                <Text kind="amount" tone="school">
                  {price(total)}
                </Text>
              </ItemRow>
              <HTMLWithSeeMore html={kit.description} wordLimit={15} />
            </Card>
            {items.map(
              (item, at) =>
                hasOptions(item) && (
                  // biome-ignore lint/suspicious/noArrayIndexKey: a kit may hold a product twice
                  <Card key={at}>
                    <ItemRow pictures={item.product_images} name={item.product_name}>
                      <PickerField
                        placeholder="Select Variants"
                        options={listOf(item.variant_option_data)}
                        value={chosen[at]?.id}
                        onPick={option => setChosen(old => ({ ...old, [at]: option }))}
                      />
                      <SizeChart sizeChartStatus={item.size_chart_status} sizeChartUrl={item.size_chart} />
                    </ItemRow>
                  </Card>
                ),
            )}
          </Column>
          <TotalBar caption="Total" total={price(total)}>
            <SubmitButton
              title="Process Order"
              disabled={items.length === 0}
              onPr={() => processOrder(kit)}
            />
          </TotalBar>
        </>
      ) : (
        <Awaited record={record} />
      )}
    </Page>
  )
}
