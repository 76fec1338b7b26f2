import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface ParentRoutes {
    YoutubePlayer: { link: string; title?: string }
  }
  interface StaffRoutes {
    E_Learning: Params | undefined
    VirtualClass: Params | undefined
    AddVirtualClass: Params | undefined
    YoutubePlayer: { link: string; title?: string }
    PreviewImageGatePassSchool: { imageUrl: string }
  }
}

export const area: Area = {}
