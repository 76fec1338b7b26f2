/** A module of the school service as the phone shows it. Rights, counters and notifications name it by its id. */
export interface ModuleCatalogueEntry<Route extends string = string> {
  /**
   * Unique within each list below, but the same id can open another screen in another list: 17
   * leads to `Attendance` for staff and to `AttandanceX` for parents. Look an id up in the list
   * that fits the user.
   */
  module_id: string
  /**
   * Not a key: the same id can carry different names, as 4 is 'Daycare Billing' for staff and 'Day
   * care' for parents, and 7 ends in a blank in one catalogue only.
   */
  module_name: string
  /** The route of the module's screen. */
  screen_name: Route
  /**
   * A plain string, so the compiler doesn't notice a name that the icon table lacks. Some rows
   * have none, such as 7 for parents and the rows added for notifications.
   */
  iconName?: string
  /**
   * Undefined when a row is given no table, and an empty list when the table is empty, as for
   * module 118; readers have to cope with both. A sub-module's id doesn't identify it alone: 54
   * stands under modules 31 and 7, and 72 under 22 and 263, so the module's id is needed too.
   */
  sub_module?: readonly { sub_module_id: string; sub_module_name: string }[]
}

/**
 * `Route` is inferred from the text passed in, so every entry keeps its exact route as a type;
 * with a plain `string` the lists would lose the union of their routes. The table's number keys
 * come out of `Object.entries` as text and in ascending order, however they are written: `{ 34:
 * 'Enquiry' }` becomes one entry with the id '34' and the name 'Enquiry'. The `&&` keeps a missing
 * table undefined, since `Object.entries` would throw on it.
 */
const row = <Route extends string>(
  module_id: string,
  module_name: string,
  screen_name: Route,
  iconName?: string,
  subModules?: Record<number, string>,
): ModuleCatalogueEntry<Route> => ({
  module_id,
  module_name,
  screen_name,
  iconName,
  sub_module:
    subModules &&
    Object.entries(subModules).map(([sub_module_id, sub_module_name]) => ({
      sub_module_id,
      sub_module_name,
    })),
})

// Names are the service's own, trailing blanks included.

/** The modules of staff and administrators. */
export const AdminModuleCatalogue = [
  row('1', 'Admission Enquiry', 'Enquiry', 'Enq', {
    34: 'Enquiry',
    35: 'Enquiry Sources',
    36: 'Drop Reasons',
  }),
  row('2', 'Birthday Reminder', 'BirthdayReminder', 'birthday', {
    37: "Teacher's Birthday",
    38: "Student's Birthday",
    39: 'Birthday Enquiry',
  }),
  row('4', 'Daycare Billing', 'CatDayCare', 'cart', {
    40: 'Category',
    41: 'Allocate Student',
    42: 'Deallocate Student',
    43: 'Bill Generate',
    44: 'History',
  }),
  row('5', 'Feedback Box', 'Feedback', 'Chat', { 45: 'Feedback' }),
  row('6', 'Fees', 'Fees', 'PayCheque', {
    46: 'Student Fee',
    47: 'Collection Fee Report ',
    48: 'Pending Fee Report ',
    49: 'Delete Student Fee ',
    50: 'Fee Type',
    51: 'Fee Configuration',
    52: 'Fine Configuration',
    53: 'Add Expence',
  }),
  row('31', 'Progress Report', 'ProgressReport', 'ProReport', { 54: 'Insta Alert ' }),
  row('7', 'Insta Alert ', 'InstaAlert', 'instaAlert', { 54: 'Insta Alert ' }),
  row('8', 'CCTV', 'CCTVList', 'CCTV', {
    114: 'Access',
    115: 'Assign CCTV',
    116: 'View CCTV',
    117: 'Subscription',
  }),
  row('9', 'Meal Calendar', 'MealCalender', 'Spoon', { 89: 'View Meal Calendar' }),
  row('112', 'Visitor Register', 'VisitorRegistor', 'vistors', { 113: 'View Meal Calendar' }),
  row('11', 'Staff', 'StaffInfo', 'Staff', { 55: 'Staff', 56: 'Absentee Form', 57: 'Staff Rights' }),
  row('12', 'Student', 'StudentInfo', 'Student', {
    58: 'Student',
    59: 'Ex-Student',
    60: 'Delete History',
    61: 'Student Rights',
  }),
  row('14', 'Holiday Calendar', 'HolidayCalender', 'HealthCal', { 80: 'Calendar', 81: 'Holiday Calendar' }),
  row('17', 'Attendance', 'Attendance', 'HomeCalender', {
    62: 'Manage Student',
    63: 'Manage Staff',
    64: 'Attendance Report Student',
    65: 'Attendance Report Staff',
    66: 'Absentee Form',
    67: 'History',
  }),
  row('18', 'School Diary', 'SchoolDiary', 'Diary', { 68: 'Diary' }),
  row('19', 'Teacher Comments', 'Chat', 'Comment', { 88: 'View Comment' }),
  row('118', 'Meeting room', 'Meet', 'Chat', {}),
  row('20', 'Timetable', 'ListTimeTable', 'timeTable', { 90: 'Class Routine' }),
  row('21', 'Events', 'Events', 'barCal', { 69: 'Calendar', 70: 'Event', 71: 'Event Category' }),
  row('22', 'Gallery', 'Gallery', 'Gallery', { 72: 'Gallery' }),
  row('263', 'Get Pass', 'GatePassSchool', 'Getpass', { 72: 'Gallery' }),
  row('23', 'Bus Tracking', 'BusRoutes', 'Bus', {
    91: 'Bus Details',
    92: 'View Bus',
    93: 'Document Master',
    94: 'Allocate Student',
    95: 'Deallocate Student',
    96: 'Assign Bus',
    97: 'Route',
  }),
  row('24', 'Test Report', 'TestReport', 'Report', { 98: 'Test' }),
  row('29', 'E-Learning', 'E_Learning', 'eLearn', {
    99: 'Tutorial',
    100: 'Assessment',
    101: 'Category',
    102: 'Result Setting',
  }),
  row('30', 'Virtual Classroom', 'VirtualClass', 'Wave', { 103: 'Meeting' }),
  row('32', 'Homework & Assignment', 'HomeWork', 'Homework', { 107: 'View Homework' }),
] as const

