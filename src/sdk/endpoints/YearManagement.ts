/*
 * Describes the calls for academic years and for moving students, each as method, path and
 * upper-case name. Paths that begin with change-academic-year are apart from those that maintain
 * the list of years: academicYearPostAdmin posts to change-academic-year-update,
 * academicYearUpdateAdmin to academic-year-update.
 */
import type { Endpoints } from '../endpoint'

export const YearManagement = {
  academicYearShowAdmin: 'get change-academic-year-show API_URN_ACADEMIC_YEAR_SHOW_ADMIN',
  academicYearPostAdmin: 'post change-academic-year-update API_URN_CHANGE_ACADEMIC_YEAR_UPDATE_ADMIN',
  moveStudentListAdmin: 'get move-student-list API_URN_MOVE_STUDENT_LIST_ADMIN',
  moveStudentUpdateAdmin: 'post move-student-update API_URN_MOVE_STUDENT_UPDATE_ADMIN',
  academicYearListAdmin: 'get academic-year-table-data API_URN_ACADEMIC_YEAR_LIST_ADMIN',
  academicYearAddAdmin: 'post academic-year-store API_URN_ACADEMIC_YEAR_STORE_ADMIN',
  academicYearEditAdmin: 'get academic-year-edit API_URN_ACADEMIC_YEAR_EDIT_ADMIN',
  academicYearUpdateAdmin: 'post academic-year-update API_URN_ACADEMIC_YEAR_UPDATE_ADMIN',
  academicYearDestroyAdmin: 'post academic-year-destroy API_URN_ACADEMIC_YEAR_DESTROY_ADMIN',
  academicYearDropdownAdmin: 'get academic-year-drop-down API_URN_ACADEMIC_YEAR_DROPDOWN_ADMIN',
} satisfies Endpoints
