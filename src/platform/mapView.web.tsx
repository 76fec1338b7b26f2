/*
 * Draws markers on a plain grid by turning degrees into percentages of the view. `region` is the
 * state that everything hangs on: `moveTo` sets it directly, `fit` computes it from positions,
 * margins and the measured size, and each `Pin` places itself by it.
 */
import { useEffect, useImperativeHandle, useState } from 'react'
import { Dimensions, StyleSheet, View } from 'react-native'
import { type MapMarker, type MapProps, type Margins, type Position, type Region, useGlide } from './mapParts'
import { useLatest } from './useLatest'

type Size = { width: number; height: number }

/**
 * Finds the region in which all positions lie inside the margins. It needs at least one position.
 */
function regionAround(
  positions: Position[],
  { top, right, bottom, left }: Margins,
  { width, height }: Size,
): Region {
  // Longitudes 10 and 12 with margins of 100 before and 0 after on 500 points: 2 / 400 is 0.005
  // degrees a point, so the middle is 10.75 and the whole span 2.5. The least then lies at 20%,
  // just 100 points in.
  const span = (values: number[], before: number, after: number, length: number) => {
    const [least, most] = [Math.min(...values), Math.max(...values)]
    // The lower bounds keep the span above zero for a single position, and the divisor positive
    // where the margins fill the whole length.
    const perPoint = Math.max(most - least, 0.001) / Math.max(1, length - before - after)
    return [(least + most + (after - before) * perPoint) / 2, perPoint * length]
  }
  // Latitude grows upwards, so the bottom margin is the one before the least value.
  const [latitude, latitudeDelta] = span(
    positions.map(each => each.latitude),
    bottom,
    top,
    height,
  )
  const [longitude, longitudeDelta] = span(
    positions.map(each => each.longitude),
    left,
    right,
    width,
  )
  return { latitude, longitude, latitudeDelta, longitudeDelta }
}

/** The browser build has no streets: it draws the markers on a grid, each where its position puts it. */
export function MapView({ initialRegion, markers = [], onReady, style, ref }: MapProps) {
  const [region, setRegion] = useState(initialRegion)
  const [size, setSize] = useState<Size>(Dimensions.get('window'))
  // Lets `fit` read the size at the time of the call, without a new handle after every layout.
  const latest = useLatest({ onReady, size })
  useImperativeHandle(
    ref,
    () => ({
      moveTo: setRegion,
      fit: (positions, margins) => setRegion(regionAround(positions, margins, latest.current.size)),
    }),
    [latest],
  )
  // Effects run after the handle is in `ref`, so `onReady` can already move the map.
  useEffect(() => latest.current.onReady?.(), [latest])
  return (
    <View
      accessibilityLabel="Map"
      style={[styles.map, style]}
      onLayout={event => setSize(event.nativeEvent.layout)}
    >
      {markers.map(marker => (
        <Pin key={marker.key} marker={marker} region={region} />
      ))}
    </View>
  )
}

function Pin({ marker, region }: { marker: MapMarker; region: Region }) {
  const { latitude, longitude } = useGlide(marker)
  // The region's middle is at 50%: with a span of 2.5 around 11, longitude 12 comes to 90%.
  const left = 50 + (100 * (longitude - region.longitude)) / region.longitudeDelta
  // Subtracted, because `top` grows downwards.
  const top = 50 - (100 * (latitude - region.latitude)) / region.latitudeDelta
  // Beyond the edges nothing is drawn; this comes after `useGlide`, since hooks must run at every
  // rendering.
  if (Math.abs(left - 50) > 50 || Math.abs(top - 50) > 50) return null
  return (
    <View
      accessibilityLabel={marker.title}
      style={[styles.pin, { left: `${left}%`, top: `${top}%`, zIndex: marker.isOnTop ? 1 : 0 }]}
    >
      {marker.view}
    </View>
  )
}

const line = (turn: number) => `repeating-linear-gradient(${turn}deg, #ffffff 0 3px, transparent 3px 72px)`
const styles = StyleSheet.create({
  map: {
    overflow: 'hidden',
    backgroundColor: '#E8EBE6',
    ...({ backgroundImage: `${line(0)}, ${line(90)}` } as object),
  },
  pin: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-50%' }] },
})
