import type { Id } from '@/store/records'

/** Unix seconds, or nothing. */
export type Time = Id | null

/** "1" is the pick-up journey, from the stops to school; "2" the drop journey. */
export type JourneyKind = '1' | '2'

export interface BusRoute {
  id: Id
  route_name?: string
  bus_no?: string
  driver_name?: string
  attender_name?: string
  teacher_name?: string
  /** 1 while the pick-up journey runs, 2 the drop journey; 3 or nothing while none does. */
  is_journey?: Id | null
}

export interface BusRouteDetails {
  stop_list?: { stop_name?: string; pickup_time?: Time; drop_time?: Time }[] | null
  /** When the children were left at school, or taken on there. */
  time?: Time
  /** Set while the drop journey runs. The details of the pick-up journey may lack it. */
  journey_status?: unknown
}

export interface BusStopStudent {
  student_id: Id
  student_name?: string
  class_name?: string
  section_name?: string
  phone?: Id | null
  /** "1" on the bus or dropped, "2" absent. */
  attendance_status?: Id | null
  /** Of the mark that was made on this phone. */
  time?: Time
  pickup_time?: Time
  drop_time?: Time
  isSelected?: boolean
}

export interface BusRouteStop {
  stop_id: Id
  stop_name?: string
  status?: Id | null
  arrival_time?: Time
  pickup_time?: Time
  drop_time?: Time
  latitude?: Id | null
  longitude?: Id | null
  student_list: BusStopStudent[]
}

/** A stop as the families see it. */
export interface TrackedStop {
  stop_name?: string
  status?: Id | null
  arrival_time?: Time
  eta?: Time
}

export interface ParentJourneyDetails {
  id?: Id
  journey_started?: unknown
  stop_data?: {
    journey_type?: Id
    school_picked?: unknown
    journey_over?: unknown
    stop_name?: string
    student_stop?: unknown
    bus_reached_at?: Time
    student_pickup_time?: Time
    student_drop_time?: Time
    pickup_time?: Time
    drop_time?: Time
    arrival_time?: Time
  } | null
  track_data?: TrackedStop[] | null
  attender_data?: { name?: string; phone?: Id | null } | null
}
