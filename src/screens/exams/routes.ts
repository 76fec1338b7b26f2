/*
 * Declares the staff screens for exams, with the params they take, and tells how to load them. The
 * declaration merges into the app's shared route types, from which StaffScreen gives a screen its
 * typed navigation and route. The area object then pairs those same names with loaders, so a
 * screen has to be added in both places. Screens that can't open without params also bring an
 * example of them.
 */
import type { Area } from '@/app/routes'
import type { Id } from '@/store/records'
import type { HomeworkRecord } from './homework/HomeworkRow'
import type { Report } from './progress-reports/ReportRow'
import type { TestRecord } from './tests/TestRow'
import type { RoutineDraft } from './time-tables/routineGrid'

/** A form changes the record with this `id`, and adds one without it. */
type Editing<Row> = { id?: Id; data?: Row; hasUpdateAccess?: boolean } | undefined

/**
 * Because this file has imports, the block adds to the existing module's types and doesn't replace
 * them. The area's name, exams, is the key that Area looks up below.
 */
declare module '@/app/routes' {
  interface Areas {
    exams: {
      staff: {
        TestReport: undefined
        /**
         * Undefined is allowed, so the plus menu can open the form with no params to add a test,
         * while the Edit entry passes the id and the listed row.
         */
        AddTest: Editing<TestRecord>
        AddTestType: undefined
        /**
         * The whole listed row is handed over, because the screen shows who added the test from it
         * and asks the service for the rest by id.
         */
        ViewTestReport: { item: TestRecord }
        AddSubject: { id?: Id } | undefined
        ProgressReport: undefined
        RFID: undefined
        SelectStudentForMultiPagerReport: undefined
        SelectStudentForConfigure: { item: Report }
        /**
         * Both ids are required, so the entry below carries an example with them.
         */
        SelectStudent: { student_id: Id; report_id: Id }
        HomeWork: undefined
        ViewSubject: { id: Id; name?: string }
        AddHomeWork: Editing<HomeworkRecord>
        ListTimeTable: undefined
        ViewTimeTable: { id: Id }
        ViewMySchedule: undefined
        AddRoutine: undefined
        AddClassRotine: { id?: Id } | undefined
        SetupClassRoutine: RoutineDraft
      }
    }
  }
}

/**
 * An entry is a bare loader where the params may be left out, as for AddTest, and an object with
 * load and example where they are required, as for ViewSubject. Making a param required therefore
 * means changing the form of its entry too.
 */
export const area: Area<'exams'> = {
  staff: {
    // The dynamic import puts off running the screen's module until the loader is called, and then
    // picks the component by its exported name. Renaming that export breaks the loader.
    TestReport: () => import('./tests/TestReport').then(file => file.TestReport),
    AddTest: () => import('./tests/AddTest').then(file => file.AddTest),
    AddTestType: () => import('./tests/AddTestType').then(file => file.AddTestType),
    ViewTestReport: {
      load: () => import('./tests/ViewTestReport').then(file => file.ViewTestReport),
      example: { item: { id: 1704, exam_type: 'Unit Test', added_by: 'Kavita Joshi' } },
    },
    AddSubject: () => import('./AddSubject').then(file => file.AddSubject),

    ProgressReport: () => import('./progress-reports/ProgressReport').then(file => file.ProgressReport),
    RFID: () => import('./progress-reports/RFID').then(file => file.RFID),
    SelectStudentForMultiPagerReport: () =>
      import('./progress-reports/SelectStudentForMultiPagerReport').then(
        file => file.SelectStudentForMultiPagerReport,
      ),
    SelectStudentForConfigure: {
      load: () =>
        import('./progress-reports/SelectStudentForConfigure').then(file => file.SelectStudentForConfigure),
      example: { item: { id: 1801 } },
    },
    SelectStudent: {
      load: () => import('./progress-reports/SelectStudent').then(file => file.SelectStudent),
      example: { student_id: 1091, report_id: 1801 },
    },

    HomeWork: () => import('./homework/HomeWork').then(file => file.HomeWork),
    ViewSubject: {
      load: () => import('./homework/ViewSubject').then(file => file.ViewSubject),
      example: { id: 920 },
    },
    AddHomeWork: () => import('./homework/AddHomeWork').then(file => file.AddHomeWork),

    ListTimeTable: () => import('./time-tables/ListTimeTable').then(file => file.ListTimeTable),
    ViewTimeTable: {
      load: () => import('./time-tables/ViewTimeTable').then(file => file.ViewTimeTable),
      example: { id: 61 },
    },
    ViewMySchedule: () => import('./time-tables/ViewMySchedule').then(file => file.ViewMySchedule),
    AddRoutine: () => import('./time-tables/AddRoutine').then(file => file.AddRoutine),
    AddClassRotine: () => import('./time-tables/AddClassRotine').then(file => file.AddClassRotine),
    SetupClassRoutine: {
      // The example has to fill a whole draft, with subjects and a template with its periods,
      // since the screen gets its data from the params. The ids are mixed, numbers and text, as Id
      // allows both.
      load: () => import('./time-tables/SetupClassRoutine').then(file => file.SetupClassRoutine),
      example: {
        SelectedClass: 1,
        SelectedSection: 11,
        time_start: 1_806_500_000,
        time_end: 1_838_000_000,
        Subject: [
          { id: 1, name: 'English' },
          { id: '0', name: 'Free Peroid' },
        ],
        selectedTamplteData: [
          {
            id: 2,
            time_data: [
              { id: 200, name: 'Period 1', time_start: '09:00:00', time_end: '09:45:00', routine_type: '1' },
              { id: 201, name: 'Snack', time_start: '09:45:00', time_end: '10:15:00', routine_type: '0' },
            ],
          },
        ],
      },
    },
  },
}
