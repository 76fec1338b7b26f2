/*
 * Lays out the product's pictures as pages with the size chart link below them.
 */
import { StyleSheet, View } from 'react-native'
import { AppImage } from '@/components/lists/AppImage'
import { Pager } from '@/components/lists/Pager'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { addressesOf, type ShopProduct } from '../records'
import { SizeChart } from '../views/SizeChart'

/** A product's pictures to leaf through, over the link to its size chart. */
export function ProductPictures({ product }: { product: ShopProduct }) {
  // Without pictures the pager still gets one page, with an empty address, so the space for the
  // picture remains. Dots appear from two pictures on, and an entry that lacks an address still
  // counts as a page.
  const addresses = addressesOf(product.product_images)
  return (
    <View>
      <Pager
        rows={addresses.length > 0 ? addresses : ['']}
        dots={addresses.length > 1}
        renderPage={url => <AppImage url={url} resizeMode="contain" style={styles.picture} />}
      />
      <SizeChart sizeChartStatus={product.size_chart_status} sizeChartUrl={product.size_chart} />
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: h(26), marginBottom: Space.small, borderRadius: Radius.small },
})
