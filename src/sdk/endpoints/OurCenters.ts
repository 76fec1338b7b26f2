import type { Endpoints } from '../endpoint'

export const OurCenters = {
  ourCentersStateDropdown: 'get our-centers-state-dropdown API_URN_OUR_CENTERS_STATE_DROPDOWN',
  ourCentersCityDropdown: 'get our-centers-city-dropdown API_URN_OUR_CENTERS_CITY_DROPDOWN',
  ourCentersSchoolDropdown: 'get our-centers-school-dropdown API_URN_OUR_CENTERS_SCHOOL_DROPDOWN',
  ourCentersSchoolDetails: 'get our-centers-school-details API_URN_OUR_CENTERS_SCHOOL_DETAILS',
  franchiseSchooldropdownStateCity: 'get school-dropdown API_URN_OUR_CENTERS_SCHOOL_STATE_CITY_DETAILS',
} satisfies Endpoints
