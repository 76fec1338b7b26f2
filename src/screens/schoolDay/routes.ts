import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface ParentRoutes {
    DiaryScreen: { id?: string | number; time?: number; fromNoti?: boolean } | undefined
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
  interface StaffRoutes {
    AbsentHistory: Params | undefined
    ViewAbsenteeHistory: { item: Params }
  }
}

export const area: Area = {}
