import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, moderateScale } from '@/shared/frame'
import { indexNumber } from '@/shared/text'

/** The serial number at the start of a row. */
export const IndexNumberComponent = ({ index }: { index: number }) => (
  <View style={styles.badge}>
    <Text style={[styles.text, { color: inkOf() }]}>{indexNumber(index)}</Text>
  </View>
)

const side = moderateScale(50)
const styles = StyleSheet.create({
  badge: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: h(1.5),
    backgroundColor: Colors.BackGroundColorFirst,
  },
  text: { fontFamily: Fonts.Medium, fontSize: moderateScale(20) },
})
