import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface StaffRoutes {
    BirthdayReminder: Params | undefined
    HolidayCalender: Params | undefined
    Events: Params | undefined
    AddEvents: Params | undefined
    Calebration: { item: { event_id: string | number } }
    ViewHoliday: Params | undefined
  }
}

export const area: Area = {}
