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
  }
}

const player = {
  load: () => import('./YoutubePlayer').then(file => file.YoutubePlayer),
  example: { link: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ', title: 'Morning assembly' },
}

export const area: Area = {
  parent: { YoutubePlayer: player },
  staff: { YoutubePlayer: player },
}
