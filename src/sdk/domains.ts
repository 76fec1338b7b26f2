/*
 * Ties the name of each domain to a function that returns its endpoints, nearly always by a
 * require inside it. The imports are types only and vanish when compiled, so loading this module
 * loads no list. The client walks the map once, gives VK_SDK a getter for each key and keeps what
 * the getter built, so a domain's function runs at its first use there and not again. The keys are
 * therefore the names that callers write after VK_SDK.
 */
import type { AboutusSection } from './endpoints/AboutusSection'
import type { ActivityCenter } from './endpoints/ActivityCenter'
import type { Attendance } from './endpoints/Attendance'
import type { Authentication } from './endpoints/Authentication'
import type { Birthday } from './endpoints/Birthday'
import type { Bustracking } from './endpoints/Bustracking'
import type { Cctv } from './endpoints/Cctv'
import type { Certificate } from './endpoints/Certificate'
import type { Communication } from './endpoints/Communication'
import type { Configuration } from './endpoints/Configuration'
import type { Curriculum } from './endpoints/Curriculum'
import type { Dashboard } from './endpoints/Dashboard'
import type { Daycare } from './endpoints/Daycare'
import type { Diary } from './endpoints/Diary'
import type { Dropdown } from './endpoints/Dropdown'
import type { Elearning } from './endpoints/Elearning'
import type { Enquiry } from './endpoints/Enquiry'
import type { Event } from './endpoints/Event'
import type { ExamManagement } from './endpoints/ExamManagement'
import type { Fee } from './endpoints/Fee'
import type { Feedback } from './endpoints/Feedback'
import type { Franchise } from './endpoints/Franchise'
import type { Gallery } from './endpoints/Gallery'
import type { GatePass } from './endpoints/GatePass'
import type { GuestFeePayment } from './endpoints/GuestFeePayment'
import type { Holiday } from './endpoints/Holiday'
import type { Homework } from './endpoints/Homework'
import type { Insta } from './endpoints/Insta'
import type { KitOrdering } from './endpoints/KitOrdering'
import type { MealCalendar } from './endpoints/MealCalendar'
import type { MeetingRoom } from './endpoints/MeetingRoom'
import type { MobileSlider } from './endpoints/MobileSlider'
import type { Notification } from './endpoints/Notification'
import type { Offer } from './endpoints/Offer'
import type { OnBoarding } from './endpoints/OnBoarding'
import type { OurCenters } from './endpoints/OurCenters'
import type { OurProgram } from './endpoints/OurProgram'
import type { PageContent } from './endpoints/PageContent'
import type { Payment } from './endpoints/Payment'
import type { ProfileChangeRequest } from './endpoints/ProfileChangeRequest'
import type { ProgressReport } from './endpoints/ProgressReport'
import type { Public } from './endpoints/Public'
import type { ReportCenter } from './endpoints/ReportCenter'
import type { SchoolWebsite } from './endpoints/SchoolWebsite'
import type { Seo } from './endpoints/Seo'
import type { SettingAccount } from './endpoints/SettingAccount'
import type { SmsEmail } from './endpoints/SmsEmail'
import type { SocialMedia } from './endpoints/SocialMedia'
import type { Staff } from './endpoints/Staff'
import type { Stats } from './endpoints/Stats'
import type { Student } from './endpoints/Student'
import type { Superadmin } from './endpoints/Superadmin'
import type { TeacherComment } from './endpoints/TeacherComment'
import type { Testimonial } from './endpoints/Testimonial'
import type { TestReport } from './endpoints/TestReport'
import type { TimeTable } from './endpoints/TimeTable'
import type { TransferCertificate } from './endpoints/TransferCertificate'
import type { Videos } from './endpoints/Videos'
import type { VirtualMeet } from './endpoints/VirtualMeet'
import type { VisitorRegister } from './endpoints/VisitorRegister'
import type { WebsitePages } from './endpoints/WebsitePages'
import type { WebsiteSetting } from './endpoints/WebsiteSetting'
import type { YearManagement } from './endpoints/YearManagement'

