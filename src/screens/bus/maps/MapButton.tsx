/*
 * Places round buttons over a map, below the device's top inset and at the left or right edge.
 * `MapBack` is the ready-made one for leaving the screen.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { shadow } from '@/components/base/shadow'
import { useInsets } from '@/components/base/useInsets'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

interface Props {
  name: string
  side: 'left' | 'right'
  onPress(): void
  children: ReactNode
}

/** A round control in an upper corner of a map that fills the screen. */
export function MapButton({ side, ...press }: Props) {
  // The side's name becomes the style key: 'left' gives `left: Space.large`. The name, the handler
  // and the children pass on to `Press`. The inset is added here because it is known only while
  // rendering.
  return (
    <Press {...press} style={[styles.button, { top: useInsets().top + Space.medium, [side]: Space.large }]} />
  )
}

export const MapBack = ({ onPress }: { onPress(): void }) => (
  <MapButton name="Back" side="left" onPress={onPress}>
    <Glyph name="back" />
  </MapButton>
)

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.round,
    backgroundColor: Colors.white,
    ...shadow,
  },
})
