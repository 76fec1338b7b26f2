/*
 * Declares the screens of the enquiries area twice: as types, with the parameters each one takes,
 * and as values that tell how to load them. The types are merged into the shared routes module, so
 * navigation elsewhere can be checked against them. The loaders are dynamic imports, so a screen's
 * module is fetched when its loader is called and not when this table is read.
 */
import type { Area, NotificationParameters } from '@/app/routes'
import type { Id } from '@/store/records'
import type { EnquiryRecord, NamedEntry } from './enquiry'

/** With an id a form renames that entry, without one it adds a new one. */
type AddsOrRenames = { id?: Id | null; data?: NamedEntry; hasUpdateAccess?: boolean } | undefined

/**
 * `Areas` is an interface, so this declaration adds to it instead of replacing it. A new screen
 * needs its parameters here and a loader under the same name in `area`.
 */
declare module '@/app/routes' {
  interface Areas {
    enquiries: {
      staff: {
        Enquiry: NotificationParameters | undefined
        /** With `data` it changes that enquiry. */
        AddEnquiry:
          | { id?: Id; data?: EnquiryRecord; hasUpdateAccess?: boolean; isAdmin?: boolean }
          | undefined
        ViewEnquiry: { id: Id; name?: string; status?: string }
        NextFollowUpUpdate: { id: Id }
        /**
         * The enquiry's id is called `eid` on this route, unlike the `id` of the other ones.
         */
        DropEnquiry: { eid: Id; fromEnq?: boolean }
        UpdateEnquirySource: AddsOrRenames
        AddReason: AddsOrRenames
        EditEnquiry: { data: EnquiryRecord; hasUpdateAccess?: boolean }
        UpdateEnquiry: undefined
      }
    }
  }
}

/**
 * Each loader picks the named export out of its module. Screens that cannot open without
 * parameters are written as an object with an `example` of them; `AddEnquiry` has one too, though
 * its parameters may be left out. The others are a bare loader.
 */
export const area: Area<'enquiries'> = {
  staff: {
    Enquiry: () => import('./pipeline/Enquiry').then(file => file.Enquiry),
    AddEnquiry: {
      load: () => import('./form/AddEnquiry').then(file => file.AddEnquiry),
      example: { id: 1012, data: { id: 1012 }, hasUpdateAccess: true },
    },
    ViewEnquiry: {
      load: () => import('./ViewEnquiry').then(file => file.ViewEnquiry),
      example: { id: 1010, name: 'Zoya Ansari', status: 'Follow Up' },
    },
    NextFollowUpUpdate: {
      load: () => import('./NextFollowUpUpdate').then(file => file.NextFollowUpUpdate),
      example: { id: 1012 },
    },
    DropEnquiry: {
      load: () => import('./DropEnquiry').then(file => file.DropEnquiry),
      example: { eid: 1012, fromEnq: true },
    },
    UpdateEnquirySource: () => import('./UpdateEnquirySource').then(file => file.UpdateEnquirySource),
    AddReason: () => import('./AddReason').then(file => file.AddReason),
    EditEnquiry: {
      load: () => import('./EditEnquiry').then(file => file.EditEnquiry),
      example: { data: { id: 1010 }, hasUpdateAccess: true },
    },
    UpdateEnquiry: () => import('./UpdateEnquiry').then(file => file.UpdateEnquiry),
  },
}
