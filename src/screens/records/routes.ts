/*
 * Declares which parameters the staff's record screens take and how each screen is loaded. The
 * types are merged into the app-wide `Areas`, and `area` gives a loader for the same route names,
 * so a new screen needs an entry in both. Each loader calls `import()`, which loads the screen's
 * module when the loader runs, not when this table is read.
 */
import type { Area, NotificationParameters } from '@/app/routes'
import type { Id } from '@/store/records'
import type { StaffFormParams } from './staff/form/useStaffForm'
import type { StaffLeaveRequest } from './staff/LeaveStatus'
import type { StaffListEntry } from './staff/StaffInfo'
import type { StudentRow } from './students/student'

/** With an id a form changes that record, without one it adds a new one. */
type AddsOrEdits = { id?: Id } | undefined

/**
 * Interfaces of the same name merge, so this adds to `Areas` and leaves its other members alone.
 * It works as an extension only as long as this file has a top-level import or export.
 */
declare module '@/app/routes' {
  interface Areas {
    records: {
      staff: {
        StudentInfo: NotificationParameters | undefined
        /**
         * Takes the whole row, not just its id.
         */
        StudentView: { item: StudentRow; tab: 'List' | 'ExStudent' }
        /** `eid` with `fromEnq` admits the child of that enquiry. */
        AddStudent: { id?: Id; eid?: Id; fromEnq?: boolean } | undefined
        /**
         * All three ids are required, so a caller has to know the student's class and section too.
         */
        Edit_Student: { id: Id; class_id: Id; section_id: Id }

        StaffInfo: undefined
        StaffView: { item: StaffListEntry; hasUpdateAccess?: boolean }
        Addstaff: StaffFormParams | undefined
        /**
         * The intersection makes `id` required here, while `Addstaff` may open with no parameters
         * at all.
         */
        Editstaff: StaffFormParams & { id: Id }
        AbsenteeStaffList: undefined
        StaffAbsenteeView: { item: StaffLeaveRequest }
        StudentLeaveForm: undefined
        ManageRights: undefined
        StaffResetPassword: undefined

        /**
         * The screen reads `sub_module_id` out of these to choose its tab on a return.
         */
        Configuration: NotificationParameters | undefined
        AddClassConfig: AddsOrEdits
        AddSectionConfig: AddsOrEdits
        DesignationConfig: undefined
        /**
         * `name` fills the form at once, as the screen doesn't load the designation by its id.
         */
        AddSyllabusConfig: { id?: Id; name?: string } | undefined
        AddAttributesDesignation: undefined
        SubjectConfig: undefined

        /** `name` and `from` are "student" for the students' requests; any other side is the staff's. */
        ProfileChangeRequest: { name?: string } | undefined
        /**
         * Only `id` is required. Without `from` the request is looked up on the staff's side, and
         * without `viewOnly` it is open to decisions.
         */
        ViewChangeRequest: { id: Id; from?: string; viewOnly?: boolean }
      }
    }
  }
}

/**
 * An entry is either a bare loader or a loader with example parameters. Routes that can't open
 * without parameters all carry an example, and so do several whose parameters are optional.
 */
export const area: Area<'records'> = {
  staff: {
    // `import()` yields the whole module, so `then` picks the screen out by its exported name.
    StudentInfo: () => import('./students/StudentInfo').then(file => file.StudentInfo),
    StudentView: {
      load: () => import('./students/StudentView').then(file => file.StudentView),
      example: { item: { id: 1001, name: 'Student', status: 'Active' }, tab: 'List' },
    },
    AddStudent: {
      load: () => import('./students/AddStudent').then(file => file.AddStudent),
      example: { id: 1001 },
    },
    Edit_Student: {
      load: () => import('./students/Edit_Student').then(file => file.Edit_Student),
      example: { id: 1001, class_id: 1, section_id: 11 },
    },

    StaffInfo: () => import('./staff/StaffInfo').then(file => file.StaffInfo),
    StaffView: {
      load: () => import('./staff/StaffView').then(file => file.StaffView),
      example: { item: { id: 102, name: 'Kavita Joshi', designation: 'Teacher', user_name: 'teacher' } },
    },
    Addstaff: {
      load: () => import('./staff/Addstaff').then(file => file.Addstaff),
      example: { id: 102, hasUpdateAccess: true },
    },
    Editstaff: {
      load: () => import('./staff/Editstaff').then(file => file.Editstaff),
      example: { id: 102, hasUpdateAccess: true },
    },
    // Route and module put the words in a different order: `AbsenteeStaffList` here,
    // `StaffAbsenteeList` there.
    AbsenteeStaffList: () => import('./staff/StaffAbsenteeList').then(file => file.StaffAbsenteeList),
    StaffAbsenteeView: {
      load: () => import('./staff/StaffAbsenteeView').then(file => file.StaffAbsenteeView),
      example: { item: { id: 711, name: 'Kavita Joshi', designation: 'Teacher' } },
    },
    // Despite the route's name this loads `Leave` from the staff folder.
    StudentLeaveForm: () => import('./staff/Leave').then(file => file.Leave),
    ManageRights: () => import('./staff/ManageRights').then(file => file.ManageRights),
    StaffResetPassword: () => import('./staff/StaffResetPassword').then(file => file.StaffResetPassword),

    Configuration: () => import('./setup/Configuration').then(file => file.Configuration),
    AddClassConfig: {
      // The example has an id, so it shows the form as "Edit Class", not "Add Class".
      load: () => import('./setup/AddClassConfig').then(file => file.AddClassConfig),
      example: { id: 1 },
    },
    AddSectionConfig: {
      load: () => import('./setup/AddSectionConfig').then(file => file.AddSectionConfig),
      example: { id: 11 },
    },
    DesignationConfig: () => import('./setup/DesignationConfig').then(file => file.DesignationConfig),
    AddSyllabusConfig: {
      load: () => import('./setup/AddSyllabusConfig').then(file => file.AddSyllabusConfig),
      example: { id: 7, name: 'Sports Coach' },
    },
    AddAttributesDesignation: () =>
      import('./setup/AddAttributesDesignation').then(file => file.AddAttributesDesignation),
    SubjectConfig: () => import('./setup/SubjectConfig').then(file => file.SubjectConfig),

    ProfileChangeRequest: {
      load: () => import('./requests/ProfileChangeRequest').then(file => file.ProfileChangeRequest),
      example: { name: 'student' },
    },
    ViewChangeRequest: {
      // With `viewOnly` false the example can show the answers as well as the cards.
      load: () => import('./requests/ViewChangeRequest').then(file => file.ViewChangeRequest),
      example: { id: 47, from: 'student', viewOnly: false },
    },
  },
}
