/*
 * Plays the video whose address comes with the route, on a black ground, with a back mark laid
 * over it.
 */
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { useInsets } from '@/components/base/useInsets'
import { BackMark } from '@/components/files/BackMark'
import { Film } from '@/components/files/Film'

/** A video of a conversation over the whole screen. */
export function FullVideoPlayer({ navigation, route }: ParentScreen<'FullVideoPlayer'>) {
  // Used twice, because padding does not move a child that is placed absolutely: the film needs
  // the padding, the mark its own top.
  const insets = useInsets()
  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <Film uri={route.params.uri} />
      <View style={[styles.back, { top: insets.top }]}>
        <BackMark onPress={navigation.goBack} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  back: { position: 'absolute', zIndex: 1, left: 8 },
})
