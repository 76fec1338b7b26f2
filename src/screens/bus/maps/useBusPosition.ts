import { useEffect, useState } from 'react'
import type { Position } from '@/platform/mapParts'
import { Services } from '@/services'
import type { Id } from '@/store/records'
import { positionOf } from './places'

const POLL = 5000

/** Where the bus last was. A poll that fails leaves it there, and a late answer never moves it back. */
export function useBusPosition(id?: Id) {
  const [position, setPosition] = useState<Position>()
  useEffect(() => {
    let [asked, answered] = [0, 0]
    const getBusCoordinates = async () => {
      const number = ++asked
      const reply = await Services.BusTrackingGpsLocationData<object>({ id }).catch(() => undefined)
      const found = positionOf(reply?.data)
      if (!found || number < answered) return
      answered = number
      setPosition(found)
    }
    const timer = setInterval(getBusCoordinates, POLL)
    return () => {
      clearInterval(timer)
      answered = Number.POSITIVE_INFINITY
    }
  }, [id])
  return position
}
