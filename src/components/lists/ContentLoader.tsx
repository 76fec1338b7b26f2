/*
 * Draws grey placeholder shapes for one of four named layouts and slides a pale band across them
 * until the component goes away. The type picks a function from a table, and that function builds
 * its shapes from the same rounded block. One animated value, kept for the life of the component,
 * drives the band, which lies above the shapes and lets touches through.
 */
import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, type DimensionValue, StyleSheet, View } from 'react-native'
import { useNativeDriver } from '@/components/base/motion'
import { LinearGradient } from '@/platform/gradient'
import { h, moderateScale, w } from '@/shared/frame'
import { Space } from '@/shared/space'

const times = (count: number, draw: (position: number) => ReactNode) =>
  Array.from({ length: count }, (_, position) => draw(position))

/**
 * A radius left out becomes 4. Width may be a percentage, as the grid uses, while height is a
 * plain number.
 */
const Block = (p: { width: DimensionValue; height: number; radius?: number }) => (
  <View style={[styles.block, { width: p.width, height: p.height, borderRadius: p.radius ?? 4 }]} />
)
const Circle = () => <Block width={60} height={60} radius={30} />

/**
 * The keys are the accepted values of type; a new layout needs just an entry here.
 */
const layouts = {
  news: () => (
    <View style={styles.strip}>
      {times(6, at => (
        <View key={at} style={styles.item}>
          <Circle />
          <Block width={120} height={20} />
          <Block width={120} height={20} />
        </View>
      ))}
    </View>
  ),
  gal: () => (
    <View style={styles.strip}>
      {times(3, at => (
        <Block key={at} width={moderateScale(180)} height={moderateScale(250)} radius={h(2)} />
      ))}
    </View>
  ),
  // The two sides of a conversation in turn.
  comment: () =>
    times(18, at => (
      <View key={at} style={[styles.message, at % 2 === 1 && styles.answer]}>
        <Circle />
        <View style={styles.lines}>
          {times(3, line => (
            <Block key={line} width={100} height={10} radius={5} />
          ))}
        </View>
      </View>
    )),
  subgal: () => (
    <View style={styles.grid}>
      {times(16, at => (
        <View key={at} style={styles.cell}>
          <Block width="100%" height={moderateScale(150)} radius={10} />
        </View>
      ))}
    </View>
  ),
}

/** Grey shapes in the layout of what is still loading, with a light that moves over them. */
export function ContentLoader({ type }: { type?: string }) {
  // Kept in a ref so that a new render goes on with the same value instead of starting the sweep
  // again.
  const light = useRef(new Animated.Value(0)).current
  useEffect(() => {
    // The loop never ends by itself. With isInteraction false it holds no interaction handle, so
    // work queued to run after interactions need not wait for it.
    const sweep = Animated.loop(
      Animated.timing(light, { toValue: 1, duration: 1500, useNativeDriver, isInteraction: false }),
    )
    sweep.start()
    return () => sweep.stop()
  }, [light])

  // Hooks must run in the same order, so this return stands below them. hasOwn turns down
  // inherited names: 'toString' gives an empty View, not a call to Object's method.
  if (!type || !Object.hasOwn(layouts, type)) return <View />
  // At 0 the band stands w(100) to the left, at 0.5 right over the shapes, at 1 as far to the
  // right.
  const translateX = light.interpolate({ inputRange: [0, 1], outputRange: [-w(100), w(100)] })
  return (
    <View accessibilityLabel="Loading" style={styles.clip}>
      {layouts[type as keyof typeof layouts]()}
      <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <LinearGradient
          colors={['rgba(244,244,244,0)', 'rgba(244,244,244,0.7)', 'rgba(244,244,244,0)']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  block: { backgroundColor: 'rgba(0,0,0,0.08)' },
  strip: { flexDirection: 'row', gap: Space.large, paddingLeft: Space.small },
  item: { gap: Space.small },
  message: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    paddingHorizontal: Space.medium,
    marginBottom: Space.large,
  },
  answer: { flexDirection: 'row-reverse' },
  lines: { gap: Space.small },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%', paddingRight: Space.medium, paddingBottom: Space.small },
})
