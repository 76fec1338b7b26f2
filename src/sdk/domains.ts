import { AboutusSection } from './endpoints/AboutusSection'
import { ActivityCenter } from './endpoints/ActivityCenter'
import { Attendance } from './endpoints/Attendance'
import { Authentication } from './endpoints/Authentication'
import { Birthday } from './endpoints/Birthday'
import { Bustracking } from './endpoints/Bustracking'
import { Cctv } from './endpoints/Cctv'
import { Certificate } from './endpoints/Certificate'
import { Communication } from './endpoints/Communication'
import { Configuration } from './endpoints/Configuration'
import { Curriculum } from './endpoints/Curriculum'
import { Dashboard } from './endpoints/Dashboard'
import { Daycare } from './endpoints/Daycare'
import { Diary } from './endpoints/Diary'
import { Dropdown } from './endpoints/Dropdown'
import { Elearning } from './endpoints/Elearning'
import { Enquiry } from './endpoints/Enquiry'
import { Event } from './endpoints/Event'
import { ExamManagement } from './endpoints/ExamManagement'
import { Fee } from './endpoints/Fee'
import { Feedback } from './endpoints/Feedback'
import { Franchise } from './endpoints/Franchise'
import { Gallery } from './endpoints/Gallery'
import { GatePass } from './endpoints/GatePass'
import { GuestFeePayment } from './endpoints/GuestFeePayment'
import { Holiday } from './endpoints/Holiday'
import { Homework } from './endpoints/Homework'
import { Insta } from './endpoints/Insta'
import { KitOrdering } from './endpoints/KitOrdering'
import { MealCalendar } from './endpoints/MealCalendar'
import { MeetingRoom } from './endpoints/MeetingRoom'
import { MobileSlider } from './endpoints/MobileSlider'
import { Notification } from './endpoints/Notification'
import { Offer } from './endpoints/Offer'
import { OnBoarding } from './endpoints/OnBoarding'
import { OurCenters } from './endpoints/OurCenters'
import { OurProgram } from './endpoints/OurProgram'
import { PageContent } from './endpoints/PageContent'
import { Payment } from './endpoints/Payment'
import { ProfileChangeRequest } from './endpoints/ProfileChangeRequest'
import { ProgressReport } from './endpoints/ProgressReport'
import { Public } from './endpoints/Public'
import { ReportCenter } from './endpoints/ReportCenter'
import { SchoolWebsite } from './endpoints/SchoolWebsite'
import { Seo } from './endpoints/Seo'
import { SettingAccount } from './endpoints/SettingAccount'
import { SmsEmail } from './endpoints/SmsEmail'
import { SocialMedia } from './endpoints/SocialMedia'
import { Staff } from './endpoints/Staff'
import { Stats } from './endpoints/Stats'
import { Student } from './endpoints/Student'
import { Superadmin } from './endpoints/Superadmin'
import { TeacherComment } from './endpoints/TeacherComment'
import { Testimonial } from './endpoints/Testimonial'
import { TestReport } from './endpoints/TestReport'
import { TimeTable } from './endpoints/TimeTable'
import { TransferCertificate } from './endpoints/TransferCertificate'
import { Videos } from './endpoints/Videos'
import { VirtualMeet } from './endpoints/VirtualMeet'
import { VisitorRegister } from './endpoints/VisitorRegister'
import { WebsitePages } from './endpoints/WebsitePages'
import { WebsiteSetting } from './endpoints/WebsiteSetting'
import { YearManagement } from './endpoints/YearManagement'

/**
 * The domains of the school service. An endpoint's name stands in one of them only, and they are searched in this
 * order: what a start asks for comes first.
 */
export const domains = {
  Public,
  Authentication,
  Dashboard,
  Dropdown,

  Enquiry,
  Feedback,
  TeacherComment,
  MealCalendar,
  VirtualMeet,
  Attendance,
  Diary,
  Insta,
  Videos,
  Payroll: () => ({}),
  Gallery,
  Homework,
  Student,
  Elearning,
  Staff,
  Event,
  Holiday,
  Configuration,
  Birthday,
  Daycare,
  Fee,
  ProgressReport,
  OurProgram,
  AboutusSection,
  Testimonial,
  Seo,
  SettingAccount,
  PageContent,
  SmsEmail,
  YearManagement,
  TimeTable,
  TestReport,
  ProfileChangeRequest,
  Offer,
  WebsiteSetting,
  MobileSlider,
  Cctv,
  Franchise,
  OnBoarding,
  VisitorRegister,
  KitOrdering,
  Payment,
  Curriculum,
  MeetingRoom,
  TransferCertificate,
  OurCenters,
  Bustracking,
  SchoolWebsite,
  Stats,
  Superadmin,
  WebsitePages,
  Certificate,
  Communication,
  GuestFeePayment,
  Notification,
  ActivityCenter,
  SocialMedia,
  ExamManagement,
  GatePass,
  Billing: () => ({}),
  ReportCenter,
}
