import type { Endpoints } from '../endpoint'

export const Bustracking = {
  BusRouteView: 'get bus-tracking-student-table-data API_URN_BUSTRACKING_BUS_ROUTE_VIEW_ADMIN',
  BusSendAlertAdmin: 'post bus-tracking-send-alert API_URN_BUSTRACKING_SEND_ALERT_ADMIN',
  getBusRouteTableDataAdmin: 'get bus-route-table-data API_URN_BUSTRACKING_BUSROUTE_TABLE_DATA_ADMIN',
  busStopDropdownDetails: 'get bus-route-stop-drop-down API_URN_STOP_ROUTE_DROPDOWN_ADMIN',
  StudentAttendancePickupStore:
    'post bus-student-attendance-pickup-from-stop API_URN_BUSTRACKING_STUDENT_ATTENDANCE_PICKUP_FROM_STOP_ADMIN',
  StudentAttendanceDropAtSchool:
    'post bus-student-attendance-dropped-at-school API_URN_BUSTRACKING_STUDENT_ATTENDANCE_DROPPED_AT_SCHOOL_ADMIN',
  StudentAttendancePickupFromSchool:
    'post bus-student-attendance-pickup-from-school API_URN_BUSTRACKING_STUDENT_ATTENDANCE_PICKUP_FROM_SCHOOL_ADMIN',
  StudentAttendanceDropAtStop:
    'post bus-student-attendance-dropped-at-stop API_URN_BUSTRACKING_STUDENT_ATTENDANCE_DROPPED_AT_STOP_ADMIN',
  StudentAttendanceGetRouteStop:
    'get get-route-stop API_URN_BUSTRACKING_STUDENT_ATTENDANCE_GET_ROUTE_STOP_ADMIN',
  StudentAttendanceGetRouteDETAILS:
    'get get-route-details API_URN_BUSTRACKING_STUDENT_ATTENDANCE_GET_ROUTE_DETAILS_ADMIN',
  BusSyncAttendance: 'post bus-sync-attendance API_URN_BUSTRACKING_BUS_SYNC_ATTENDANCE_ADMIN',
  BusJourneystore: 'post bus-journey-store API_URN_BUSTRACKING_BUS_JOURNEY_STORE_ADMIN',
  BusJourneyStopStatus: 'post bus-stop-status API_URN_BUSTRACKING_BUS_JOURNEY_STOP_STATUS_ADMIN',
  BusJourneyEndAdmin: 'post bus-journey-end API_URN_BUSTRACKING_BUS_JOURNEY_END_ADMIN',
  BusTrackingGpsLocationData:
    'get bus-tracking-location-gps-data API_URN_BUSTRACKING_BUS_GET_TRACKING_LOCATION_GPS_DATA',
  BusTrackingStopLocationData: 'get bus-tracking-stops-data API_URN_BUSTRACKING_BUS_GET_TRACKING_STOPS_DATA',
  BusJourneyGetdetailsParent:
    'get student/get-journey-details API_URN_BUSTRACKING_BUS_JOURNEY_GET_DETAILS_PARENT',
  BusGetAttendancedetailsParent:
    'get student/get-attendance-details API_URN_BUSTRACKING_BUS_GET_ATTENDANCE_DETAILS_PARENT',
} satisfies Endpoints
