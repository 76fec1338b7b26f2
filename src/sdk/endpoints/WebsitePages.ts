/*
 * Describes the calls that store, edit, update and list website pages, each as method, path and
 * upper-case name.
 */
import type { Endpoints } from '../endpoint'

export const WebsitePages = {
  websitePageStore: 'post website-page-store API_URN_WEBSITE_PAGE_STORE',
  websitePageEdit: 'get website-page-edit API_URN_WEBSITE_PAGE_EDIT',
  websitePageUpdate: 'post website-page-update API_URN_WEBSITE_PAGE_UPDATE',
  websitePageTableData: 'get website-page-table-data API_URN_WEBSITE_PAGE_TABLE_DATA',
} satisfies Endpoints
