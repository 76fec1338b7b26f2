/*
 * Holds the style rules that turn a map grey, as a list built by a small helper. Rules for the
 * whole map come first and those for single features after them, because a later rule overrides an
 * earlier one: `poi.park` must follow `poi`.
 */
import type { MapStyleRule } from '@/platform/mapParts'

const [GROUND, INK] = ['geometry', 'labels.text.fill']

/**
 * Without a feature type the key is left out altogether, and the rule then applies to all
 * features.
 */
const paint = (featureType: string | undefined, elementType: string, color: string): MapStyleRule => ({
  ...(featureType && { featureType }),
  elementType,
  stylers: [{ color }],
})

/** A map in greys, on which only the app's own marks have colour. */
export const GreyMapStyle: MapStyleRule[] = [
  paint(undefined, GROUND, '#f5f5f5'),
  { elementType: 'labels.icon', stylers: [{ visibility: 'off' }] },
  paint(undefined, INK, '#616161'),
  paint(undefined, 'labels.text.stroke', '#f5f5f5'),
  paint('administrative.land_parcel', INK, '#bdbdbd'),
  paint('poi', GROUND, '#eeeeee'),
  paint('poi', INK, '#757575'),
  paint('poi.park', GROUND, '#e5e5e5'),
  paint('poi.park', INK, '#9e9e9e'),
  paint('road', GROUND, '#ffffff'),
  paint('road.arterial', INK, '#757575'),
  paint('road.highway', GROUND, '#dadada'),
  paint('road.highway', INK, '#616161'),
  paint('road.local', INK, '#9e9e9e'),
  paint('transit.line', GROUND, '#e5e5e5'),
  paint('transit.station', GROUND, '#eeeeee'),
  paint('water', GROUND, '#c9c9c9'),
  paint('water', INK, '#9e9e9e'),
]
