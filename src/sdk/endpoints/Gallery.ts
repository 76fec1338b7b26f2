import type { Endpoints } from '../endpoint'

export const Gallery = {
  getGalleryImageAdmin: 'get get-gallery-image API_URN_GET_IMAGE_ADMIN',
  addGalleryImageAdmin: 'post gallery-image-upload API_URN_ADD_IMAGE_ADMIN',
  updateGalleryImageAdmin: 'post update-gallery-image-status API_URN_UPDATE_IMAGE_ADMIN',
  deleteGalleryImageAdmin: 'post delete-gallery-image API_URN_DELETE_IMAGE_ADMIN',
  getAlbumListAdmin: 'get gallery-table-data API_URN_GET_ALBUM_LIST_ADMIN',
  addAlbumAdmin: 'post gallery-store API_URN_ADD_ALBUM_ADMIN',
  editAlbumAdmin: 'get gallery-edit API_URN_EDIT_ALBUM_ADMIN',
  updateAlbumAdmin: 'post gallery-update API_URN_UPDATE_ALBUM_ADMIN',
  deleteAlbumAdmin: 'post gallery-destroy API_URN_DELETE_ALBUM_ADMIN',
  getGalleryImageListParent: 'get student/gallery-list API_URN_GET_IMAGE_LIST_PARENT',
  getGalleryImageDetailsParent: 'get student/gallery-details API_URN_GET_IMAGE_DETAILS_PARENT',
} satisfies Endpoints
