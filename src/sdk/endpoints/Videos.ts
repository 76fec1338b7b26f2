/*
 * Describes the calls that manage videos for admins, and one under student/ that lists them for
 * parents. An entry reads as method, path and upper-case name.
 */
import type { Endpoints } from '../endpoint'

export const Videos = {
  getVideoListAdmin: 'get videos-table-data API_URN_GET_VIDEOS_LIST_ADMIN',
  addVideoAdmin: 'post videos-store API_URN_ADD_VIDEOS_ADMIN',
  editVideoAdmin: 'get videos-edit API_URN_EDIT_VIDEOS_ADMIN',
  viewVideoAdmin: 'get videos-show API_URN_VIEW_VIDEOS_ADMIN',
  updateVideoAdmin: 'post videos-update API_URN_UPDATE_VIDEOS_ADMIN',
  deleteVideoAdmin: 'post videos-destroy API_URN_DELETE_VIDEOS_ADMIN',
  getVideoListParent: 'get student/videos-list API_URN_GET_VIDEOS_LIST_PARENT',
} satisfies Endpoints
