import { lazy, Suspense } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SliderProps } from '@/platform/slider'
import { Colors, inkOf } from '@/shared/colors'

/** Its code comes when the first one is drawn. */
const NativeSlider = lazy(async () => ({ default: (await import('@/platform/slider')).NativeSlider }))

interface Props extends Omit<SliderProps, 'ref'> {
  /** What a screen reader calls it. */
  name: string
}

/** A slider in the school's colour: `value`, `minimumValue`, `maximumValue`, `step`, `onValueChange`. */
export function Slider({ name, style, ...slider }: Props) {
  return (
    <View style={style}>
      <Suspense fallback={<View style={styles.slider} />}>
        <NativeSlider
          accessibilityLabel={name}
          minimumTrackTintColor={inkOf()}
          maximumTrackTintColor={Colors.offColor}
          thumbTintColor={inkOf()}
          tapToSeek
          {...slider}
          style={styles.slider}
        />
      </Suspense>
    </View>
  )
}

const styles = StyleSheet.create({ slider: { height: 40 } })
