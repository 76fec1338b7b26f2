import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Space } from '@/shared/space'

/** Lies over the picker while the chosen pictures are made smaller. */
export function ProcessingFileIndicator({ visible }: { visible: boolean }) {
  if (!visible) return null
  return (
    <View style={styles.shade}>
      <AppShadowView style={styles.card}>
        <Text kind="label">Proccessing images...</Text>
        <ActivityIndicator size="small" color={inkOf()} />
      </AppShadowView>
    </View>
  )
}

const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.veil,
  },
  card: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, padding: Space.large },
})
