import { useEffect } from 'react'
import { useReturn } from '@/components/blocks/useReturn'
import { sync } from './sync'

/** Sends what waits whenever the screen comes into view. */
export function useSync() {
  useEffect(() => void sync(), [])
  useReturn(sync)
}