/**
 * The domains of the school service. A list of endpoints is read when something first asks for it: all of them
 * together would hold up every start. A name stands in one list only, and they are searched in this order.
 */
export const domains = {
  // The annotation, the path and the export read from it must agree, and the compiler can't check
  // that, as require gives any: typeof Staff over the list of Student would compile, and a call to
  // a Staff endpoint could then find undefined. Nor can the annotation be left out, for the
  // client's type takes its endpoint names from it, and with any a misspelt name would pass.
  Public: (): typeof Public => require('./endpoints/Public').Public,
  // The path is written out as a literal in each entry because the bundler finds the modules to
  // pack by reading these calls. A path put together from the key at run time would give it
  // nothing to find.
  Authentication: (): typeof Authentication => require('./endpoints/Authentication').Authentication,
  Dashboard: (): typeof Dashboard => require('./endpoints/Dashboard').Dashboard,
  // Fourth in line: a search that stops at its first hit has read the three lists above before it
  // comes here. A large list placed higher up would be loaded for every name that stands below it.
  Dropdown: (): typeof Dropdown => require('./endpoints/Dropdown').Dropdown,

  // A wrong export name shows only at the first use of the domain, not at the start: the client
  // then calls Object.entries on undefined, which throws. Nothing has been kept by then, so the
  // next use throws again.
  Enquiry: (): typeof Enquiry => require('./endpoints/Enquiry').Enquiry,
  Feedback: (): typeof Feedback => require('./endpoints/Feedback').Feedback,
  TeacherComment: (): typeof TeacherComment => require('./endpoints/TeacherComment').TeacherComment,
  MealCalendar: (): typeof MealCalendar => require('./endpoints/MealCalendar').MealCalendar,
  VirtualMeet: (): typeof VirtualMeet => require('./endpoints/VirtualMeet').VirtualMeet,
  Attendance: (): typeof Attendance => require('./endpoints/Attendance').Attendance,
  Diary: (): typeof Diary => require('./endpoints/Diary').Diary,
  Insta: (): typeof Insta => require('./endpoints/Insta').Insta,
  Videos: (): typeof Videos => require('./endpoints/Videos').Videos,
  // There is no list to require, but the key still gives VK_SDK a Payroll, an empty object instead
  // of undefined. As its type has no endpoints either, calling one on it doesn't compile.
  Payroll: () => ({}),
  Gallery: (): typeof Gallery => require('./endpoints/Gallery').Gallery,
  Homework: (): typeof Homework => require('./endpoints/Homework').Homework,
  Student: (): typeof Student => require('./endpoints/Student').Student,
  Elearning: (): typeof Elearning => require('./endpoints/Elearning').Elearning,
  // The first read of VK_SDK.Staff runs this function and wraps each endpoint of the list in a
  // request function; the second returns the same object without coming here. The getters are
  // enumerable, so spreading VK_SDK or taking its entries reads them all and loads every list at
  // once.
  Staff: (): typeof Staff => require('./endpoints/Staff').Staff,
  // Event, like Notification further down, is also the name of a global in browsers. The type
  // import shadows it, so the annotation means the list of endpoints.
  Event: (): typeof Event => require('./endpoints/Event').Event,
  Holiday: (): typeof Holiday => require('./endpoints/Holiday').Holiday,
  Configuration: (): typeof Configuration => require('./endpoints/Configuration').Configuration,
  Birthday: (): typeof Birthday => require('./endpoints/Birthday').Birthday,
  Daycare: (): typeof Daycare => require('./endpoints/Daycare').Daycare,
  Fee: (): typeof Fee => require('./endpoints/Fee').Fee,
  ProgressReport: (): typeof ProgressReport => require('./endpoints/ProgressReport').ProgressReport,
  OurProgram: (): typeof OurProgram => require('./endpoints/OurProgram').OurProgram,
  AboutusSection: (): typeof AboutusSection => require('./endpoints/AboutusSection').AboutusSection,
  Testimonial: (): typeof Testimonial => require('./endpoints/Testimonial').Testimonial,
  Seo: (): typeof Seo => require('./endpoints/Seo').Seo,
  SettingAccount: (): typeof SettingAccount => require('./endpoints/SettingAccount').SettingAccount,
  PageContent: (): typeof PageContent => require('./endpoints/PageContent').PageContent,
  SmsEmail: (): typeof SmsEmail => require('./endpoints/SmsEmail').SmsEmail,
  YearManagement: (): typeof YearManagement => require('./endpoints/YearManagement').YearManagement,
  TimeTable: (): typeof TimeTable => require('./endpoints/TimeTable').TimeTable,
  TestReport: (): typeof TestReport => require('./endpoints/TestReport').TestReport,
  ProfileChangeRequest: (): typeof ProfileChangeRequest =>
    require('./endpoints/ProfileChangeRequest').ProfileChangeRequest,
  Offer: (): typeof Offer => require('./endpoints/Offer').Offer,
  WebsiteSetting: (): typeof WebsiteSetting => require('./endpoints/WebsiteSetting').WebsiteSetting,
  MobileSlider: (): typeof MobileSlider => require('./endpoints/MobileSlider').MobileSlider,
  Cctv: (): typeof Cctv => require('./endpoints/Cctv').Cctv,
  Franchise: (): typeof Franchise => require('./endpoints/Franchise').Franchise,
  OnBoarding: (): typeof OnBoarding => require('./endpoints/OnBoarding').OnBoarding,
  VisitorRegister: (): typeof VisitorRegister => require('./endpoints/VisitorRegister').VisitorRegister,
  KitOrdering: (): typeof KitOrdering => require('./endpoints/KitOrdering').KitOrdering,
  Payment: (): typeof Payment => require('./endpoints/Payment').Payment,
  Curriculum: (): typeof Curriculum => require('./endpoints/Curriculum').Curriculum,
  MeetingRoom: (): typeof MeetingRoom => require('./endpoints/MeetingRoom').MeetingRoom,
  TransferCertificate: (): typeof TransferCertificate =>
    require('./endpoints/TransferCertificate').TransferCertificate,
  OurCenters: (): typeof OurCenters => require('./endpoints/OurCenters').OurCenters,
  Bustracking: (): typeof Bustracking => require('./endpoints/Bustracking').Bustracking,
  SchoolWebsite: (): typeof SchoolWebsite => require('./endpoints/SchoolWebsite').SchoolWebsite,
  Stats: (): typeof Stats => require('./endpoints/Stats').Stats,
  Superadmin: (): typeof Superadmin => require('./endpoints/Superadmin').Superadmin,
  WebsitePages: (): typeof WebsitePages => require('./endpoints/WebsitePages').WebsitePages,
  Certificate: (): typeof Certificate => require('./endpoints/Certificate').Certificate,
  Communication: (): typeof Communication => require('./endpoints/Communication').Communication,
  GuestFeePayment: (): typeof GuestFeePayment => require('./endpoints/GuestFeePayment').GuestFeePayment,
  Notification: (): typeof Notification => require('./endpoints/Notification').Notification,
  ActivityCenter: (): typeof ActivityCenter => require('./endpoints/ActivityCenter').ActivityCenter,
  SocialMedia: (): typeof SocialMedia => require('./endpoints/SocialMedia').SocialMedia,
  ExamManagement: (): typeof ExamManagement => require('./endpoints/ExamManagement').ExamManagement,
  GatePass: (): typeof GatePass => require('./endpoints/GatePass').GatePass,
  // Empty like Payroll: a search by name finds nothing here and goes on.
  Billing: () => ({}),
  // A further domain needs its type import above as well. Its endpoint names must be new to all
  // the lists, because the client chooses the token and the patience of a request by the bare
  // name: a second userLogin, in whatever domain, would also go out without a token. Its key can't
  // be Utils, which VK_SDK already holds and a getter of that name would replace.
  ReportCenter: (): typeof ReportCenter => require('./endpoints/ReportCenter').ReportCenter,
}
