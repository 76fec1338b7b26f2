/*
 * Shows a map on which a bus jumps from point to point of a built-in route, with markers for the
 * named stops. A timer advances `step`, and the bus marker is built anew from it on each render.
 * The view is centred on the bus when the map is ready and when the compass is pressed, but does
 * not follow it at each step. The compass is drawn only on request and turns once for each press.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { useNativeDriver } from '@/components/base/motion'
import type { MapHandle, MapMarker, Region } from '@/platform/mapParts'
import { MapView } from '@/platform/mapView'
import { inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { MapButton } from './MapButton'
import { MyCustomMarkerView } from './MyCustomMarkerView'
import { streetView } from './places'

/** The second and the third are only on the way to the next stop. */
const demoRoute = [
  { latitude: 18.5204, longitude: 73.8412, stop_name: 'Boat Club' },
  { latitude: 18.5208, longitude: 73.8421, stop_name: '' },
  { latitude: 18.5211, longitude: 73.843, stop_name: '' },
  { latitude: 18.5214, longitude: 73.844, stop_name: 'Rose Garden' },
  { latitude: 18.522, longitude: 73.8452, stop_name: 'Temple Square' },
  { latitude: 18.5227, longitude: 73.8445, stop_name: 'Market Yard' },
  { latitude: 18.5235, longitude: 73.8458, stop_name: 'City Library' },
  { latitude: 18.5243, longitude: 73.847, stop_name: 'Clock Tower' },
  { latitude: 18.525, longitude: 73.8484, stop_name: 'Park Avenue' },
]

/**
 * Built once, as the stops do not change. A point without a name gets no marker, though the bus
 * still halts there. The names serve as keys, so two stops must not share one.
 */
const demoStops: MapMarker[] = demoRoute
  .filter(({ stop_name }) => stop_name)
  .map(({ stop_name, ...position }) => ({
    key: stop_name,
    position,
    title: stop_name,
    description: stop_name,
    view: <MyCustomMarkerView look="demoStop" name={stop_name} />,
  }))

/**
 * Milliseconds between two steps. With nine points, a full round takes 90 seconds.
 */
const STEP = 10_000

/** A bus that steps along a route of the app's own, round and round. */
export function DemoMap({ initialRegion, hasCompass }: { initialRegion: Region; hasCompass?: boolean }) {
  const map = useRef<MapHandle>(null)
  const [step, setStep] = useState(0)
  useEffect(() => {
    // The remainder leads from the last point to the first: from 8, (8 + 1) % 9 gives 0. The
    // functional update lets one timer serve for as long as the map is shown, without a stale
    // `step`.
    const timer = setInterval(() => setStep(old => (old + 1) % demoRoute.length), STEP)
    return () => clearInterval(timer)
  }, [])

  const bus: MapMarker = {
    key: 'bus',
    position: demoRoute[step],
    title: 'Bus',
    description: 'Current Location',
    isOnTop: true,
    view: <MyCustomMarkerView look="demoBus" />,
  }
  // Uses the position of the latest render, and does nothing while there is no map handle.
  const recenter = () => map.current?.moveTo(streetView(bus.position))
  return (
    <>
      <MapView
        ref={map}
        initialRegion={initialRegion}
        markers={[...demoStops, bus]}
        style={StyleSheet.absoluteFill}
        onReady={recenter}
      />
      {hasCompass && <Compass onPress={recenter} />}
    </>
  )
}

function Compass({ onPress }: { onPress(): void }) {
  const turn = useRef(new Animated.Value(0)).current
  const handleRecenter = () => {
    // Without this reset a second press would animate from 1 to 1 and nothing would turn.
    turn.setValue(0)
    Animated.timing(turn, { toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver }).start()
    onPress()
  }
  // Half way through the second, 0.5 becomes 180 degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] })
  return (
    <MapButton name="Show the bus" side="right" onPress={handleRecenter}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <AppSvgIcon name="compass" fill={inkOf()} />
      </Animated.View>
    </MapButton>
  )
}
