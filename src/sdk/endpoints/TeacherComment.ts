/*
 * Describes the calls for teacher comments: listing, writing and replying, ending a chat, marking
 * as read, and the settings. An entry is one text of three words split by spaces: the HTTP method,
 * the path and an upper-case name. Keys ending in Parent have paths under student/ or parent/,
 * while those ending in Admin have no such prefix.
 */
import type { Endpoints } from '../endpoint'

/**
 * The satisfies check holds the texts to the shape of Endpoints without widening the object, so a
 * misspelt key is still caught where it is used.
 */
export const TeacherComment = {
  getTeacherCommentListAdmin: 'get teacher-comment-table-data API_URN_GET_TEACHER_COMMENT_LIST',
  deleteTeacherCommentAdmin: 'post teacher-comment-destroy API_URN_DELETE_TEACHER_COMMENT',
  addTeacherCommentAdmin: 'post teacher-comment-store API_URN_ADD_TEACHER_COMMENT',
  detailTeacherCommentAdmin: 'get teacher-comment-show API_URN_DETAIL_TEACHER_COMMENT',
  replyTeacherCommentAdmin: 'post teacher-comment-reply API_URN_REPLY_TEACHER_COMMENT',
  getTeacherCommentListParent: 'get student/teacher-comment/list API_URN_GET_TEACHER_COMMENT_LIST_PARENT',
  getTeacherCommentDetailParent:
    'get student/teacher-comment/detail API_URN_GET_TEACHER_COMMENT_DETAIL_PARENT',
  TeacherCommentReplyParent: 'post student/teacher-comment/add API_URN_TEACHER_COMMENT_REPLY_PARENT',
  teacherCommentChatEndAdmin: 'post teacher-comment-chat-end API_URN_TEACHER_COMMENT_CHAT_END_ADMIN',
  teacherCommentReadStatusAdmin: 'post teacher-comment-read-status API_URN_TEACHER_COMMENT_READ_STATUS_ADMIN',
  teacherCommentSettingsStoreAdmin:
    'post teacher-comment-setting-store API_URN_TEACHER_COMMENT_SETTING_STORE_ADMIN',
  teacherCommentSettingsEditAdmin:
    'get teacher-comment-setting-edit API_URN_TEACHER_COMMENT_SETTING_EDIT_ADMIN',
  classTeacherDropdownParent: 'get parent/class-teacher-dropdown API_URN_CLASS_TEACHER_DROPDOWN_PARENT',
  classTeacherCommentStoreParent:
    'post parent/teacher-comment-store API_URN_CLASS_TEACHER_COMMENT_STORE_PARENT',
} satisfies Endpoints
