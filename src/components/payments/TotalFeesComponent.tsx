import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'

/** One amount on a tile in the school's colour. */
export const TotalFeesComponent = ({ title, amount }: { title: string; amount: string }) => (
  <View style={[styles.tile, { backgroundColor: Colors.themeColor }]}>
    <Text kind="heading" tone="onSchool">
      {title}
    </Text>
    <View style={styles.middle}>
      <Text kind="figure" tone="onSchool">{`INR ${amount}`}</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  tile: { minHeight: h(15), padding: Space.large, borderRadius: Radius.card },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
})
