import type { Area, NotificationParameters } from '@/app/routes'
import type { Id } from '@/store/records'
import type { AbsenceRequest } from './absences/AbsentHistory'
import type { EventSummary } from './events/event'

/** `id` names the entry to open, and `time` a moment of its day. */
type DiaryParams = (NotificationParameters & { id?: Id; time?: number }) | undefined

type AbsenceParams =
  { item?: Omit<AbsenceRequest, 'attachment'> & { attachment?: string | null } } | undefined

declare module '@/app/routes' {
  interface Areas {
    schoolDay: {
      parent: {
        DiaryScreen: DiaryParams
        WorkDetails: undefined
        SubjectWorkDetails: { id: string | number; name?: string }
        Homework: undefined
        AttandanceX: undefined
        AbsentHistory: undefined
        ViewAbsenteeHistory: AbsenceParams
        Leave: undefined
        HolydayCalender: undefined
        Events: undefined
        Calebration: { item: EventSummary }
        TimeTable: undefined
        MealCalender: undefined
        DayCarePack: undefined
        TeacherComments: undefined
        MyQrCode: undefined
      }
      parentTabs: {
        Diary: DiaryParams
      }
      staff: {
        AbsentHistory: undefined
        ViewAbsenteeHistory: AbsenceParams
      }
    }
  }
}

const diary = () => import('./diary/DiaryScreen').then(file => file.DiaryScreen)
const absentHistory = () => import('./absences/AbsentHistory').then(file => file.AbsentHistory)
const absence = {
  load: () => import('./absences/ViewAbsenteeHistory').then(file => file.ViewAbsenteeHistory),
  example: {
    item: {
      name: 'Priya Sharma',
      start_date: 1796115600,
      end_date: 1796202000,
      reason: 'Fever since last night. The doctor wants him to rest for two days.',
      reply_on: 1796122800,
      reply_msg: 'Get well soon!',
    },
  },
}

export const area: Area<'schoolDay'> = {
  parent: {
    DiaryScreen: { load: diary, example: { fromNoti: true } },
    WorkDetails: () => import('./homework/HomeWork').then(file => file.HomeWork),
    SubjectWorkDetails: {
      load: () => import('./homework/ViewSubject').then(file => file.ViewSubject),
      example: { id: 911, name: 'Mathematics' },
    },
    Homework: () => import('./homework/HomeworkSubjects').then(file => file.Homework),
    AttandanceX: () => import('./attendance/AttandanceX').then(file => file.AttandanceX),
    AbsentHistory: absentHistory,
    ViewAbsenteeHistory: absence,
    Events: () => import('./events/Events').then(file => file.Events),
    Calebration: {
      load: () => import('./events/Calebration').then(file => file.Calebration),
      example: { item: { event_id: 304 } },
    },
    TimeTable: () => import('./calendars/TimeTable').then(file => file.TimeTable),
    Leave: () => import('./absences/Leave').then(file => file.Leave),
    HolydayCalender: () => import('./calendars/HolydayCalender').then(file => file.HolydayCalender),
    MealCalender: () => import('./calendars/MealCalender').then(file => file.MealCalender),
    DayCarePack: () => import('./DayCarePackPage').then(file => file.DayCarePackPage),
    TeacherComments: () => import('./TeacherComments').then(file => file.TeacherComments),
    MyQrCode: () => import('./MyQrCode').then(file => file.MyQrCode),
  },
  parentTabs: { Diary: diary },
  staff: { AbsentHistory: absentHistory, ViewAbsenteeHistory: absence },
}
