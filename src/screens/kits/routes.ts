import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface ParentRoutes {
    kitOrdering: Params | undefined
    addToCart: Params | undefined
    kitNameList: Params | undefined
    cheakOutPage: Params | undefined
    parentKitCheakOut: Params | undefined
    OrderList: Params | undefined
    OrderDetailsParentsKit: Params | undefined
  }
  interface StaffRoutes {
    OrdersList: Params | undefined
  }
}

export const area: Area = {}
