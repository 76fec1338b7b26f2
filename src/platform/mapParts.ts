import { type ReactNode, type Ref, useEffect, useRef, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface Position {
  latitude: number
  longitude: number
}

/** What a map shows: its middle, and how many degrees lie between its edges. */
export interface Region extends Position {
  latitudeDelta: number
  longitudeDelta: number
}

export type Margins = Record<'top' | 'right' | 'bottom' | 'left', number>

export interface MapMarker {
  key: string
  position: Position
  title?: string
  description?: string
  /** What stands at the position. */
  view: ReactNode
  /** Lies above all others. */
  isOnTop?: boolean
  draggable?: boolean
  /** The milliseconds that it takes to a new position; without them it jumps. */
  glide?: number
}

export interface MapHandle {
  moveTo(region: Region): void
  /** Brings all positions into view, with margins in points. */
  fit(positions: Position[], margins: Margins): void
}

export interface MapStyleRule {
  featureType?: string
  elementType: string
  stylers: object[]
}

export interface MapProps {
  initialRegion: Region
  markers?: MapMarker[]
  customStyle?: MapStyleRule[]
  followsUserLocation?: boolean
  /** Before this the map can't be moved. */
  onReady?: () => void
  style?: StyleProp<ViewStyle>
  ref?: Ref<MapHandle>
}

/** Where a marker is on its way to its position. A new one is headed for from wherever the marker then stands. */
export function useGlide({ position: { latitude, longitude }, glide }: MapMarker): Position {
  const [shown, setShown] = useState({ latitude, longitude })
  const place = useRef(shown)
  useEffect(() => {
    const [from, start] = [place.current, Date.now()]
    if (from.latitude === latitude && from.longitude === longitude) return
    let frame = 0
    const step = () => {
      const share = glide ? Math.min(1, (Date.now() - start) / glide) : 1
      const between = (a: number, b: number) => (share < 1 ? a + (b - a) * share : b)
      place.current = {
        latitude: between(from.latitude, latitude),
        longitude: between(from.longitude, longitude),
      }
      setShown(place.current)
      if (share < 1) frame = requestAnimationFrame(step)
    }
    step()
    return () => cancelAnimationFrame(frame)
  }, [latitude, longitude, glide])
  return shown
}
