/*
 * Draws a native map with one `Pin` for each marker. The parent moves the map through the handle
 * in `ref`, while each `Pin` takes its coordinate from `useGlide`, so that a marker with a `glide`
 * travels to a new position frame by frame.
 */
import { useImperativeHandle, useRef } from 'react'
import { Platform } from 'react-native'
import NativeMap, { Marker, PROVIDER_GOOGLE } from 'react-native-maps'
import { type MapMarker, type MapProps, useGlide } from './mapParts'

/** A map with markers of the app's own drawing. iOS draws its own map, which takes no custom style. */
export function MapView({ markers = [], customStyle, onReady, ref, ...props }: MapProps) {
  const map = useRef<NativeMap>(null)
  // Made once, since it looks up `map.current` at each call; while no map is mounted, both methods
  // do nothing.
  useImperativeHandle(
    ref,
    () => ({
      moveTo: region => map.current?.animateToRegion(region),
      fit: (positions, edgePadding) =>
        map.current?.fitToCoordinates(positions, { edgePadding, animated: true }),
    }),
    [],
  )
  return (
    <NativeMap
      {...props}
      ref={map}
      provider={Platform.OS === 'android' ? PROVIDER_GOOGLE : undefined}
      customMapStyle={customStyle}
      showsUserLocation={false}
      showsMyLocationButton={false}
      onMapReady={onReady}
    >
      {markers.map(marker => (
        <Pin key={marker.key} marker={marker} />
      ))}
    </NativeMap>
  )
}

/**
 * A component of its own, because a hook such as `useGlide` can't be called in a loop over a
 * changing number of markers.
 */
function Pin({ marker }: { marker: MapMarker }) {
  const { title, description, draggable, isOnTop, view } = marker
  return (
    <Marker
      {...{ title, description, draggable }}
      coordinate={useGlide(marker)}
      anchor={middle}
      pinColor="green"
      titleVisibility="visible"
      zIndex={isOnTop ? 1 : 0}
    >
      {view}
    </Marker>
  )
}

/**
 * Puts the centre of the marker's view on the position.
 */
const middle = { x: 0.5, y: 0.5 }
