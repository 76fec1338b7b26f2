import type { Endpoints } from '../endpoint'

export const SchoolWebsite = {
  schoolWebsiteSliderStatusAdmin:
    'post school-webiste-slider-status API_URN_SCHOOL_WEBSITE_SLIDER_STATUS_ADMIN',
  schoolWebsiteSliderTableDataAdmin:
    'get school-website-slider-table-data API_URN_SCHOOL_WEBSITE_SLIDER_TABLE_DATA_ADMIN',
  schoolWebsiteOurProgramStatusAdmin:
    'post school-webiste-ourprogram-status API_URN_SCHOOL_WEBSITE_OUR_PROGRAM_STATUS_ADMIN',
  schoolWebsiteOurProgramTableDataAdmin:
    'get school-website-ourprogram-table-data API_URN_SCHOOL_WEBSITE_OUR_PROGRAM_TABLE_DATA_ADMIN',
  schoolWebsiteOfferStatusAdmin: 'post school-webiste-offer-status API_URN_SCHOOL_WEBSITE_OFFER_STATUS_ADMIN',
  schoolWebsiteOfferTableDataAdmin:
    'get school-website-offer-table-data API_URN_SCHOOL_WEBSITE_OFFER_TABLE_DATA_ADMIN',
  schoolWebsiteAboutContentAddAdmin:
    'post school-webiste-aboutcontent-add API_URN_SCHOOL_WEBSITE_ABOUT_CONTENT_ADD_ADMIN',
  schoolWebsiteAboutContentShowAdmin:
    'get school-website-aboutcontent-show API_URN_SCHOOL_WEBSITE_ABOUT_CONTENT_SHOW_ADMIN',
} satisfies Endpoints
