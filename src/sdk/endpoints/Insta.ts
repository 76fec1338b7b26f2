import type { Endpoints } from '../endpoint'

export const Insta = {
  getInstaCategoryListAdmin: 'get insta-category-table-data API_URN_GET_INSTA_CATEGORY_LIST_ADMIN',
  addInstaCategoryAdmin: 'post insta-category-store API_URN_ADD_INSTA_CATEGORY_ADMIN',
  editInstaCategoryAdmin: 'get insta-category-edit API_URN_EDIT_INSTA_CATEGORY_ADMIN',
  updateInstaCategoryAdmin: 'post insta-category-update API_URN_UPDATE_INSTA_CATEGORY_ADMIN',
  deleteInstaCategoryAdmin: 'post insta-category-destroy API_URN_DELETE_INSTA_CATEGORY_ADMIN',
  getInstaAlertListAdmin: 'get insta-alert-table-data API_URN_GET_INSTA_ALERT_LIST_ADMIN',
  addInstaAlertAdmin: 'post insta-alert-store API_URN_ADD_INSTA_ALERT_ADMIN',
  editInstaAlertAdmin: 'get insta-alert-edit API_URN_EDIT_INSTA_ALERT_ADMIN',
  viewInstaAlertAdmin: 'get insta-alert-show API_URN_VIEW_INSTA_ALERT_ADMIN',
  updateInstaAlertAdmin: 'post insta-alert-update API_URN_UPDATE_INSTA_ALERT_ADMIN',
  deleteInstaAlertAdmin: 'post insta-alert-destroy API_URN_DELETE_INSTA_ALERT_ADMIN',
  getInstaAlertListParent: 'get student/insta-alert/list API_URN_GET_INSTA_ALERT_LIST_PARENT',
} satisfies Endpoints
