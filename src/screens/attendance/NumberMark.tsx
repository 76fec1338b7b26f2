import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius } from '@/shared/space'

/** A small square in the school's colour that numbers a line. */
export const NumberMark = ({ number }: { number: number }) => (
  <View style={[styles.square, { backgroundColor: Colors.themeColor }]}>
    <Text kind="label" tone="onSchool">
      {number}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  square: {
    minWidth: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.small,
  },
})
