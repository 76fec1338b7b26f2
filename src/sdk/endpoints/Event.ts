import type { Endpoints } from '../endpoint'

export const Event = {
  getEventCategoryListAdmin: 'get event-category-table-data API_URN_GET_EVENT_CATEGORY_LIST_ADMIN',
  addEventCategoryAdmin: 'post event-category-store API_URN_ADD_EVENT_CATEGORY_ADMIN',
  editEventCategoryAdmin: 'get event-category-edit API_URN_EDIT_EVENT_CATEGORY_ADMIN',
  updateEventCategoryAdmin: 'post event-category-update API_URN_UPDATE_EVENT_CATEGORY_ADMIN',
  deleteEventCategoryAdmin: 'post event-category-destroy API_URN_DELETE_EVENT_CATEGORY_ADMIN',
  getEventListAdmin: 'get event-table-data API_URN_GET_EVENT_LIST_ADMIN',
  getEventExportExcelAdmin: 'get event-export-Excel API_URN_GET_EVENT_EXPORT_EXCEL_ADMIN',
  getEventImportExcelAdmin: 'post event-import-event-excel API_URN_GET_EVENT_IMPORT_EXCEL_ADMIN',
  addEventAdmin: 'post event-store API_URN_ADD_EVENT_ADMIN',
  viewEventAdmin: 'get event-show API_URN_VIEW_EVENT_ADMIN',
  specialEventTableDataAdmin: 'get special-event-table-data API_URN_SPECIAL_EVENT_TABLE_DATA_ADMIN',
  specialEventViewAdmin: 'get special-event-view API_URN_VIEW_SPECIAL_EVENT_ADMIN',
  specialEventStatusUpdateAdmin: 'post event-change-status API_URN_SPECIAL_EVENT_STATUS_UPDATE_ADMIN',
  specialRemarkUpdateAdmin:
    'post special-event-remark-update API_URN_STUDENT_WISE_LIST_EVENT_REMARK_UPDATE_ADMIN',
  specialEventDeleteAdmin: 'post special-event-row-delete API_URN_VIEW_SPECIAL_EVENT_DELETE_ADMIN',
  studentWiseEventTableDataAdmin:
    'get student-wise-event-table-data API_URN_STUDENT_WISE_EVENT_TABLE_DATA_ADMIN',
  studentWiseEventViewAdmin: 'get student-wise-event-view API_URN_VIEW_STUDENT_WISE_EVENT_ADMIN',
  editEventAdmin: 'get event-edit API_URN_EDIT_EVENT_ADMIN',
  updateEventAdmin: 'post event-update API_URN_UPDATE_EVENT_ADMIN',
  deleteEventAdmin: 'post event-destroy API_URN_DELETE_EVENT_ADMIN',
  getEventCalendarAdmin: 'get event-calendar API_URN_GET_EVENT_CALENDAR_ADMIN',
  getEventParent: 'get student/event API_URN_GET_EVENT_PARENT',
  getEventListParent: 'get student/event-table-data API_URN_GET_EVENT_LIST_PARENT',
  getEventDetailParent: 'get student/event-details API_URN_GET_EVENT_DETAILS_PARENT',
} satisfies Endpoints
