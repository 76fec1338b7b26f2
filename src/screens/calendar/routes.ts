/*
 * Declares the calendar's screens for staff twice: as types, which give the parameters each one
 * takes, and as loaders, which import its module when called. The two halves go by the same screen
 * names, and navigation elsewhere is typed by the first half. A new screen therefore needs an
 * entry in both.
 */
import type { Area, NotificationParameters } from '@/app/routes'
import type { Id } from '@/store/records'
import type { EventCategoryRecord, EventRecord } from './events/event'

/**
 * Merges into the `Areas` interface of the routes module, so screens elsewhere can take their
 * props by name from `StaffScreen`.
 */
declare module '@/app/routes' {
  interface Areas {
    calendar: {
      staff: {
        Events: NotificationParameters | undefined
        /** With `data` it changes that event; `id` is empty even then. */
        AddEvents: { id?: Id; data?: EventRecord; hasUpdateAccess?: boolean } | undefined
        /** The month of that day, "YYYY-MM-DD". `EventList` shows until the whole month has come. */
        AllEvents: { generalEventCurrentDate?: string; EventList?: EventRecord[] } | undefined
        /**
         * Has no `undefined` beside it, so this screen cannot be opened without an event. Only the
         * id is demanded of it.
         */
        Calebration: { item: { event_id: Id } }
        AddEventsCategory: { id?: Id; data?: EventCategoryRecord; hasUpdateAccess?: boolean } | undefined
        SampleEventForm: undefined

        HolidayCalender: NotificationParameters | undefined
        /** With `SelectedID` it changes that holiday. */
        AddHolidayList: { SelectedID?: Id; hasUpdateAccess?: boolean } | undefined
        ViewHoliday: undefined

        BirthdayReminder: NotificationParameters | undefined
      }
    }
  }
}

/**
 * Every loader picks the named export out of its module, so renaming a screen's component means
 * changing its line here as well.
 */
export const area: Area<'calendar'> = {
  staff: {
    // The import sits inside a function, so the module is not requested until the function is
    // called.
    Events: () => import('./events/Events').then(file => file.Events),
    AddEvents: {
      // The object form carries sample parameters beside the loader. These ones have an empty `id`
      // and put the event's own id in `data`, the same shape that the event list sends for an
      // edit.
      load: () => import('./events/AddEvents').then(file => file.AddEvents),
      example: { id: '', data: { event_id: 304 }, hasUpdateAccess: true },
    },
    AllEvents: () => import('./events/AllEvents').then(file => file.AllEvents),
    Calebration: {
      load: () => import('./events/Calebration').then(file => file.Calebration),
      example: { item: { event_id: 304 } },
    },
    AddEventsCategory: () => import('./events/AddEventsCategory').then(file => file.AddEventsCategory),
    SampleEventForm: () => import('./events/SampleEventForm').then(file => file.SampleEventForm),

    HolidayCalender: () => import('./holidays/HolidayCalender').then(file => file.HolidayCalender),
    AddHolidayList: {
      // With an id in the sample, the form opens as a change and not as a new holiday.
      load: () => import('./holidays/AddHolidayList').then(file => file.AddHolidayList),
      example: { SelectedID: 401, hasUpdateAccess: true },
    },
    ViewHoliday: () => import('./holidays/ViewHoliday').then(file => file.ViewHoliday),

    BirthdayReminder: () => import('./birthdays/BirthdayReminder').then(file => file.BirthdayReminder),
  },
}
