import type { Endpoints } from '../endpoint'

export const Public = () =>
  ({
    getAppDataAdmin: 'get get-app-data API_URN_PUBLIC_GET_APP_DATA_ADMIN',
    getAppNewsAdmin: 'get app/get-news API_URN_PUBLIC_GET_APP_NEWS_ADMIN',
    getAppAlbumsAdmin: 'get app/get-albums API_URN_PUBLIC_GET_APP_ALBUMS_ADMIN',
    getAboutusSectionAdmin: 'get app/get-about-us-section API_URN_PUBLIC_GET_ABOUT_US_SECTION_ADMIN',
    getTestimonialAdmin: 'get app/get-testimonials API_URN_PUBLIC_GET_TESTIMONIAL_ADMIN',
    getSliderAdmin: 'get app/get-slider API_URN_PUBLIC_GET_SLIDER_ADMIN',
    getProgramsAdmin: 'get app/get-our-programs API_URN_PUBLIC_GET_OUR_PROGRAMS_ADMIN',
    getContactusFormAdmin: 'post app/contactus-form API_URN_PUBLIC_CONTACTUS_FORM_ADMIN',
    getEnrollFormAdmin: 'post app/enrol-form API_URN_PUBLIC_ENROLL_FORM_ADMIN',
    getNewsDetailAdmin: 'get app/get-news-detail API_URN_GET_NEWS_DETAIL_ADMIN',
    getOurProgramDetailAdmin: 'get app/get-our-programs-detail API_URN_GET_OUR_PROGRAM_DETAIL_ADMIN',
    getEventAdmin: 'get app/get-event API_URN_GET_EVENT_ADMIN',
    getEventDetailAdmin: 'get app/get-event-detail API_URN_GET_EVENT_DETAIL_ADMIN',
    appSchoolSearch: 'get app/school-search API_URN_APP_SCHOOL_SEARCH',
    appUpdateInfo: 'post app/update-info API_URN_APP_UPDATE_INFO',
    appSchoolList: 'get app/school-list API_URN_GET_SCHOOL_LIST_ADMIN',
    appSchoolDetail: 'get app/school-detail API_URN_GET_SCHOOL_DETAIL_ADMIN',
    websiteTcSchool: 'get website-tc-school API_URN_WEBSITE_TC_SCHOOL',
    websiteTcAcademicYear: 'get website-tc-academic-year API_URN_WEBSITE_TC_ACADEMIC_YEAR',
    websiteTcClass: 'get website-tc-class API_URN_WEBSITE_TC_CLASS',
    websiteTcSection: 'get website-tc-section API_URN_WEBSITE_TC_SECTION',
    websiteTcStudent: 'get website-tc-student API_URN_WEBSITE_TC_STUDENT',
    websiteTcDetail: 'get website-tc-detail API_URN_WEBSITE_TC_DETAIL',
    getPageWebsite: 'get page API_URN_GET_PAGE_WEBSITE',
  }) satisfies Endpoints
