import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'

/** The wait for a screen's main area. */
export const CenterLoader = () => (
  <View style={styles.space}>
    <ActivityIndicator size="small" color={Colors.themeColor} />
  </View>
)

const styles = StyleSheet.create({ space: { height: h(75), alignItems: 'center', justifyContent: 'center' } })
