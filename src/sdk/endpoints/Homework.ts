import type { Endpoints } from '../endpoint'

export const Homework = {
  getHomeworkListAdmin: 'get homework-table-data API_URN_GET_HOMEWORK_LIST_ADMIN',
  addHomeworkAdmin: 'post homework-store API_URN_ADD_HOMEWORK_ADMIN',
  editHomeworkAdmin: 'get homework-edit API_URN_EDIT_HOMEWORK_ADMIN',
  updateHomeworkAdmin: 'post homework-update API_URN_UPDATE_HOMEWORK_ADMIN',
  deleteHomeworkAdmin: 'post homework-destroy API_URN_DELETE_HOMEWORK_ADMIN',
  deleteStudentHomeworkAdmin: 'post homework-delete-student API_URN_DELETE_STUDENT_HOMEWORK_ADMIN',
  deleteHomeworkVerificationAdmin: 'post homework-delete-verified API_URN_DELETE_HOMEWORK_VERIFIED_ADMIN',
  verifyHomeworkAdmin: 'post homework-verify API_URN_VERIFY_HOMEWORK_ADMIN',
  getHomeworkDetailAdmin: 'get homework-show API_URN_DETAIL_HOMEWORK_LIST_ADMIN',
  getHomeworkListParent: 'get student/homework/list API_URN_GET_HOMEWORK_LIST_PARENT',
  getHomeworkDetailParent: 'get student/homework/detail API_URN_GET_HOMEWORK_DETAIL_PARENT',
  submitHomeworkParent: 'post student/homework/submit API_URN_SUBMIT_HOMEWORK_PARENT',
  updateSeenHomeworkParent: 'post student/homework/update-log API_URN_UPDATE_SEEN_UNSEEN_PARENT',
} satisfies Endpoints
