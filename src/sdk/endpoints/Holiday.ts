import type { Endpoints } from '../endpoint'

export const Holiday = {
  getHolidayCalendarListAdmin: 'get holiday-calendar-table-data API_URN_GET_HOLIDAY_CALENDAR_LIST_ADMIN',
  addHolidayCalendarAdmin: 'post holiday-calendar-store API_URN_ADD_HOLIDAY_CALENDAR_ADMIN',
  editHolidayCalendarAdmin: 'get holiday-calendar-edit API_URN_EDIT_HOLIDAY_CALENDAR_ADMIN',
  updateHolidayCalendarAdmin: 'post holiday-calendar-update API_URN_UPDATE_HOLIDAY_CALENDAR_ADMIN',
  bulkupdateHolidayCalendarAdmin:
    'post holiday-calendar-franchise-bulk-store API_URN_POST_HOLIDAY_CALENDAR_BULK_UPDATE_ADMIN',
  deleteHolidayCalendarAdmin: 'post holiday-calendar-destroy API_URN_DELETE_HOLIDAY_CALENDAR_ADMIN',
  getCalendarAdmin: 'get holiday-calendar-data API_URN_GET_CALENDAR_ADMIN',
  getHolidayCalendarParent: 'get student/holiday-calendar/list API_URN_GET_HOLIDAY_CALENDAR_PARENT',
  holidayImportCsvAdmin: 'post holiday-calendar-import API_URN_IMPORT_HOLIDAY_ADMIN',
  holidayCalendarDropdown: 'get holiday-calendar-dropdown API_URN_HOLIDAY_CALENDAR_DROPDOWN',
  holidayCalendarFranchiseTableDataAdmin:
    'get holiday-calendar-franchise-table-data API_URN_FRANCHISE_HOLIDAY_CALENDAR_TABLE_DATA_ADMIN',
  holidayCalendarMergeGetAdmin:
    'get merge-holiday-calendar-show API_URN_GET_MERGE_HOLIDAY_CALENDAR_LIST_ADMIN',
  holidayCalendarMergeUpdateAdmin:
    'post merge-holiday-calendar-update API_URN_UPDATE_MERGE_HOLIDAY_CALENDAR_ADMIN',
} satisfies Endpoints
