/*
 * Declares which parameters each teaching screen takes, for parents and for staff, and how the
 * screen is loaded. The first half adds these types to the app's own list of areas; `area` then
 * gives a loader under each of the same route names. Screens come in through dynamic imports, so
 * their modules are fetched when a loader is called and not along with this table. Entries for
 * screens with parameters also carry an example of them. A new screen needs its line in both
 * halves.
 */
import type { Area } from '@/app/routes'
import type { Id } from '@/store/records'
import type { Band } from './assessments/E_LearningSetting'
import type { Meeting } from './meetings/meeting'

/** What a list hands to the form that edits its row. */
interface Edited<Row> {
  /**
   * A form opened for a new row gets none of these, so it can't count on an id or a row being
   * there.
   */
  id?: Id
  data?: Row
  hasUpdateAccess?: boolean
}

/** A subtopic, with as much of its place in the curriculum as the opener knows. */
interface SubtopicParameters {
  /**
   * These two are needed wherever a subtopic is opened; the rest may be missing, and a screen has
   * to cope without them.
   */
  curriculumId: Id
  subTopicId: Id
  subTopicsName?: string
  chapterId?: Id
  topicId?: Id
  skillId?: Id
}

/**
 * TypeScript merges this interface with the `Areas` of that module, so other areas can add theirs
 * in the same way. The imports above make this file a module, without which the block would
 * declare the module afresh instead of extending it.
 */
declare module '@/app/routes' {
  interface Areas {
    teaching: {
      parent: {
        /**
         * The parameters are the same as under `staff`, which lets both areas share one `player`
         * entry.
         */
        YoutubePlayer: { link: string; title?: string }
      }
      staff: {
        E_Learning: undefined
        /**
         * Where `undefined` is allowed, the screen may be opened with no parameters at all, as for
         * adding something new. Where it isn't, the opener must pass them.
         */
        AddCategoryE_Learning: { id?: Id; name?: string } | undefined
        AddTutorial: { id?: Id } | undefined
        VideoLearning: { id: Id; name?: string; category?: string }
        AddAssesment: { id?: Id } | undefined
        AssesmentView: { id: Id; name?: string }
        ViewStudent: { id: Id; name?: string }
        E_LearningSetting: undefined
        /**
         * `Band` and `Meeting` are imported as types only. Such imports vanish at build time, so
         * naming them here doesn't load the screen that declares `Band`.
         */
        AddE_LearningSetting: Edited<Band> | undefined
        VirtualClass: undefined
        AddVirtualClass: Edited<Meeting> | undefined
        /**
         * Takes the row itself and has no separate id, so the meeting's own `id` is what
         * identifies it.
         */
        VirtualMeet: { data: Meeting }
        CurriculumTeacherList: undefined
        CurriculumList: { staffId?: Id } | undefined
        CurriculumSection: { curriculumId: Id; curriculumName?: string; staffId?: Id }
        CurriculumTopics: { curriculumId: Id; chapterId: Id; chapterName?: string }
        /**
         * `chapterId` may be missing here, though the list of topics can't be opened without it.
         */
        CurriculumSubTopics: { curriculumId: Id; topicId: Id; topicName?: string; chapterId?: Id }
        CurriculumDescription: SubtopicParameters & { chapterName?: string }
        EvaluateList: SubtopicParameters
        ContentDetailsOfTopics: { chapterName?: string } | undefined
        YoutubePlayer: { link: string; title?: string }
      }
    }
  }
}

/**
 * One entry for both areas, so a change here reaches parents and staff alike. The component is
 * exported as `YoutubePlayerX`, not under the route's name.
 */
