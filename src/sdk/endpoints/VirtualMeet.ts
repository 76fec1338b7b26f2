/*
 * Describes the calls for virtual meetings, each as method, path and upper-case name. Admins get
 * the full set of changes under meeting-, while parents only read: a current list, an archived
 * list and a single meeting, all under student/meeting/.
 */
import type { Endpoints } from '../endpoint'

export const VirtualMeet = {
  getVirtualMeetListAdmin: 'get meeting-table-data API_URN_GET_VIRTUAL_MEET_LIST_ADMIN',
  getArchivedVirtualMeetListParent:
    'get student/meeting/list/archieved API_URN_GET_ARCHIVED_VIRTUAL_MEET_LIST_PARENT',
  addVirtualMeetAdmin: 'post meeting-store API_URN_ADD_VIRTUAL_MEET_ADMIN',
  editVirtualMeetAdmin: 'get meeting-edit API_URN_EDIT_VIRTUAL_MEET_ADMIN',
  viewVirtualMeetAdmin: 'get meeting-show API_URN_VIEW_VIRTUAL_MEET_ADMIN',
  updateVirtualMeetAdmin: 'post meeting-update API_URN_UPDATE_VIRTUAL_MEET_ADMIN',
  deleteVirtualMeetAdmin: 'post meeting-destroy API_URN_DELETE_VIRTUAL_MEET_ADMIN',
  getVirtualMeetListParent: 'get student/meeting/list API_URN_GET_VIRTUAL_MEET_LIST_PARENT',
  virtualMeetingShowParent: 'get student/meeting/show API_URN_VIRTUAL_MEETING_SHOW_PARENT',
} satisfies Endpoints
