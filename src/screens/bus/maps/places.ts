import { isFilled } from '@/components/blocks/isFilled'
import type { Position, Region } from '@/platform/mapParts'

/** Where a map stands until it knows better. */
export const placeholder: Position = { latitude: 37.78825, longitude: -122.4324 }

export const around = (
  { latitude, longitude }: Position,
  latitudeDelta: number,
  longitudeDelta = latitudeDelta,
): Region => ({
  latitude,
  longitude,
  latitudeDelta,
  longitudeDelta,
})

export const townView = around(placeholder, 0.0922, 0.0421)
export const streetView = (position: Position) => around(position, 0.0056, 0.01291)

/** Degrees come as numbers or as texts; what is neither is no position. */
export function positionOf(place?: { latitude?: unknown; longitude?: unknown } | null): Position | undefined {
  const [latitude, longitude] = [place?.latitude, place?.longitude].map(side =>
    isFilled(side) ? Number(side) : Number.NaN,
  )
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : undefined
}
