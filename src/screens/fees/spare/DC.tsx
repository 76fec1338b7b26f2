/*
 * Loads the daycare packs when it is drawn and shows them as cards in a strip that scrolls
 * sideways, under a heading whose link leads to the full list. One value from useOptions carries
 * the packs together with the state of the request, and the loader and the retry button below the
 * strip are drawn from it.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Retry } from '@/components/blocks/Retry'
import { useOptions } from '@/components/blocks/useOptions'
import { Lable } from '@/components/buttons/Lable'
import { type Pack, PackCard } from '@/components/daycare/PackCard'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Services } from '@/services'
import { h, w } from '@/shared/frame'
import { Space } from '@/shared/space'

/** A strip of the daycare's packs, with the way to all of them. */
export function DC({ navigation }: { navigation: { navigate(route: 'DayCarePack'): void } }) {
  // The result is used as an array and also has loading, retry and failure on it. Mapping it gives
  // a plain array without these, so they are read from packs itself.
  const packs = useOptions<Pack>(Services.getDaycarePackageParent)
  return (
    <View style={styles.view}>
      <Lable
        Lable="Our Packs"
        isRightLable
        RightLable="See all"
        onRightPress={() => navigation.navigate('DayCarePack')}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {packs.map(pack => (
          <View key={pack.name} style={styles.pack}>
            <PackCard pack={pack} />
          </View>
        ))}
      </ScrollView>
      {packs.loading && <BottomLoader />}
      {packs.retry && <Retry reason={packs.failure} onPress={packs.retry} />}
    </View>
  )
}

/**
 * In a horizontal strip a card has no row width to fill, so each gets a fixed share of the screen;
 * the minimum height lets a longer card grow.
 */
const styles = StyleSheet.create({
  view: { gap: Space.small },
  strip: { gap: Space.medium, padding: Space.tiny },
  pack: { width: w(45), minHeight: h(24) },
})
