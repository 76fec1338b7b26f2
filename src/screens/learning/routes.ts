/*
 * Registers the learning screens with the app in two halves that belong together: the params each
 * screen takes, added to the app's route types, and the loader for each screen. The loaders use
 * dynamic import, so a screen's module is fetched when its loader is called. The imports from the
 * screens are types alone and vanish at compile time, so they load nothing early. A new screen
 * needs an entry in both halves.
 */
import type { Area } from '@/app/routes'
import { BASEURL } from '@/sdk/config'
import type { Id } from '@/store/records'
import type { AssessmentEntry } from './assessments/Assesment'
import type { TestResultRow } from './reports/TestRow'

/**
 * Merges into the Areas interface of the routes module instead of replacing it. That works because
 * this file has imports of its own and so counts as a module.
 */
declare module '@/app/routes' {
  interface Areas {
    learning: {
      parent: {
        Main_ELearn: undefined
        /**
         * Undefined is allowed beside the object, so the screen has to read its params with care,
         * as it does with route.params?.fromMain.
         */
        E_learning: { fromMain?: boolean } | undefined
        Subject: { subject_id: Id; subject_name?: string }
        /** `subject_name` is the title: the chapter's name. */
        VideoLearning: { subject_id: Id; subject_name?: string; catid: Id }
        DigitalContents: { digital_url?: string }
        AssesmentView: { item: AssessmentEntry }
        /** `addis` is the assessment's id. */
        LeaderBoard: { addis: Id }
        Testing: undefined
        VirtualClassRoom: undefined
        TestReport: undefined
        TestLeaderBoard: { data: TestResultRow }
        ProgressReport: undefined
        FullVideoPlayer: { uri: string }
      }
      staff: {
        FullVideoPlayer: { uri: string }
      }
    }
  }
}

/**
 * Shared by the parent and staff areas, so both open the same screen with the same example.
 */
const player = {
  load: () => import('./FullVideoPlayer').then(file => file.FullVideoPlayer),
  example: { uri: '/files/film.mp4' },
}

/**
 * A screen without params is given as a bare loader; one with params also gets an example that
 * fits its type. Each loader picks the named export out of the module, so renaming a screen's
 * function means changing it here too.
 */
export const area: Area<'learning'> = {
  parent: {
    Main_ELearn: () => import('./lessons/Main_ELearn').then(file => file.Main_ELearn),
    E_learning: {
      load: () => import('./lessons/E_learning').then(file => file.E_learning),
      example: { fromMain: true },
    },
    Subject: {
      load: () => import('./lessons/Subject').then(file => file.Subject),
      example: { subject_id: 4, subject_name: 'Mathematics' },
    },
    VideoLearning: {
      load: () => import('./lessons/VideoLearning').then(file => file.VideoLearning),
      example: { subject_id: 4, subject_name: 'Fractions', catid: 1301 },
    },
    DigitalContents: {
      // The example address is the API base with "/api/v2" swapped for the path of a page. Were
      // that part not in BASEURL, replace would return it unchanged.
      load: () => import('./lessons/DigitalContents').then(file => file.DigitalContents),
      example: { digital_url: BASEURL.replace('/api/v2', '/files/page/library.html') },
    },
    AssesmentView: {
      load: () => import('./assessments/AssesmentView').then(file => file.AssesmentView),
      example: {
        item: {
          assessment_id: 1505,
          assessment_name: 'Counting in tens',
          status: 'Published',
          assessment_status: 'COMPLETED',
          avg_rate: 80,
          obtain_mark: 4,
          total_mark: 5,
        },
      },
    },
    LeaderBoard: {
      load: () => import('./assessments/LeaderBoard').then(file => file.LeaderBoard),
      example: { addis: 1505 },
    },
    Testing: () => import('./assessments/Testing').then(file => file.Testing),
    // The route name differs from both the file and the component, which are called VirtualClass.
    VirtualClassRoom: () => import('./VirtualClass').then(file => file.VirtualClass),
    TestReport: () => import('./reports/TestReport').then(file => file.TestReport),
    TestLeaderBoard: {
      // The example holds just the two fields that the leaderboard reads, as the others in
      // TestResultRow are optional.
      load: () => import('./reports/TestLeaderBoard').then(file => file.TestLeaderBoard),
      example: { data: { id: 1704, total_marks: 25 } },
    },
    ProgressReport: () => import('./reports/ProgressReport').then(file => file.ProgressReport),
    FullVideoPlayer: player,
  },
  staff: { FullVideoPlayer: player },
}
