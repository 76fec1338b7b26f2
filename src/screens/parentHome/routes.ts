/*
 * Describes the screens of the parent's home area twice: as types for the parameters each one
 * takes, and as loaders that import its module when called. The two lists have to name the same
 * screens.
 */
import type { Area, Arrival, NotificationParameters } from '@/app/routes'
import type { DiaryEntry } from './feed/ViewDiary'

declare module '@/app/routes' {
  // Merges with the interface of the same name in the routes module, so this adds an area and
  // replaces none.
  interface Areas {
    parentHome: {
      parent: {
        Dashboard: undefined
        Feeds: undefined
        InstaAlertX: NotificationParameters | undefined
        ViewDiary: { data: DiaryEntry }
      }
      parentTabs: {
        Home: Arrival | undefined
        Feeds: undefined
        Search: undefined
        Profile: undefined
      }
    }
  }
}

export const area: Area<'parentHome'> = {
  parent: {
    Dashboard: () => import('./dashboard/DashboardPage').then(file => file.DashboardPage),
    // This entry and the `Feeds` tab below load the same module but take different components from
    // it.
    Feeds: () => import('./feed/Feeds').then(file => file.FeedsPage),
    ViewDiary: {
      // This screen can't do without its parameter, so the loader comes with an example of it.
      load: () => import('./feed/ViewDiary').then(file => file.ViewDiary),
      example: {
        data: {
          activity_name: 'Food',
          message: 'Ate everything, and asked for more carrots.',
          created_at: 1767000000,
          document_name: '/files/scene/9.png',
        },
      },
    },
    InstaAlertX: () => import('./alerts/InstaAlertX').then(file => file.InstaAlertX),
  },
  parentTabs: {
    Home: () => import('./Home').then(file => file.Home),
    Feeds: () => import('./feed/Feeds').then(file => file.Feeds),
    Search: () => import('./Search').then(file => file.Search),
    Profile: () => import('./Profile').then(file => file.Profile),
  },
}
