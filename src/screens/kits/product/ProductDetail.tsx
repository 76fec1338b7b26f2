/*
 * Shows one product with its pictures, price, quantity and options, and puts the choice into the
 * cart its caller names. Only the raw picks are state; choiceOf works out quantity, option and
 * unit price from them and the product on each render. The add step takes that same choice through
 * objectionTo, the cart check and the store call. On success it fills the state that opens the
 * popup.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, Vibration, View } from 'react-native'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { Footer } from '@/components/blocks/Footer'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { Awaited, Retry } from '@/components/blocks/Retry'
import { useAction } from '@/components/blocks/useAction'
import type { RecordState } from '@/components/blocks/useRecord'
import { useReturn } from '@/components/blocks/useReturn'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SubmitButtonWithLoader } from '@/components/buttons/SubmitButtonWithLoader'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import type { Params } from '@/services'
import { Colors } from '@/shared/colors'
import type { Amount } from '@/shared/money'
import { Space } from '@/shared/space'
import type { Cart } from '../cart/carts'
import { addTo, mayChangeCart } from '../cart/changeCart'
import { countOf, paiseIn, rangeOf } from '../prices'
import { firstPicture, type ShopProduct } from '../records'
import { CommonReadMore } from '../views/CommonReadMore'
import { IncreaseDecreaseItem } from '../views/IncreaseDecreaseItem'
import { type AddedItemInfo, AddedToCartPopup } from './AddedToCartPopup'
import { ProductOptions } from './ProductOptions'
import { ProductPictures } from './ProductPictures'
import { cartFieldsOf, choiceOf, objectionTo, type Picks } from './productChoice'

interface Props {
  header: ReactNode
  record: RecordState<ShopProduct>
  /** The least that may be ordered. */
  leastOf(product: ShopProduct): Amount
  /** How the price is written, once that of one piece is known. */
  priceLine(unitPrice: Amount, qty: number): string
  cart: Pick<Cart, 'name' | 'changed'>
  /** Puts it into that cart. */
  store(fields: Params): Promise<unknown>
  goToCart(): void
}

/** A product with its choices, on either side. Each return to it begins the choice anew. */
export function ProductDetail({ header, record, leastOf, priceLine, cart, store, goToCart }: Props) {
  const [picks, setPicks] = useState<Picks>({})
  // A copy of what was added, so the popup keeps its figures when the picks change behind it.
  const [added, setAdded] = useState<AddedItemInfo>()
  const { busy, run } = useAction()
  useReturn(() => setPicks({}))

  const product = record.data
  // Hooks have to run in the same order on each render, so those above must stay ahead of this
  // early return.
  if (!product)
    return (
      <Page>
        {header}
        <Awaited record={record} />
      </Page>
    )

  // A least quantity that is missing or no number counts 0. The quantity then starts at 0, and
  // objectionTo asks for one before anything is added.
  const least = countOf(leastOf(product))
  const choice = choiceOf(product, picks, least)
  const { qty, option, unitPrice } = choice
  // Until this holds, the price range stands in for the price and the button is grey. It can still
  // be pressed, so that the parent or the office is told what is missing.
  const isChosen = product.has_variant === 'no' || Boolean(option)
  const range = rangeOf(product)?.map(bound => `₹ ${bound}`)
  // Works on the latest picks, so quick presses all count. With a least of 5 and no quantity
  // picked yet, a step up gives 6. The lower limit is not kept here but handed to
  // IncreaseDecreaseItem as minimumQty.
  const step = (by: number) => setPicks(old => ({ ...old, qty: (old.qty ?? least) + by }))

  const add = async () => {
    // Checked before mayChangeCart, so an incomplete choice asks nothing about the cart.
    const objection = objectionTo(product, choice)
    if (objection) return alert(objection)
    if (!(await mayChangeCart(cart))) return
    return run(() => addTo(cart, () => store(cartFieldsOf(product, choice))), {
      creates: true,
      leave: true,
      ok() {
        Vibration.vibrate()
        // Only the quantity goes back to the least; the option stays chosen. The qty used below is
        // still the one that was sent, because this function keeps the values of the render it
        // came from.
        setPicks(old => ({ ...old, qty: undefined }))
        // The subtotal is reckoned in paise and divided at the end: 3 pieces at '99.50' are 29,850
        // paise, so 298.5. A price that is missing or 0 is shown from '0.00'.
        setAdded({
          name: product.title,
          productPrice: paiseIn(unitPrice) ? unitPrice : '0.00',
          quantity: qty,
          totalPrice: (qty * paiseIn(unitPrice)) / 100,
          url: firstPicture(product.product_images),
        })
      },
    })
  }

  // A failed reload leaves the product on the screen, with the retry above it.
  return (
    <Page>
      {header}
      <Column>
        {!!record.failure && <Retry reason={record.failure} onPress={record.reload} />}
        <Card>
          <ProductPictures product={product} />
          <Text kind="title">{product.title}</Text>
          <View style={styles.price}>
            <Text kind="title" tone="school">
              {isChosen ? priceLine(unitPrice, qty) : range?.join(' - ')}
            </Text>
            <IncreaseDecreaseItem
              Quantity={qty}
              minimumQty={least}
              onIncrease={() => step(1)}
              onDecrease={() => step(-1)}
            />
          </View>
          <ProductOptions product={product} choice={choice} onChange={setPicks} />
          {isFilled(product.description) && (
            <>
              <Text kind="heading">Description</Text>
              <CommonReadMore htmlString={product.description} />
            </>
          )}
        </Card>
      </Column>
      <Footer>
        {busy ? (
          <SubmitButtonWithLoader backgroundColor={Colors.offColor} />
        ) : (
          <SubmitButton
            title="Add To Cart"
            backgroundColor={isChosen ? undefined : Colors.offColor}
            onPr={add}
          />
        )}
      </Footer>
      {added && (
        <AddedToCartPopup
          data={added}
          closeModal={() => setAdded(undefined)}
          goTOcart={() => {
            // Closed before leaving, so that it is not still open when the user comes back.
            setAdded(undefined)
            goToCart()
          }}
        />
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  price: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.small,
  },
})
