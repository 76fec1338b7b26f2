/*
 * Confirms in a dialog what has just gone into a cart and offers the way there. It keeps no state:
 * the caller shows it by rendering it, and has to take it away again in both callbacks.
 */
import { StyleSheet, View } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { SheetHead } from '@/components/base/SheetHead'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { type Amount, price } from '@/shared/money'
import { Radius, Space } from '@/shared/space'
import { SuccessTick } from '../views/SuccessTick'

export interface AddedItemInfo {
  name?: string
  /**
   * Of one piece, in rupees.
   */
  productPrice: Amount
  quantity: number
  /**
   * In rupees, not paise, and already multiplied by the quantity: 3 pieces at 99.50 come as 298.5.
   */
  totalPrice: number
  /**
   * Empty for a product without pictures.
   */
  url: string
}

interface Props {
  data: AddedItemInfo
  closeModal(): void
  /**
   * The dialog does not call closeModal on this way out, so the callback must hide it too.
   */
  goTOcart(): void
}

export const AddedToCartPopup = ({ data, closeModal, goTOcart }: Props) => (
  <Dialog>
    <View style={styles.row}>
      <SuccessTick size={40} />
      <View style={styles.rest}>
        <SheetHead title="Added Successfully" onClose={closeModal} />
      </View>
    </View>
    <View style={styles.row}>
      <AppImage url={data.url} style={styles.picture} />
      <View style={styles.rest}>
        <Text kind="name">{data.name}</Text>
        <Text kind="detail">{`Price : ${price(data.productPrice)}`}</Text>
        <Text kind="detail">{`Quantity : ${data.quantity}`}</Text>
        <Text kind="label">{`Subtotal : ${price(data.totalPrice)}`}</Text>
      </View>
    </View>
    <SubmitButton title="Go To Cart" onPr={goTOcart} />
  </Dialog>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  rest: { flex: 1, gap: Space.tiny },
  picture: { width: 100, height: 100, borderRadius: Radius.small },
})
