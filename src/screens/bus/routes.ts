/*
 * Describes the bus screens twice: once as types, with the params that each screen takes, and once
 * as values, with the way to load it. The type part merges into `Areas`, from which `Area<'bus'>`
 * is drawn, so a screen added to one part belongs in the other too. Screens that cannot open
 * without params also carry an `example` of them.
 */
import type { Area } from '@/app/routes'
import type { Id } from '@/store/records'
import type { JourneyKind, ParentJourneyDetails } from './records'

declare module '@/app/routes' {
  interface Areas {
    bus: {
      parent: {
        Bustracking: undefined
        LiveTracking: { JoData: ParentJourneyDetails }
        LiveTrackingCopy: undefined
        BusHistory: undefined
      }
      staff: {
        /** The module's tile hands over a list, which has neither. */
        BusRoutes: { id?: Id; rtype?: JourneyKind } | undefined
        BusRoutesStops: { id: Id; name?: string; rtype: JourneyKind }
        BusLiveTracking: { id: Id; isTabSelect: boolean }
        MapScreen: undefined
      }
    }
  }
}

/** Minutes past seven on the phone's own clock. */
const morning = (minute: number) => new Date(2026, 4, 4, 7, minute).getTime() / 1000

/**
 * Each `import()` sits inside a function, so a screen's module is loaded only when that function
 * is called. `.then` picks the named export.
 */
export const area: Area<'bus'> = {
  parent: {
    Bustracking: () => import('./family/Bustracking').then(file => file.Bustracking),
    LiveTracking: {
      // As `stateOf` in `stops.ts` reads them, the stops are the current one ('2'), the next ('3')
      // and one ahead, without a status. `morning(15)` is 07:15 in seconds, so the first bus came
      // a minute after its `eta`.
      load: () => import('./maps/LiveTracking').then(file => file.LiveTracking),
      example: {
        JoData: {
          id: 1,
          track_data: [
            { stop_name: 'Boat Club', status: '2', eta: morning(15), arrival_time: morning(16) },
            { stop_name: 'Lake View Colony', status: '3', eta: morning(19) },
            { stop_name: 'Rose Garden', eta: morning(23) },
          ],
        },
      },
    },
    LiveTrackingCopy: () => import('./maps/LiveTrackingCopy').then(file => file.LiveTrackingCopy),
    BusHistory: () => import('./maps/BusHistory').then(file => file.BusHistory),
  },
  staff: {
    BusRoutes: () => import('./routeList/BusRoutes').then(file => file.BusRoutes),
    BusRoutesStops: {
      load: () => import('./journey/BusRoutesStops').then(file => file.BusRoutesStops),
      example: { id: 1, name: 'Lake View Road', rtype: '1' },
    },
    BusLiveTracking: {
      load: () => import('./maps/BusLiveTracking').then(file => file.BusLiveTracking),
      example: { id: 1, isTabSelect: true },
    },
    MapScreen: () => import('./maps/MapScreen').then(file => file.MapScreen),
  },
}