const player = {
  load: () => import('./YoutubePlayer').then(file => file.YoutubePlayerX),
  example: { link: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ', title: 'Morning assembly' },
}

/**
 * Example for the two screens that take a whole subtopic. It leaves out `chapterName`, which is
 * optional where it is known at all.
 */
const subtopic = {
  curriculumId: 1,
  chapterId: 102,
  topicId: 1021,
  subTopicId: 10212,
  subTopicsName: 'Show and explain',
  skillId: 2,
}

/**
 * The keys must be the route names declared above. A bare function stands for a screen without
 * parameters; the others pair `load` with an `example` that has to fit the declared type.
 */
export const area: Area<'teaching'> = {
  parent: { YoutubePlayer: player },
  staff: {
    // `import()` gives the whole module, so `then` picks the named export that is the screen.
    E_Learning: () => import('./content/E_Learning').then(file => file.E_Learning),
    AddCategoryE_Learning: {
      load: () => import('./content/AddCategoryE_Learning').then(file => file.AddCategoryE_Learning),
      example: { id: 1301, name: 'Fractions' },
    },
    AddTutorial: {
      load: () => import('./content/AddTutorial').then(file => file.AddTutorial),
      example: { id: 14001 },
    },
    VideoLearning: {
      load: () => import('./content/VideoLearning').then(file => file.VideoLearning),
      example: { id: 14001, name: 'Halves and quarters', category: 'Fractions' },
    },
    AddAssesment: {
      load: () => import('./assessments/AddAssesment').then(file => file.AddAssesment),
      example: { id: 1501 },
    },
    AssesmentView: {
      load: () => import('./assessments/AssesmentView').then(file => file.AssesmentView),
      example: { id: 1505, name: 'Mathematics' },
    },
    ViewStudent: {
      load: () => import('./assessments/ViewStudent').then(file => file.ViewStudent),
      example: { id: 1505 },
    },
    E_LearningSetting: () => import('./assessments/E_LearningSetting').then(file => file.E_LearningSetting),
    AddE_LearningSetting: {
      load: () => import('./assessments/AddE_LearningSetting').then(file => file.AddE_LearningSetting),
      example: {
        id: 10,
        data: { id: 10, from_value: 0, to_value: 1, grade: 'E', remarks: 'Needs a fresh start' },
      },
    },
    VirtualClass: () => import('./meetings/VirtualClass').then(file => file.VirtualClass),
    AddVirtualClass: {
      // The id stands twice, once for the form and once in the row. The row carries the link and
      // the start because the edit operation's own answer has neither.
      load: () => import('./meetings/AddVirtualClass').then(file => file.AddVirtualClass),
      example: {
        id: 901,
        data: { id: 901, meeting_url: 'https://meet.example.com/alpha', schedule_date: 1798799400 },
      },
    },
    VirtualMeet: {
      // An id is enough for a valid example, since the other fields of a meeting are optional.
      load: () => import('./meetings/VirtualMeet').then(file => file.VirtualMeet),
      example: { data: { id: 902 } },
    },
    CurriculumTeacherList: () =>
      import('./curriculum/CurriculumTeacherList').then(file => file.CurriculumTeacherList),
    CurriculumList: {
      load: () => import('./curriculum/CurriculumList').then(file => file.CurriculumList),
      example: { staffId: 102 },
    },
    CurriculumSection: {
      load: () => import('./curriculum/CurriculumSection').then(file => file.CurriculumSection),
      example: { curriculumId: 1, curriculumName: 'Numbers and shapes', staffId: 102 },
    },
    CurriculumTopics: {
      load: () => import('./curriculum/CurriculumTopics').then(file => file.CurriculumTopics),
      example: { curriculumId: 1, chapterId: 102, chapterName: 'Fractions' },
    },
    CurriculumSubTopics: {
      // File and component are called `SubTopics`, unlike the route, so a search for the route's
      // name doesn't lead to them.
      load: () => import('./curriculum/SubTopics').then(file => file.SubTopics),
      example: { curriculumId: 1, chapterId: 102, topicId: 1021, topicName: 'First steps' },
    },
    CurriculumDescription: {
      load: () => import('./curriculum/CurriculumDescription').then(file => file.CurriculumDescription),
      example: subtopic,
    },
    EvaluateList: {
      load: () => import('./curriculum/EvaluateList').then(file => file.EvaluateList),
      example: subtopic,
    },
    ContentDetailsOfTopics: {
      load: () => import('./curriculum/ContentDetailsOfTopics').then(file => file.ContentDetailsOfTopics),
      example: { chapterName: 'Markets' },
    },
    YoutubePlayer: player,
  },
}
