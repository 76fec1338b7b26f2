/*
 * Draws a row's number, as indexNumber words it, centred in a small rounded badge.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius } from '@/shared/space'
import { indexNumber } from '@/shared/text'

/** The serial number at the start of a row. */
export const IndexNumberComponent = ({ index }: { index: number }) => (
  <View style={styles.badge}>
    <Text kind="amount" tone="school">
      {indexNumber(index)}
    </Text>
  </View>
)

/**
 * A minimum width, not a fixed one, lets a longer number widen the badge while its height stays
 * 40.
 */
const styles = StyleSheet.create({
  badge: {
    minWidth: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.medium,
    backgroundColor: Colors.BackGroundColorFirst,
  },
})
