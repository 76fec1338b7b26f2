import type { Endpoints } from '../endpoint'

export const ExamManagement = {
  getExamManagementCategoryAdd: 'post exam-management-category-store API_URN_EXAM_MANAGEMENT_CATEGORY_ADD',
  getExamManagementCategoryEdit: 'get exam-management-category-edit API_URN_EXAM_MANAGEMENT_CATEGORY_EDIT',
  getExamManagementCategoryUpdate:
    'post exam-management-category-update API_URN_EXAM_MANAGEMENT_CATEGORY_UPDATE',
  getExamManagementCategoryDelete:
    'post exam-management-category-destroy API_URN_EXAM_MANAGEMENT_CATEGORY_DELETE',
  getExamManagementCategoryList:
    'get exam-management-category-table-data API_URN_EXAM_MANAGEMENT_CATEGORY_LIST',
  getExamManagementCategoryDropdown:
    'get exam-management-category-dropdown API_URN_EXAM_MANAGEMENT_CATEGORY_DROPDOWN',
  getExamManagementTimetableAdd: 'post exam-management-timetable-store API_URN_EXAM_MANAGEMENT_TIMETABLE_ADD',
  getExamManagementTimetableShow: 'get exam-management-timetable-show API_URN_EXAM_MANAGEMENT_TIMETABLE_SHOW',
  getExamManagementTimetableEdit: 'get exam-management-timetable-edit API_URN_EXAM_MANAGEMENT_TIMETABLE_EDIT',
  getExamManagementTimetableUpdate:
    'post exam-management-timetable-store API_URN_EXAM_MANAGEMENT_TIMETABLE_UPDATE',
  getExamManagementTimetableList:
    'get exam-management-timetable-table-data API_URN_EXAM_MANAGEMENT_TIMETABLE_LIST',
  getExamManagementTimetableDelete:
    'post exam-management-timetable-destroy API_URN_EXAM_MANAGEMENT_TIMETABLE_DELETE',
  getExamManagementTimetableDropdown:
    'get exam-management-timetable-dropdown API_URN_EXAM_MANAGEMENT_TIMETABLE_DROPDOWN',
  getExamManagementTemplateAdd: 'post exam-management-template-store API_URN_EXAM_MANAGEMENT_TEMPLATE_ADD',
  getExamManagementTemplateShow: 'get exam-management-template-show API_URN_EXAM_MANAGEMENT_TEMPLATE_SHOW',
  getExamManagementTemplateEdit: 'get exam-management-template-edit API_URN_EXAM_MANAGEMENT_TEMPLATE_EDIT',
  getExamManagementTemplateUpdate:
    'post exam-management-template-update API_URN_EXAM_MANAGEMENT_TEMPLATE_UPDATE',
  getExamManagementTemplateDelete:
    'post exam-management-template-destroy API_URN_EXAM_MANAGEMENT_TEMPLATE_DELETE',
  getExamManagementTemplateList:
    'get exam-management-template-table-data API_URN_EXAM_MANAGEMENT_TEMPLATE_LIST',
  getExamManagementTemplateDropdown:
    'get exam-management-template-dropdown API_URN_EXAM_MANAGEMENT_TEMPLATE_DROPDOWN',
  getExamManagementHallTicketAdd:
    'post exam-management-hallticket-store API_URN_EXAM_MANAGEMENT_HALLTICKET_ADD',
  getExamManagementHallTicketShow:
    'get exam-management-hallticket-show API_URN_EXAM_MANAGEMENT_HALLTICKET_SHOW',
  getExamManagementHallTicketEdit:
    'get exam-management-hallticket-edit API_URN_EXAM_MANAGEMENT_HALLTICKET_EDIT',
  getExamManagementHallTicketUpdate:
    'post exam-management-hallticket-update API_URN_EXAM_MANAGEMENT_HALLTICKET_UPDATE',
  getExamManagementHallTicketDelete:
    'post exam-management-hallticket-destroy API_URN_EXAM_MANAGEMENT_HALLTICKET_DELETE',
  getExamManagementHallTicketList:
    'get exam-management-hallticket-table-data API_URN_EXAM_MANAGEMENT_HALLTICKET_LIST',
  getExamManagementHallTicketInstallmentDropdown:
    'get exam-management-hallticket-installment-dropdown API_URN_EXAM_MANAGEMENT_HALLTICKET_INSTALLMENT_DROPDOWN',
  getExamManagementHallTicketStudentList:
    'get exam-management-hallticket-student-table-data API_URN_EXAM_MANAGEMENT_HALLTICKET_STUDENT_LIST',
  getExamManagementHallTicketPrint:
    'get exam-management-hallticket-print API_URN_EXAM_MANAGEMENT_HALLTICKET_PRINT',
  getExamManagementHallTicketSettingAdd:
    'post exam-management-hallticket-setting-add API_URN_EXAM_MANAGEMENT_HALLTICKET_SETTING_ADD',
  getExamManagementHallTicketSettingShow:
    'get exam-management-hallticket-setting-get API_URN_EXAM_MANAGEMENT_HALLTICKET_SETTING_SHOW',
  ExamManagementHallTicketSettingDelete:
    'post exam-management-hallticket-setting-delete API_URN_EXAM_MANAGEMENT_HALLTICKET_SETTING_DELETE',
  ExamManagementHallTicketParentsSideList:
    'get parent/exam-management-hallticket-table-data API_URN_EXAM_MANAGEMENT_LIST',
  ExamManagementParentsSideHallTicketGenerate:
    'post parent/exam-management-hallticket-generate API_URN_EXAM_MANAGEMENT_HALL_TICKET_GENERATE',
} satisfies Endpoints
