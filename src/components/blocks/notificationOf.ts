import type { NotificationPayload } from '@/app/notifications/router'
import type { NotificationParameters } from '@/app/routes'

/** What the notification says by which the user came to a screen; nothing where they came another way. */
export const notificationOf = ({ params }: { params?: object }): NotificationPayload =>
  (params as NotificationParameters | undefined)?.notification_data ?? {}
