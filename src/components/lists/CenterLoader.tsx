/*
 * Centres a small spinner in a fixed-height box, h(75), so the area keeps its place until the
 * content comes.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'

/** The wait for a screen's main area. */
export const CenterLoader = () => (
  <View style={styles.space}>
    <ActivityIndicator size="small" color={inkOf()} />
  </View>
)

const styles = StyleSheet.create({ space: { height: h(75), alignItems: 'center', justifyContent: 'center' } })
