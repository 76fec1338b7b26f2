/*
 * Registers the gallery's screens with the app's navigation, once as types and once as values. The
 * type side merges a `media` entry into the shared `Areas` interface, and the value side, `area`,
 * maps the same route names to loaders. `Area<'media'>` ties both together, so a new screen needs
 * an entry in each. A loader calls `import()` inside a function, so a screen's module is asked for
 * when its loader runs, not when these routes are read.
 */
import type { Area } from '@/app/routes'
import type { Id } from '@/store/records'
import type { AlbumEditRecord } from './albums/AddPhoto'
import type { InstaAlertRow } from './alerts/AlertCard'
import type { VideoRecord } from './videos/useVideoForm'

/** A tile of the menu hands over its sub-modules' ids, a notification its payload. */
type GalleryParams = { module_id?: Id; notification_data?: Record<string, unknown> } | string[] | undefined

interface AlbumParams {
  id: Id
  AlbumName?: string
  /** May add photos. */
  isRight?: boolean
  isAdmin?: boolean
  hasUpdateAccess?: boolean
  hasAddAccess?: boolean
  hasDeleteAccess?: boolean
}

/**
 * The imports above make this file a module, so the block extends the existing `@/app/routes`
 * instead of declaring a new one.
 */
declare module '@/app/routes' {
  interface Areas {
    media: {
      root: {
        Gallery: GalleryParams
        SubListGallery: AlbumParams
      }
      staff: {
        Gallery: GalleryParams
        SubListGallery: AlbumParams
        AddPhoto: { data: AlbumEditRecord[] } | undefined
        /**
         * May be opened with no params. With a record, `AddVideoDrive` reads the first one's id to
         * word its success message.
         */
        AddVideo: { data: VideoRecord[] } | undefined
        AddVideoDrive: { data: VideoRecord[] } | undefined
        SignInGoogle: undefined
        InstaAlert: undefined
        AddAlert: { id: Id; isSelectionOpen?: boolean } | undefined
        /**
         * Has no `undefined`, so whoever opens this screen must hand over the alert itself.
         */
        ViewAlert: { item: InstaAlertRow; classes?: unknown[] }
        AddEditCat: { id: Id; name?: string; isSelectionOpen?: boolean } | undefined
        InstaStats: undefined
      }
    }
  }
}

// In the staff's own stack too: from the root alone, opening a form would close the gallery.
const gallery = {
  Gallery: () => import('./Gallery').then(file => file.Gallery),
  SubListGallery: {
    load: () => import('./albums/SubListGallery').then(file => file.SubListGallery),
    example: { id: 603, AlbumName: 'Diwali at School', isRight: true, isAdmin: true, hasDeleteAccess: true },
  },
}

export const area: Area<'media'> = {
  root: gallery,
  staff: {
    ...gallery,
    AddPhoto: () => import('./albums/AddPhoto').then(file => file.AddPhoto),
    AddVideo: () => import('./videos/AddVideo').then(file => file.AddVideo),
    AddVideoDrive: () => import('./videos/AddVideoDrive').then(file => file.AddVideoDrive),
    SignInGoogle: () => import('./videos/SignInGoogle').then(file => file.SignInGoogle),
    InstaAlert: () => import('./alerts/InstaAlert').then(file => file.InstaAlert),
    // The module exports this screen under a name that differs from the route's, so both names
    // must be kept in step here.
    AddAlert: () => import('./alerts/AddAlert').then(file => file.AddHolidayList),
    ViewAlert: {
      load: () => import('./alerts/ViewAlert').then(file => file.ViewAlert),
      example: {
        item: {
          id: 522,
          category_name: 'General',
          added_by: 'Meera Iyer',
          date: 1_777_780_000,
          alert_comment: 'Please send a filled water bottle every day. The afternoons are getting warmer.',
        },
      },
    },
    AddEditCat: () => import('./alerts/AddEditCat').then(file => file.AddEditCat),
    InstaStats: () => import('./alerts/InstaStats').then(file => file.InstaStats),
  },
}
