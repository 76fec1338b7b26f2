/*
 * Draws one product as a pressable card with its first picture, title, description and price. Both
 * shops use it as the row of their two-column lists, and adapt the texts before they pass the item
 * in. It keeps no state, and what a press does is up to the caller.
 */
import { StyleSheet, View } from 'react-native'
import { RowCard } from '@/components/blocks/RowCard'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Radius, Space } from '@/shared/space'
import { tagsStyles } from '@/shared/text'
import { cardPrice } from '../prices'
import { firstPicture, type ShopProduct } from '../records'
import { CommonReadMore } from '../views/CommonReadMore'

/** A product in the grid of a shop. */
export const ProductComponent = ({ item, onPress }: { item: ShopProduct; onPress(): void }) => (
  <RowCard onPress={onPress} style={styles.card}>
    <AppImage url={firstPicture(item.product_images)} style={styles.picture} />
    <Text kind="name" numberOfLines={1}>
      {item.title}
    </Text>
    <View style={styles.description}>
      <CommonReadMore htmlString={item.description} />
    </View>
    <Text kind="amount" tone="school">
      {cardPrice(item)}
    </Text>
  </RowCard>
)

/**
 * The description's height is fixed at two lines, so a short or missing text takes as much room as
 * a long one and the prices of neighbouring cards line up.
 */
const styles = StyleSheet.create({
  card: { padding: Space.medium },
  picture: { width: '100%', aspectRatio: 1.15, marginBottom: Space.tiny, borderRadius: Radius.small },
  // Whole lines, so that none is cut through.
  description: { height: 2 * tagsStyles.body.lineHeight },
})
