import type { Endpoints } from '../endpoint'

export const Communication = {
  staffCommunicationTableData: 'get staff/communication-table-data API_URN_STAFF_COMMUNICATION_TABLE_DATA',
  communicationTableDataAdmin: 'get communication-table-data API_URN_COMMUNICATION_TABLE_DATA_ADMIN',
  communicationShow: 'get communication-show API_URN_COMMUNICATION_SHOW',
  communicationTableDataParent: 'get parent/communication-table-data API_URN_COMMUNICATION_TABLE_DATA_PARENT',
  communicationShowParent: 'get parent/communication-show API_URN_COMMUNICATION_SHOW_PARENT',
  communicationCategoryList: 'get communication-category-list API_URN_COMMUNICATION_CATEGORY_LIST',
  communicationSubCategoryList: 'get communication-sub-category-list API_URN_COMMUNICATION_SUB_CATEGORY_LIST',
  communicationGetCategoryFolder:
    'get communication-category-folder API_URN_COMMUNICATION_GET_CATEGORY_FOLDER',
} satisfies Endpoints
