import type { Endpoints } from '../endpoint'

export const Seo = {
  seoStore: 'post seo-store API_SEO_STORE',
  seoShow: 'get seo-show API_SEO_SHOW',
  getPageSeo: 'get /app/get-page-seo API_GET_PAGE_SEO',
} satisfies Endpoints