/** The modules of parents and students. */
export const ParentModuleCatalogue = [
  row('228', 'Exam Management', 'ExamParent', 'ExamMan'),
  row('229', 'Billing Module', 'AttandanceX', 'HomeCalender'),
  row('17', 'Attendance', 'AttandanceX', 'HomeCalender'),
  row('4', 'Day care', 'DayCareMain', 'cart'),
  row('9', 'Meal Calendar', 'MealCalender', 'Spoon'),
  row('21', 'Events', 'Events', 'barCal'),
  row('19', 'Teacher Comments', 'TeacherComments', 'Comment'),
  row('24', 'Test Report', 'TestReport', 'Report'),
  row('6', 'Fees', 'Fees', 'PayCheque'),
  row('5', 'Feedback', 'StudentsFeedback', 'Chat'),
  row('23', 'Bus Tracking', 'Bustracking', 'Bus'),
  row('22', 'Gallery', 'ParentGallery', 'Gallery'),
  row('8', 'CCTV', 'ListCCTV', 'CCTV'),
  row('32', 'Homework & Assignment', 'WorkDetails', 'Homework'),
  row('30', 'Virtual Classroom', 'VirtualClassRoom', 'Wave'),
  row('14', 'Holiday Calendar', 'HolydayCalender', 'HealthCal'),
  row('29', 'E-Learning', 'Main_ELearn', 'eLearn'),
  row('31', 'Progress Report', 'ProgressReport', 'ProReport'),
  row('7', 'Insta Alert', 'InstaAlertX', undefined, { 54: 'Insta Alert ' }),
  row('18', 'School Diary', 'DiaryScreen', 'Diary', { 68: 'Diary' }),
  row('20', 'Timetable', 'TimeTable', 'timeTable', { 90: 'Class Routine' }),
  row('227', 'Addmission form', 'Administration', 'Comm'),
] as const

/** What a notification may be about: the catalogues, and what the menus add to them. */
export const ParentNotifiedModules = [
  ...ParentModuleCatalogue,
  row('33', 'Planners & Resources', 'ListRecords'),
  row('26', 'Videos', 'ParentGallery'),
  row('98', 'Gate Pass', 'GatePassStudent'),
  row('108', 'Kit Ordering', 'kitOrdering'),
] as const
/**
 * The spread puts the catalogue's own entry objects into this list, so a row changed there changes
 * here too. The added rows differ from those for parents: 'Planners & Resources' is 122 here and
 * 33 there, though both open `ListRecords`, while 'Videos' is 26 in both but opens `Gallery` here
 * and `ParentGallery` there. A new row needs an id that the catalogue doesn't use yet, or a search
 * by id would stop at the earlier one. Routes may repeat: modules 22 and 26 share `Gallery`.
 */
export const AdminNotifiedModules = [
  ...AdminModuleCatalogue,
  row('122', 'Planners & Resources', 'ListRecords'),
  row('26', 'Videos', 'Gallery'),
] as const
