import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface RootRoutes {
    Gallery: Params | undefined
    SubListGallery: { id: string | number; AlbumName?: string }
  }
  interface StaffRoutes {
    InstaAlert: Params | undefined
    Gallery: Params | undefined
    AddPhoto: Params | undefined
    AddVideo: Params | undefined
  }
}

export const area: Area = {}
