import type { Endpoints } from '../endpoint'

export const Feedback = {
  getFeedbackListAdmin: 'get feedback-table-data API_URN_GET_FEEDBACK_LIST_ADMIN',
  getFeedbackDetailAdmin: 'get feedback-detail API_URN_GET_FEEDBACK_DETAIL_ADMIN',
  deleteFeedbackAdmin: 'post feedback-destroy API_URN_DELETE_FEEDBACK_ADMIN',
  replyFeedbackAdmin: 'post feedback-reply API_URN_REPLY_FEEDBACK_ADMIN',
  getFeedbackListParent: 'get student/feedback/list API_URN_GET_FEEDBACK_LIST_PARENT',
  getFeedbackDetailParent: 'get student/feedback/detail API_URN_GET_FEEDBACK_DETAIL_PARENT',
  addFeedbackParent: 'post student/feedback/add API_URN_ADD_FEEDBACK_PARENT',
  addFeedbackCategory: 'post feedback-category-add API_URN_FEEDBACK_CATEGORY_ADD',
  updateFeedbackCategory: 'post feedback-category-update API_URN_FEEDBACK_CATEGORY_UPDATE',
  getFeedbackCategoryDetail: 'get feedback-category-detail API_URN_GET_FEEDBACK_CATEGORY_DETAIL_ADMIN',
  getFeedbackCategoryDropdown: 'get feedback-category-dropdown API_URN_REPLY_FEEDBACK_CATEGORY_DROPDOWN',
  getFeedbackCategoryList: 'get feedback-category-table-data API_URN_GET_FEEDBACK_CATEGORY_LIST_ADMIN',
  getFeedbackCategorySettingsDetails: 'get feedback-settings-get API_URN_FEEDBACK_SETTINGS_DETAILS',
  feedbackCategorySettingsStore: 'post feedback-settings-store API_URN_FEEDBACK_SETTINGS_STORE',
  feedbackCategoryDestroy: 'post feedback-category-delete API_URN_FEEDBACK_CATEGORY_DESTROY',
  feedbackCategoryStatusUpdate:
    'post feedback-category-change-status API_URN_FEEDBACK_CATEGORY_STATUS_UPDATE',
} satisfies Endpoints
