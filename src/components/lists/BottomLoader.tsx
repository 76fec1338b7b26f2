import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { inkOf } from '@/shared/colors'
import { Space } from '@/shared/space'

/** The row that says that more is on its way. */
export function BottomLoader() {
  return (
    <View style={styles.row}>
      <ActivityIndicator size="small" color={inkOf()} accessibilityLabel="Loading" />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { width: '100%', alignItems: 'center', paddingVertical: Space.large },
})
