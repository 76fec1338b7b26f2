import { StyleSheet, View } from 'react-native'
import { Colors } from '@/shared/colors'
import { Radius } from '@/shared/space'

/** The dot at the corner of a filter button while the list is narrowed. */
export const FilterMark = () => <View style={styles.dot} />

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 14,
    height: 14,
    borderWidth: 2,
    borderColor: Colors.white,
    borderRadius: Radius.round,
    backgroundColor: Colors.red,
  },
})
