import type { Endpoints } from '../endpoint'

export const MobileSlider = {
  addMobileSlider: 'post mobile-slider-store API_URN_ADD_MOBILE_SLIDER',
  editMobileSlider: 'get mobile-slider-edit API_URN_EDIT_MOBILE_SLIDER',
  updateMobileSlider: 'post mobile-slider-update API_URN_UPDATE_MOBILE_SLIDER',
  deleteMobileSlider: 'post mobile-slider-destroy API_URN_DESTROY_MOBILE_SLIDER',
  mobileSliderList: 'get mobile-slider-table-data API_URN_TABLE_DATA_MOBILE_SLIDER',
} satisfies Endpoints
