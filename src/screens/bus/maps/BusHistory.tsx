/*
 * Draws a fixed screen of four identical cards, each with the same date, the same two places and a
 * grey map. It loads nothing and keeps no state: the array of numbers only sets how many cards
 * there are and gives each its key. Each map opens on the shared town view and is asked to follow
 * the user's location. Only `navigation` comes from outside, for the way back.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { Facts } from '@/components/blocks/Facts'
import { Page } from '@/components/blocks/Page'
import { RowCard } from '@/components/blocks/RowCard'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { MapView } from '@/platform/mapView'
import { inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { GreyMapStyle } from './GreyMapStyle'
import { townView } from './places'

/** Four sample journeys: the service keeps no history yet. */
export const BusHistory = ({ navigation }: ParentScreen<'BusHistory'>) => (
  <Page>
    <HeaderWithCart isBack title="Bus History" onBack={navigation.goBack} />
    <ScrollView contentContainerStyle={styles.list}>
      {[1, 2, 3, 4].map(key => (
        <RowCard key={key} style={styles.card}>
          <Text kind="name">19 SEP, 2020 | 10:14 AM</Text>
          <View style={styles.way}>
            <Facts layout="below" style={styles.place} lines={[['From', 'Rose Garden']]} />
            <View style={[styles.arrow, { borderColor: inkOf() }]}>
              <Glyph name="forward" size={18} />
            </View>
            <Facts layout="below" style={styles.place} lines={[['To', 'Green Valley School']]} />
          </View>
          <View style={styles.frame}>
            <MapView
              followsUserLocation
              initialRegion={townView}
              customStyle={GreyMapStyle}
              style={StyleSheet.absoluteFill}
            />
          </View>
        </RowCard>
      ))}
    </ScrollView>
  </Page>
)

/**
 * The map fills its parent absolutely and so adds no height of its own: without the height in
 * `frame` it would not be seen. The hidden overflow there cuts its corners round. Both `place`
 * blocks take equal shares of the row.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: Space.huge },
  card: { gap: Space.medium },
  way: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  place: { flex: 1 },
  arrow: { padding: Space.tiny, borderWidth: 1, borderRadius: Radius.round },
  frame: { height: h(25), overflow: 'hidden', borderRadius: Radius.medium },
})
