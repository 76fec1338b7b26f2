/*
 * Declares the params of the conversation screens and maps each route name to a function that
 * loads its component. The types are merged into Areas of the app's routes, and `area` is typed by
 * Area<'conversations'>, so a route is declared in one place and given its loader in the other.
 * Routes that require params are objects with a `load` function and an `example` of those params;
 * the others are bare loaders.
 */
import type { Area } from '@/app/routes'
import type { Id } from '@/store/records'
import type { ThreadParams } from './threads/ChatComponent'
import type { Conversation } from './whatsapp/wording'

type Name = string | null

/** Both sides have these. */
interface PlannerRoutes {
  ListCats: undefined
  /**
   * ListCats sends `catid` and `cname`; each param may be left out, and so may the whole object.
   */
  ListRecords: { catid?: Id; cname?: string; subid?: Id } | undefined
  ListDataCommunications: { catid: Id; subid: Id }
  ListDataCommunicationsShow: { id: Id }
}

/**
 * Merges with the interface that the module already declares. TypeScript treats this as an
 * augmentation only because the file has imports and so is a module itself.
 */
declare module '@/app/routes' {
  interface Areas {
    conversations: {
      parent: PlannerRoutes & {
        Chat: ThreadParams & { student_name?: Name; full_name?: Name; sender_user_type?: Name }
        StartConversation: undefined
        GlobalFeedback: undefined
        StudentsFeedback: undefined
        DetailFeedBack: { name?: Name; chatId: Id }
        ListSubRecords: { id: Id }
      }
      staff: PlannerRoutes & {
        /**
         * The same name stands for different screens: a parent's Chat is one thread and needs its
         * params, while the staff's takes none and their single thread is ChatX.
         */
        Chat: undefined
        ChatX: ThreadParams & {
          sender_name?: Name
          reciver_name?: Name
          fromMeet?: boolean
          /**
           * Left unknown because ChatX only hands it on to ManageStaff; the example there is the
           * text of a list.
           */
          staffId?: unknown
        }
        Comment: undefined
        Meet: undefined
        AddGroup: { title?: string } | undefined
        ManageStaff: { title?: string; chatId: Id; staffId?: unknown }
        Feedback: undefined
        ReplyFeed: { name?: Name; data?: object; chatId: Id }
        Whatsapp: undefined
        Chatdetails: { item: Conversation }
      }
      staffTabs: { Chat: undefined }
    }
  }
}

/**
 * Spread into both areas below. Each import() sits inside a function, so a screen's module is
 * requested only when its loader is called.
 */
const planners = {
  ListCats: () => import('./planners/folders').then(file => file.ListCats),
  ListRecords: () => import('./planners/ListRecords').then(file => file.ListRecords),
  ListDataCommunications: {
    // Several loaders name the folders module; it is evaluated once, and each `then` picks its own
    // export.
    load: () => import('./planners/folders').then(file => file.ListDataCommunications),
    example: { catid: 1, subid: 11 },
  },
  ListDataCommunicationsShow: {
    load: () => import('./planners/ListDataCommunicationsShow').then(file => file.ListDataCommunicationsShow),
    example: { id: 9301 },
  },
}

const [child, teacher] = ['Aarav Sharma', 'Kavita Joshi']
/**
 * The part that the Chat and ChatX examples share; each adds the names its side shows.
 */
const thread = { chatId: 6000, chat_end: '0' }

/**
 * Held in one constant because the staff's stack and their tab both open this screen.
 */
const conversations = () => import('./threads/TeacherComments').then(file => file.TeacherComments)

export const area: Area<'conversations'> = {
  parent: {
    ...planners,
    Chat: {
      // With "lv_parent" as the sender type, the example takes the branch of Chat that puts the
      // student's name first.
      load: () => import('./threads/Chat').then(file => file.Chat),
      example: {
        ...thread,
        name: teacher,
        student_name: child,
        full_name: teacher,
        sender_user_type: 'lv_parent',
      },
    },
    StartConversation: () => import('./threads/StartConversation').then(file => file.StartConversation),
    StudentsFeedback: () => import('./feedback/StudentsFeedback').then(file => file.StudentsFeedback),
    GlobalFeedback: () => import('./feedback/GlobalFeedback').then(file => file.GlobalFeedback),
    DetailFeedBack: {
      load: () => import('./feedback/FeedbackScreens').then(file => file.DetailFeedBack),
      example: { name: 'Alpha School', chatId: 9102 },
    },
    ListSubRecords: {
      load: () => import('./planners/folders').then(file => file.ListSubRecords),
      example: { id: 1 },
    },
  },
  staff: {
    ...planners,
    // In the stack, too: a notification that turned to the tab would close the form that lies over it.
    Chat: conversations,
    ChatX: {
      load: () => import('./threads/ChatX').then(file => file.ChatX),
      example: { ...thread, name: child, sender_name: child, reciver_name: teacher },
    },
    Comment: () => import('./threads/Comment').then(file => file.Comment),
    Meet: () => import('./meetings/Meet').then(file => file.Meet),
    AddGroup: () => import('./meetings/AddGroup').then(file => file.AddGroup),
    ManageStaff: {
      load: () => import('./meetings/ManageStaff').then(file => file.ManageStaff),
      example: { title: 'Manage staff', chatId: 9201, staffId: '[102,103]' },
    },
    Feedback: () => import('./feedback/Feedback').then(file => file.Feedback),
    ReplyFeed: {
      load: () => import('./feedback/FeedbackScreens').then(file => file.ReplyFeed),
      example: { name: child, chatId: 9101 },
    },
    Whatsapp: () => import('./whatsapp/Whatsapp').then(file => file.Whatsapp),
    Chatdetails: {
      // The whole conversation travels as the param, not just its id.
      load: () => import('./whatsapp/Chatdetails').then(file => file.Chatdetails),
      example: { item: { id: 9401, name: 'Sunita Kulkarni' } },
    },
  },
  staffTabs: { Chat: conversations },
}
