/*
 * Draws a single back button on a black page and leaves the screen through navigation.goBack.
 */
import { View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { useInsets } from '@/components/base/useInsets'
import { h } from '@/shared/frame'

/** A black page with nothing but a way back. */
export function ImageViewer({ navigation }: { navigation: { goBack(): void } }) {
  // The top inset is added to the fixed padding, which keeps the button below the status bar or a
  // notch.
  const insets = useInsets()
  return (
    <View style={{ flex: 1, backgroundColor: 'black', paddingTop: insets.top + h(2), paddingLeft: h(3) }}>
      <Press name="Back" hitSlop={12} style={{ alignSelf: 'flex-start' }} onPress={navigation.goBack}>
        <Glyph name="back" size={h(4)} color="white" />
      </Press>
    </View>
  )
}
