import type { NotificationParameters } from '@/app/routes'
import type { NotificationPayload } from '@/session/notifications/router'

/** What the notification says by which the user came to a screen; nothing where they came another way. */
export const notificationOf = ({ params }: { params?: object }): NotificationPayload =>
  (params as NotificationParameters | undefined)?.notification_data ?? {}
