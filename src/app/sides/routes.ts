import type { Area, Arrival } from '../routes'

declare module '../routes' {
  interface Areas {
    sides: {
      root: {
        Parent: Arrival | undefined
        Admin: Arrival | undefined
      }
    }
  }
}

/** The two signed-in sides: each is a stack of the areas' screens that begins with its tabs. */
export const sides: Area<'sides'> = {
  root: {
    Parent: () => import('./parent/ParentRoute').then(file => file.ParentRoute),
    Admin: () => import('./staff/AdminRoute').then(file => file.AdminRoute),
  },
}
