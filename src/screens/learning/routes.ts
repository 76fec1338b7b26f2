import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface ParentRoutes {
    Main_ELearn: Params | undefined
    E_learning: Params | undefined
    Subject: Params | undefined
    VideoLearning: Params | undefined
    DigitalContents: Params | undefined
    AssesmentView: Params | undefined
    LeaderBoard: Params | undefined
    Testing: Params | undefined
    VirtualClassRoom: Params | undefined
    TestReport: Params | undefined
    TestLeaderBoard: Params | undefined
    ProgressReport: Params | undefined
    FullVideoPlayer: { uri: string }
  }
  interface StaffRoutes {
    FullVideoPlayer: { uri: string }
  }
}

const player = {
  load: () => import('./FullVideoPlayer').then(file => file.FullVideoPlayer),
  example: { uri: '/files/film.mp4' },
}

export const area: Area = {
  parent: { FullVideoPlayer: player },
  staff: { FullVideoPlayer: player },
}
