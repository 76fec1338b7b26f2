import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface RootRoutes {
    Parent: Params | undefined
    ChangePass: Params | undefined
  }
  interface ParentRoutes {
    Dashboard: Params | undefined
    Feeds: Params | undefined
    InstaAlertX: Params | undefined
    ChangePass: Params | undefined
  }
  interface ParentTabs {
    Home: Params | undefined
    Feeds: Params | undefined
    Diary: Params | undefined
    Search: Params | undefined
    Profile: Params | undefined
  }
}

export const area: Area = {
  root: {
    Parent: () => import('./ParentRoute').then(file => file.ParentRoute),
  },
}
