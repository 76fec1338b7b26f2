/*
 * Draws what a map marker looks like: an icon on a round ground, with a one-line name beneath if
 * there is one. The chosen `look` picks icon, size and ground from a table, and the fill is
 * decided apart from it.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

/**
 * `bus` and `stop` are alike here and are told apart only by the fill: ink for either kind of bus,
 * a border colour for the stops. A new look needs a row here, and a place in that test if it is a
 * bus.
 */
const looks = {
  demoBus: { icon: 'busUpperView', side: h(5), ground: 'transparent' },
  demoStop: { icon: 'Stops', side: h(3), ground: Colors.white },
  bus: { icon: 'Bus', side: h(4), ground: Colors.white },
  stop: { icon: 'Bus', side: h(4), ground: Colors.white },
}

/** The bus on a map, or a stop with its name below it. */
export function MyCustomMarkerView({ look, name }: { look: keyof typeof looks; name?: string }) {
  const { icon, side, ground } = looks[look]
  return (
    <View style={styles.marker}>
      <View style={[styles.disc, { width: side, height: side, backgroundColor: ground }]}>
        <AppSvgIcon
          name={icon}
          fill={look === 'bus' || look === 'demoBus' ? inkOf() : Colors.borderColorNine}
        />
      </View>
      {!!name && (
        <Text kind="caption" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  marker: { alignItems: 'center', gap: 2 },
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: Radius.round },
  name: { paddingHorizontal: Space.tiny, borderRadius: Space.tiny, backgroundColor: Colors.white },
})
