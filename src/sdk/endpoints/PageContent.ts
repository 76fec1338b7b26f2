import type { Endpoints } from '../endpoint'

export const PageContent = {
  addHomeContent: 'post home-content-store API_URN_ADD_HOME_CONTENT',
  getHomeContent: 'get home-content-show API_URN_GET_HOME_CONTENT',
  addAboutusContent: 'post aboutus-content-store API_URN_ADD_ABOUTUS_CONTENT',
  getAboutusContent: 'get aboutus-content-show API_URN_GET_ABOUTUS_CONTENT',
  addOurProgramContent: 'post program-content-store API_URN_ADD_OUR_PROGRAM_CONTENT',
  getOurProgramContent: 'get program-content-show API_URN_GET_OUR_PROGRAM_CONTENT',
  getPageContent: 'get /app/get-page-content API_URN_GET_PAGE_CONTENT',
} satisfies Endpoints
