import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface ParentRoutes {
    Chat: Params | undefined
    StartConversation: Params | undefined
    GlobalFeedback: Params | undefined
    StudentsFeedback: Params | undefined
    DetailFeedBack: Params | undefined
    ListCats: Params | undefined
    ListRecords: Params | undefined
    ListSubRecords: Params | undefined
    ListDataCommunications: Params | undefined
    ListDataCommunicationsShow: Params | undefined
  }
  interface StaffRoutes {
    Feedback: Params | undefined
    Meet: Params | undefined
    ListCats: Params | undefined
    ListRecords: Params | undefined
    ReplyFeed: { name: string; data: Params; chatId: string | number }
  }
}

export const area: Area = {}
