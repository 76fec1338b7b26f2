import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { moderateScale } from '@/shared/frame'
import { Radius } from '@/shared/space'
import { indexNumber } from '@/shared/text'

/** The serial number at the start of a row. */
export const IndexNumberComponent = ({ index }: { index: number }) => (
  <View style={styles.badge}>
    <Text kind="title" tone="school">
      {indexNumber(index)}
    </Text>
  </View>
)

const side = moderateScale(50)
const styles = StyleSheet.create({
  badge: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.medium,
    backgroundColor: Colors.BackGroundColorFirst,
  },
})
