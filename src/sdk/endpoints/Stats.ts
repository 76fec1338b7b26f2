import type { Endpoints } from '../endpoint'

export const Stats = {
  getEmailStats: 'get stats-email API_URN_GET_EMAIL_STATS',
  getSMSStats: 'get stats-sms API_URN_GET_SMS_STATS',
  getVisitorsStats: 'get stats-visitor API_URN_GET_VISITORS_STATS',
  getHolidaysStats: 'get stats-holiday API_URN_GET_HOLIDAYS_STATS',
  getEventsStats: 'get stats-event API_URN_GET_EVENTS_STATS',
  getInstaAlertStats: 'get stats-insta-alert API_URN_GET_INSTA_ALERT_STATS',
  getDaycareStudentStats: 'get stats-daycare-student API_URN_GET_DAYCARE_STUDENT_STATS',
  getClassStudentStats: 'get stats-class-student API_URN_GET_CLASS_STUDENT_STATS',
} satisfies Endpoints
