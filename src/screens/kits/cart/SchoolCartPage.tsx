/*
 * Shows the school's cart through `CartPage` and lets the office change quantities, remove lines,
 * assign students and order. Line changes run through `useLineChanges`, whose `isBusy` holds back
 * both the order button and the assigning. Ordering runs through `useCartPayment`, which needs the
 * gateways that `useSchoolGateways` loads separately. A finished order raises a popup beside the
 * page, and its button leads to the orders.
 */
import { useEffect, useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { tell } from '@/components/blocks/notes'
import { Retry } from '@/components/blocks/Retry'
import { QuietButton } from '@/components/buttons/QuietButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { send } from '@/store'
import type { Id } from '@/store/records'
import { countOf, plainPrice } from '../prices'
import type { AssignedStudent, SchoolCartLine } from '../records'
import { IncreaseDecreaseItem } from '../views/IncreaseDecreaseItem'
import { ItemRow } from '../views/ItemRow'
import { VariantLines } from '../views/VariantLines'
import { CartPage } from './CartPage'
import { schoolCart } from './carts'
import { OrderPlacedPopup } from './OrderPlacedPopup'
import { RemoveLine } from './RemoveLine'
import { useSchoolGateways } from './schoolGateways'
import { useCart } from './useCart'
import { useCartPayment } from './useCartPayment'
import { useLineChanges } from './useLineChanges'

/** What the office is about to order for the school. */
export function SchoolCartPage({ navigation, route: { params } }: StaffScreen<'CheckOutPage'>) {
  const open = useCart(schoolCart)
  const changes = useLineChanges(open.reload)
  // Loaded apart from the cart, so it can fail alone. Its retry shows below the lines unless the
  // cart's own load failed too, which has a retry in the bar.
  const methods = useSchoolGateways()
  const [isPlaced, setPlaced] = useState(false)
  const checkOrders = () => {
    // Closes the popup before leaving, since it would still stand over this page if the page
    // stayed mounted. The cart is then marked as changed, because an order may have emptied it on
    // the service.
    setPlaced(false)
    send(schoolCart.changed)
    navigation.navigate('OrdersList', undefined, { pop: true })
  }
  const { isPaying, pay } = useCartPayment(open, {
    gateways: methods.gateways,
    // An order on delivery and an online payment end in the same popup; its button, not this
    // callback, leaves the page.
    ordered: () => setPlaced(true),
    paid: () => setPlaced(true),
    notOrdered: tell,
    openOrders: checkOrders,
    notPaid: tell,
  })

  // The service's lines don't tell whom they are for, so each list that comes back is kept here.
  const [assigned, setAssigned] = useState<Record<Id, AssignedStudent[] | undefined>>({})
  // Parameters are absent on a plain visit. When they come, their list is merged under its line's
  // id, so lists kept for other lines survive.
  useEffect(() => {
    if (params) setAssigned(old => ({ ...old, [params.id]: params.alreadySelected }))
  }, [params])

  const renderLine = (line: SchoolCartLine) => {
    // Looked up by id, not by position, so removing another line can't shift the students. Until a
    // list has come back this is undefined and the link below stays hidden.
    const alreadySelected = assigned[line.id]
    // Found by identity, which works because `CartPage` draws the very objects of `open.lines`; a
    // copied line would give -1.
    const index = open.lines.indexOf(line)
    return (
      <>
        <ItemRow
          pictures={line.product_images}
          name={line.product_title}
          end={<RemoveLine name={line.product_title} onPress={() => changes.remove(line)} />}
        >
          <VariantLines of={line.variant_option} />
          <Text kind="amount">{plainPrice(schoolCart.paiseOf(line))}</Text>
          <IncreaseDecreaseItem
            Quantity={countOf(line.qty)}
            minimumQty={countOf(line.max_qty)}
            onIncrease={() => changes.increaseDecreaseQuantity(line, 1)}
            onDecrease={() => changes.increaseDecreaseQuantity(line, -1)}
          />
        </ItemRow>
        {alreadySelected && (
          <Press
            hitSlop={12}
            onPress={() => navigation.navigate('ListAssignedStudents', { alreadySelected })}
          >
            <Text kind="label" tone="school">{`Assigned Students(${alreadySelected.length})`}</Text>
          </Press>
        )}
        {line.assign_student === 'yes' && (
          <QuietButton
            title="Assign Student"
            height={44}
            marginVertical={0}
            // The service has to know the quantity before it takes as many students.
            disabled={changes.isBusy}
            onPr={() => navigation.navigate('AssignStudentKits', { index, alreadySelected, item: line })}
          />
        )}
      </>
    )
  }

  return (
    <>
      <CartPage
        header={<HeaderWithCart isBack title="Checkout" onBack={navigation.goBack} />}
        open={open}
        renderLine={renderLine}
        caption="Summary"
        total={plainPrice(open.total)}
        button={{ title: 'Place Order', onPr: pay }}
        isChanging={changes.isBusy}
        isPaying={isPaying}
      >
        {!!methods.failure && !open.failure && (
          <Retry
            reason={`The ways to pay online could not be loaded.\n${methods.failure}`}
            onPress={methods.reload}
          />
        )}
      </CartPage>
      {isPlaced && <OrderPlacedPopup goTOcart={checkOrders} />}
    </>
  )
}
