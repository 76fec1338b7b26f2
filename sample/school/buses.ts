import type { Student } from './people'
import { day } from './time'

/** "1" brings the children to school, "2" takes them home. */
export type JourneyKind = '1' | '2'

export interface BusStop {
  id: number
  name: string
  latitude: string
  longitude: string
  children: Student[]
}

export interface Journey {
  kind: JourneyKind
  /** 00:00 of its day. */
  date: number
  isRunning: boolean
  /** When the children were left at school, or taken on there. */
  handedOverAt?: number
  /** By the stops' ids: "3" next, "2" current, "1" passed. */
  stops: Map<number, { status: string; reachedAt?: number }>
  /** By the children's ids: "1" on the bus, "2" absent. */
  marks: Map<number, { status: '1' | '2'; pickedUpAt?: number; droppedAt?: number }>
}

export interface BusRoute {
  id: number
  name: string
  bus: string
  driver: string
  attendant: { name: string; phone: string }
  teacher: string
  /** In the morning's order. */
  stops: BusStop[]
  /** The oldest first. */
  journeys: Journey[]
}

const lines: [
  name: string,
  bus: string,
  driver: string,
  attendant: string,
  teacher: string,
  stops: string,
][] = [
  [
    'Lake View Road',
    'MH 12 AB 4501',
    'Ashok Jadhav',
    'Santosh More',
    'Kavita Joshi',
    'Boat Club,Lake View Colony,Rose Garden,Old Post Office,Temple Square,Market Yard,Shanti Nagar,Water Tank,City Library,Green Park,Clock Tower,Park Avenue',
  ],
  [
    'Station Road',
    'MH 12 AB 4502',
    'Balu Shinde',
    'Meena Pawar',
    '',
    'Railway Colony,Bus Depot,Court Road,Mill Corner',
  ],
  ['Hill Road', 'MH 12 CD 1187', 'Ganesh Salve', '', '', 'Hill Top,Forest Gate,Quarry Lane'],
]

/** When the bus is due at a stop on the day that lies `offset` days from today. */
export function dueAt({ stops }: BusRoute, stop: BusStop, kind: JourneyKind, offset = 0) {
  const place = stops.indexOf(stop)
  return kind === '1' ? day(offset, 7, place * 4) : day(offset, 15, 10 + (stops.length - 1 - place) * 4)
}

function pastJourney(route: BusRoute, kind: JourneyKind, offset: number): Journey {
  const atSchool = kind === '1' ? day(offset, 7, 56) : day(offset, 15, 2)
  const marks: Journey['marks'] = new Map()
  for (const stop of route.stops) {
    const atStop = dueAt(route, stop, kind, offset) + 60
    const [pickedUpAt, droppedAt] = kind === '1' ? [atStop, atSchool] : [atSchool, atStop]
    for (const { id } of stop.children) marks.set(id, { status: '1', pickedUpAt, droppedAt })
  }
  return { kind, date: day(offset), isRunning: false, handedOverAt: atSchool, stops: new Map(), marks }
}

/** The first route's second stop is the Sharmas'. Nobody boards at its fourth, and its fifth was never put on the map. */
export function openBuses(students: Student[], attendantPhone: string): BusRoute[] {
  const isSharma = ({ father }: Student) => father === 'Rohit Sharma'
  const riders = students.filter((student, index) => index % 7 === 3 && !isSharma(student))
  return lines.map(([name, bus, driver, attendant, teacher, stops], line) => {
    const route: BusRoute = {
      id: line + 1,
      name,
      bus,
      driver,
      teacher,
      attendant: { name: attendant, phone: attendant ? attendantPhone : '' },
      stops: stops.split(',').map((stopName, place) => ({
        id: (line + 1) * 100 + place + 1,
        name: stopName,
        latitude: (18.52 + line * 0.02 + place * 0.0021).toFixed(5),
        longitude: (73.84 + place * 0.0012 + (place % 3) * 0.0011).toFixed(5),
        children: riders.splice(0, 1 + (place % 2)),
      })),
      journeys: [],
    }
    if (line > 0) return route
    route.stops[1].children = students.filter(isSharma)
    route.stops[3].children = []
    Object.assign(route.stops[4], { latitude: 'null', longitude: 'null' })
    for (let offset = -7; offset < 0; offset++)
      route.journeys.push(pastJourney(route, '1', offset), pastJourney(route, '2', offset))
    return route
  })
}
