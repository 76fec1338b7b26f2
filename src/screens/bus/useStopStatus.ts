import { tell } from '@/components/blocks/notes'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { failureText, Services } from '@/services'
import { pause } from '@/shared/pause'
import type { Id } from '@/store/records'
import { brieflyCovered } from './brieflyCovered'
import type { BusRouteStop, JourneyKind } from './records'
import { stepName } from './stops'

/** Makes a stop the next or the current one. While one such call hangs, the bus may reach its next stop. */
export function useStopStatus(route_id: Id, journey_type: JourneyKind, reload: () => void) {
  const whileShown = useWhileShown()
  return async (status: string, stop: BusRouteStop) => {
    const { stop_id } = stop
    try {
      await brieflyCovered(Services.BusJourneyStopStatus({ route_id, stop_id, journey_type, status }))
    } catch (reason) {
      await pause(1000)
      // It may come minutes after the press.
      return tell({ title: stepName(status, stop), text: failureText(reason) })
    }
    whileShown(reload)()
  }
}
