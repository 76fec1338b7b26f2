/*
 * Shows a journey's stops on a map, the bus among them, and a timeline in a sheet below. The stops
 * come from the service once the screen has the journey's id, while `useBusPosition` keeps asking
 * for the bus. `routeOf` turns the stops into markers and finds the two ends of the route, on
 * which the first framing of the map and the timeline both wait. The timeline's rows come from the
 * route parameters, so polling does not change them.
 */
import { useEffect, useMemo, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { BottomSheet, type BottomSheetHandle } from '@/components/base/BottomSheet'
import { SheetHead } from '@/components/base/SheetHead'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useOptions } from '@/components/blocks/useOptions'
import { BottomLoader } from '@/components/lists/BottomLoader'
import type { MapHandle, MapMarker } from '@/platform/mapParts'
import { MapView } from '@/platform/mapView'
import { Services } from '@/services'
import { isOn } from '@/shared/flags'
import { listOf } from '@/shared/replies'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'
import type { TrackedStop } from '../records'
import { isSettled, stateOf } from '../stops'
import { Timeline, type TimelineStop } from '../Timeline'
import { MapBack } from './MapButton'
import { MyCustomMarkerView } from './MyCustomMarkerView'
import { around, placeholder, positionOf } from './places'
import { useBusPosition } from './useBusPosition'

interface MapStop {
  stop_name?: string
  latitude?: Id
  longitude?: Id
  first_stop?: unknown
  last_stop?: unknown
}

const margins = { top: 200, right: 50, bottom: 50, left: 50 }

/**
 * A stop without a usable position gets no marker but still counts in the numbering: if the second
 * of three lacks one, the keys are `stop 0` and `stop 2`. `ends` is there only if both the flagged
 * first stop and the flagged last stop have positions.
 */
function routeOf(stops: MapStop[]) {
  const markers = stops.flatMap((stop, place): MapMarker[] => {
    const [position, name] = [positionOf(stop), stop.stop_name ?? undefined]
    const view = <MyCustomMarkerView key={name} look="stop" name={name} />
    return position ? [{ key: `stop ${place}`, position, title: name, description: name, view }] : []
  })
  const first = positionOf(stops.find(stop => isOn(stop.first_stop)))
  const last = positionOf(stops.find(stop => isOn(stop.last_stop)))
  return { markers, ends: first && last && [first, last] }
}

/**
 * A settled stop gets a second row with the time the bus reached it; the others show the estimate
 * alone.
 */
const rowOf = (stop: TrackedStop): TimelineStop => ({
  name: stop.stop_name,
  state: stateOf(stop),
  times: isSettled(stop)
    ? [
        ['Est. Arrival Time : ', stop.eta],
        ['Reached at : ', stop.arrival_time],
      ]
    : [['Est. Arrival Time: ', stop.eta]],
})

/** Follows the bus of one journey by its GPS position. */
export function LiveTracking({ navigation, route }: ParentScreen<'LiveTracking'>) {
  const { id, track_data } = route.params.JoData
  const map = useRef<MapHandle>(null)
  const sheet = useRef<BottomSheetHandle>(null)
  const [isReady, setReady] = useState(false)
  const stops = useOptions<MapStop>(Services.BusTrackingStopLocationData, { id })
  // `routeOf` makes new arrays at each call. Without the memo, `ends` would change on every
  // render, and the effect below would pull the map back whenever the bus moved.
  const { markers, ends } = useMemo(() => routeOf(stops), [stops])
  // Until the first GPS position arrives the bus stands at the first stop. With neither there is
  // no bus marker.
  const position = useBusPosition(id) ?? ends?.[0]

  // The map and the stops may be ready in either order, so the effect waits for both. It then
  // leaves the placeholder and frames the route between its ends; later moves of the bus do not
  // run it again, so the user's own panning is kept.
  useEffect(() => {
    if (!isReady || !ends) return
    map.current?.moveTo(around(ends[0], 0.005))
    map.current?.fit(ends, margins)
  }, [isReady, ends])

  // A list of one or none, so that it can be spread after the stops. The constant key lets the map
  // take each new position as a move of the same marker.
  const bus: MapMarker[] = position
    ? [
        {
          key: 'bus',
          position,
          title: 'Bus',
          description: 'hello pin int',
          isOnTop: true,
          draggable: true,
          glide: 7000,
          view: <MyCustomMarkerView look="bus" />,
        },
      ]
    : []
  // The close button of the sheet's head only toggles the panel, and the screen stays open. A
  // failure to load the stops can be retried in the sheet.
  return (
    <Page>
      <MapView
        ref={map}
        initialRegion={around(placeholder, 0.005)}
        markers={[...markers, ...bus]}
        style={styles.map}
        onReady={() => setReady(true)}
      />
      <MapBack onPress={navigation.goBack} />
      <BottomSheet ref={sheet} sliderMinHeight="20%" sliderMaxHeight="95%">
        <View style={styles.edges}>
          <SheetHead title="Stops" onClose={() => sheet.current?.togglePanel()} />
        </View>
        <ScrollView contentContainerStyle={styles.stops}>
          {stops.loading && <BottomLoader />}
          {!!stops.failure && <Retry reason={stops.failure} onPress={() => stops.retry?.()} />}
          {ends && <Timeline stops={listOf(track_data).map(rowOf)} />}
        </ScrollView>
      </BottomSheet>
    </Page>
  )
}

const styles = StyleSheet.create({
  // It ends under the closed sheet's rounded edge, so that the sheet hides no stop.
  map: { ...StyleSheet.absoluteFill, bottom: '18%' },
  edges: { paddingHorizontal: Space.large },
  stops: { padding: Space.large, paddingTop: Space.tiny },
})
