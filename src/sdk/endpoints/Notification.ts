import type { Endpoints } from '../endpoint'

export const Notification = {
  sendStudentNotification: 'post send-student-notification API_URN_SEND_STUDENT_NOTIFICATION',
} satisfies Endpoints
