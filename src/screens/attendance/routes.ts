/*
 * Declares the attendance screens for staff: which parameters each route takes, and how its
 * component is loaded. The module augmentation adds the parameters to the app's shared route
 * types, and the `area` object, typed by them, maps the same names to loaders. An entry is either
 * a bare loader or a loader with example parameters. A new screen needs a line in both places.
 */
import type { Area } from '@/app/routes'
import type { Id } from '@/store/records'
import type { AbsenceNote } from './absences/Absentee'
import type { StudentRow } from './marking/register'

/** What was chosen on the hub; an id is empty where nothing was. Days are the seconds of their local midnight. */
interface Chosen {
  SelectedClassID?: Id
  SelectedSectionID?: Id
  SelectedDateTimeStamp?: number
}

/**
 * TypeScript merges this interface into the one in '@/app/routes', which is how
 * StaffScreen<'Stats'> and the like know their parameters. Merging works because Areas is an
 * interface and this file is a module.
 */
declare module '@/app/routes' {
  interface Areas {
    attendance: {
      staff: {
        Attendance: undefined
        /**
         * The rows and the access flag are required, so this route can't be opened without
         * parameters.
         */
        SearchedStudents: Chosen & { data: StudentRow[]; hasUpdateAccess: boolean }
        /**
         * Takes the choice without its day; the `undefined` also allows opening it with nothing at
         * all.
         */
        ManualStaffAtt: Omit<Chosen, 'SelectedDateTimeStamp'> | undefined
        StudentAttandence: undefined
        SettingAttendance: undefined
        AddHoliday: undefined
        Hoursetting: undefined
        /** With `tab` the item is a weekly holiday, else an hour rule. */
        EditAttendanceSettings: { item: { id: Id }; tab?: boolean }
        /**
         * The day has a key of its own here, so a Chosen can't be handed over unchanged.
         */
        Report: { SelectedStaffDateTimeStamp?: number } | undefined
        ReportStudentView: Chosen | undefined
        HistoryAttendance: undefined
        Stats: undefined
        AbsenteeForm: undefined
        AbsenteeView: { item: AbsenceNote }
        RFIDAdmin: undefined
        RFIDStaff: undefined
      }
    }
  }
}

/**
 * The rows grow barer on the way down: the first has a time and a mark, the second only code and
 * status, the third not even a code. The example thus covers rows whose optional fields are left
 * out.
 */
const register = [
  {
    id: 1091,
    name: 'Aarav Sharma',
    student_code: 'ALP1091',
    status: '1',
    in_time: '08:05:00',
    isSelected: true,
  },
  { id: 1092, name: 'Myra Rao', student_code: 'ALP1092', status: '2' },
  { id: 1093, name: 'Neel Das', status: '0' },
]

/**
 * Each loader is a function, so a screen's module is imported when the loader is called and not
 * when this table is read. `then` picks the one named export that is the component.
 */
export const area: Area<'attendance'> = {
  staff: {
    Attendance: () => import('./hub/Attendance').then(file => file.Attendance),
    SearchedStudents: {
      load: () => import('./marking/SearchedStudents').then(file => file.SearchedStudents),
      example: {
        data: register,
        SelectedClassID: 6,
        SelectedSectionID: 61,
        SelectedDateTimeStamp: 1777833000,
        hasUpdateAccess: true,
      },
    },
    ManualStaffAtt: () => import('./marking/ManualStaffAtt').then(file => file.ManualStaffAtt),
    StudentAttandence: () => import('./marking/StudentAttandence').then(file => file.StudentAttandence),
    SettingAttendance: () => import('./settings/SettingAttendance').then(file => file.SettingAttendance),
    // AddHoliday, Hoursetting and EditAttendanceSettings come from one module. It is evaluated
    // once, however many of them are opened; the two reports share theirs in the same way.
    AddHoliday: () => import('./settings/forms').then(file => file.AddHoliday),
    Hoursetting: () => import('./settings/forms').then(file => file.Hoursetting),
    EditAttendanceSettings: {
      load: () => import('./settings/forms').then(file => file.EditAttendanceSettings),
      example: { item: { id: 1 }, tab: true },
    },
    Report: () => import('./reports/MonthReport').then(file => file.Report),
    ReportStudentView: {
      load: () => import('./reports/MonthReport').then(file => file.ReportStudentView),
      example: { SelectedClassID: 6, SelectedSectionID: 61 },
    },
    HistoryAttendance: () => import('./reports/HistoryAttendance').then(file => file.HistoryAttendance),
    Stats: () => import('./reports/Stats').then(file => file.Stats),
    // Route and export differ in name here: navigation goes by AbsenteeForm, the component is
    // Absentee.
    AbsenteeForm: () => import('./absences/Absentee').then(file => file.Absentee),
    AbsenteeView: {
      load: () => import('./absences/AbsenteeView').then(file => file.AbsenteeView),
      example: { item: { id: 731, student_name: 'Aarav Sharma' } },
    },
    RFIDAdmin: () => import('./cards/RFIDAdmin').then(file => file.RFIDAdmin),
    RFIDStaff: () => import('./cards/RFIDStaff').then(file => file.RFIDStaff),
  },
}
