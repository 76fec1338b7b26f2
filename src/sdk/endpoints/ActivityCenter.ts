import type { Endpoints } from '../endpoint'

export const ActivityCenter = {
  addActivityCenter: 'post activity-center-add API_URN_ADD_ACTIVITY_CENTER',
  editActivityCenter: 'get activity-center-edit API_URN_EDIT_ACTIVITY_CENTER',
  viewActivityCenter: 'get activity-center-view API_URN_VIEW_ACTIVITY_CENTER',
  updateActivityCenter: 'post activity-center-update API_URN_UPDATE_ACTIVITY_CENTER',
  deleteActivityCenter: 'post activity-center-destroy API_URN_DELETE_ACTIVITY_CENTER',
  getActivityCenterList: 'get activity-center-list API_URN_GET_ACTIVITY_CENTER_LIST',
  getActivityCenterDropdownList: 'get activity-center-dropdown API_URN_GET_ACTIVITY_CENTER_DROPDOWN_LIST',
  activityCenterAddAllocateStudent:
    'post activity-student-assign-add API_URN__ACTIVITY_CENTER_ALLOCATE_STUDENT',
  activityCenterDeallocateStudent:
    'post activity-student-assign-delete API_URN__ACTIVITY_CENTER_DEALLOCATE_STUDENT',
  activityCenterAllocateStudentList:
    'get activity-student-allocate-list API_URN__ACTIVITY_CENTER_ALLOCATE_STUDENT_LIST',
  activityCenterDeallocateStudentList:
    'get activity-student-deallocate-list API_URN__ACTIVITY_CENTER_DEALLOCATE_STUDENT_LIST',
  activityCenterStudentAttendanceList:
    'get activity-student-attendance-list API_URN__ACTIVITY_CENTER_STUDENT_ATTENDANCE_LIST',
  activityCenterStudentAttendanceMark:
    'post activity-student-attendance-store API_URN__ACTIVITY_CENTER_STUDENT_ATTENDANCE_MARK',
} satisfies Endpoints
