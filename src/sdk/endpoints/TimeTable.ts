/*
 * Describes the calls for time tables and for the templates kept beside them, each as method, path
 * and upper-case name. Both groups can be stored, edited, updated, deleted and listed through
 * separate paths, so a change to one group's entries leaves the other's alone. Calendar data has
 * one entry for admins and one under staff/.
 */
import type { Endpoints } from '../endpoint'

/**
 * The two entries under student/ differ in the ending -mobile, though both keys speak of Admin.
 * Take care with timeTableTableDataAdmin and timeTableDataAdmin, whose names are close but whose
 * paths are not.
 */
export const TimeTable = {
  timeTableStoreAdmin: 'post time-table-store API_URN_TIME_TABLE_STORE_ADMIN',
  timeTableTableDataAdmin: 'get time-table-table-data API_URN_TIME_TABLE_TABLE_DATA_ADMIN',
  timeTableShowAdmin: 'get time-table-show API_URN_TIME_TABLE_SHOW_ADMIN',
  timeTableEditAdmin: 'get time-table-edit API_URN_TIME_TABLE_EDIT_ADMIN',
  timeTableUpdateAdmin: 'post time-table-update API_URN_TIME_TABLE_UPDATE_ADMIN',
  timeTableDeleteAdmin: 'post time-table-destroy API_URN_TIME_TABLE_DESTROY_ADMIN',
  timeTableDataAdmin: 'get student/time-table-data API_URN_TIME_TABLE_DATA_ADMIN',
  timeTableDataAdminMobile: 'get student/time-table-data-mobile API_URN_TIME_TABLE_DATA_ADMIN_MOB',
  timeTableTemplateById: 'get time-table-template-by-id API_URN_TIME_TABLE_TEMPLATE_BY_ID',
  timeTableTemplateStoreAdmin: 'post time-table-template-store API_URN_TIME_TABLE_TEMPLATE_STORE_ADMIN',
  timeTableTemplateEditAdmin: 'get time-table-template-edit API_URN_TIME_TABLE_TEMPLATE_EDIT_ADMIN',
  timeTableTemplateUpdateAdmin: 'post time-table-template-update API_URN_TIME_TABLE_TEMPLATE_UPDATE_ADMIN',
  timeTableTemplateDeleteAdmin: 'post time-table-template-destroy API_URN_TIME_TABLE_TEMPLATE_DESTROY_ADMIN',
  timeTableTemplateTableDataAdmin:
    'get time-table-template-table-data API_URN_TIME_TABLE_TEMPLATE_TABLE_DATA_ADMIN',
  timeTableTemplateDropdownAdmin:
    'get time-table-template-drop-down API_URN_TIME_TABLE_TEMPLATE_DROPDOWN_ADMIN',
  timeTableCalendarDataAdmin: 'get time-table-calendar-data API_URN_TIME_TABLE_CALENDAR_DATA_ADMIN',
  timeTableCalendarDataStaff: 'get staff/time-table-calendar-data API_URN_TIME_TABLE_CALENDAR_DATA_STAFF',
} satisfies Endpoints
