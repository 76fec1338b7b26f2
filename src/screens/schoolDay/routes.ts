import type { Area, NotificationParameters } from '@/app/routes'
import type { Id } from '@/store/records'

/** `id` names the entry to open, and `time` a moment of its day. */
export type DiaryParams = (NotificationParameters & { id?: Id; time?: number }) | undefined

declare module '@/app/routes' {
  interface ParentRoutes {
    DiaryScreen: DiaryParams
    WorkDetails: Params | undefined
    SubjectWorkDetails: { id: string | number; name?: string }
    Homework: Params | undefined
    AttandanceX: Params | undefined
    AbsentHistory: Params | undefined
    ViewAbsenteeHistory: { item: Params }
    Leave: Params | undefined
    HolydayCalender: Params | undefined
    Events: Params | undefined
    Calebration: { item: { event_id: string | number } }
    TimeTable: Params | undefined
    MealCalender: Params | undefined
    DayCarePack: Params | undefined
    TeacherComments: Params | undefined
    MyQrCode: Params | undefined
  }
  interface ParentTabs {
    Diary: DiaryParams
  }
  interface StaffRoutes {
    AbsentHistory: Params | undefined
    ViewAbsenteeHistory: { item: Params }
  }
}

const diary = () => import('./diary/DiaryScreen').then(file => file.DiaryScreen)
const absentHistory = () => import('./absences/AbsentHistory').then(file => file.AbsentHistory)

export const area: Area = {
  parent: {
    DiaryScreen: { load: diary, example: { fromNoti: true } },
    AbsentHistory: absentHistory,
    Leave: () => import('./absences/Leave').then(file => file.Leave),
    HolydayCalender: () => import('./calendars/HolydayCalender').then(file => file.HolydayCalender),
    MealCalender: () => import('./calendars/MealCalender').then(file => file.MealCalender),
    DayCarePack: () => import('./DayCarePackPage').then(file => file.DayCarePackPage),
    TeacherComments: () => import('./TeacherComments').then(file => file.TeacherComments),
    MyQrCode: () => import('./MyQrCode').then(file => file.MyQrCode),
  },
  parentTabs: { Diary: diary },
  staff: { AbsentHistory: absentHistory },
}
