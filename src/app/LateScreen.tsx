import { ActivityIndicator, StyleSheet } from 'react-native'
import { Colors } from '@/shared/colors'
import { useCode } from './code'
import type { Load } from './routes'

/** Draws a screen once its code is there. The frame around it tells of a failure, and offers to try again. */
export function LateScreen({ load, ...props }: { load: Load }) {
  const { code: Screen, failure } = useCode(load)
  if (failure) throw failure
  return Screen ? (
    <Screen {...props} />
  ) : (
    <ActivityIndicator style={styles.middle} color={Colors.themeColor} />
  )
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
