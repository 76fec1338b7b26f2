/*
 * Draws a strip of cards from a fixed list, each with a picture, a name and the same caption;
 * nothing is fetched and no card reacts to a press.
 */
import { StyleSheet } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { AppImage } from '@/components/lists/AppImage'
import { Strip } from '@/components/lists/Strip'
import { Text } from '@/components/Text'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'

/**
 * The name doubles as the React key, so two entries must not share one, while a picture may
 * repeat. The const assertion keeps each entry a pair, so that the name and the picture keep their
 * own types when taken apart.
 */
const people = [
  ['Asha Menon', MyImages.fav],
  ['Vikram Rao', MyImages.Profile],
  ['Leela Bhatt', MyImages.fav],
  ['Imran Shaikh', MyImages.ProfileSecond],
] as const

export const Faculty = () => (
  <Strip>
    {people.map(([name, picture]) => (
      <AppShadowView key={name} style={styles.card}>
        <AppImage source={picture} style={styles.picture} />
        <Text kind="label">{name}</Text>
        <Text kind="caption">President</Text>
      </AppShadowView>
    ))}
  </Strip>
)

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: Space.tiny,
    minWidth: 124,
    padding: Space.large,
    borderRadius: Radius.card,
  },
  picture: { width: 64, height: 64, marginBottom: Space.tiny, borderRadius: Radius.round },
})
