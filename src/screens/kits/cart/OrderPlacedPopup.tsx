/*
 * Tells that an order was placed and offers a button that leads on.
 */
import { StyleSheet, View } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { SuccessTick } from '../views/SuccessTick'

/**
 * Holds no state, so `goTOcart` has to make the caller stop rendering it. `SchoolCartPage` passes
 * `checkOrders`, which does that and then opens the list of orders.
 */
export const OrderPlacedPopup = ({ goTOcart }: { goTOcart(): void }) => (
  <Dialog>
    <View style={styles.middle}>
      <SuccessTick size={100} />
      <Text kind="title">Order Placed</Text>
      <Text kind="body" tone="quiet" align="center">
        Your order has been placed successfully. You can see the status of the order at any time.
      </Text>
    </View>
    <SubmitButton title="Check Orders" onPr={goTOcart} />
  </Dialog>
)

const styles = StyleSheet.create({
  middle: { alignItems: 'center', gap: Space.medium, paddingTop: Space.medium },
})
