import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { useInsets } from '@/components/base/useInsets'
import { Video } from '@/platform/video'
import { h } from '@/shared/frame'

/** A video of a conversation over the whole screen. */
export function FullVideoPlayer({ navigation, route }: ParentScreen<'FullVideoPlayer'>) {
  const insets = useInsets()
  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <Video autoPlay uri={route.params.uri} />
      <Press
        name="Back"
        hitSlop={10}
        style={[styles.back, { top: insets.top + h(2) }]}
        onPress={navigation.goBack}
      >
        <Glyph name="back" size={h(4)} color="white" />
      </Press>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  back: { position: 'absolute', zIndex: 1, left: h(2) },
})
