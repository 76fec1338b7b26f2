import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { moderateScale } from '@/shared/frame'

/** Lies over the picker while the chosen pictures are made smaller. */
export function ProcessingFileIndicator({ visible }: { visible: boolean }) {
  if (!visible) return null
  return (
    <View style={styles.shade}>
      <AppShadowView style={styles.card}>
        <Text style={styles.text}>Proccessing images...</Text>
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
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 20, borderRadius: 20 },
  text: { fontFamily: Fonts.Medium, fontSize: moderateScale(15), letterSpacing: 1 },
})
