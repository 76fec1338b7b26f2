import type { Endpoints } from '../endpoint'

export const ReportCenter = {
  getReportCenterListAdmin: 'get school/download-center-table-data API_URN_GET_REPORT_CENTER_LIST_ADMIN',
  deleteReportCenterListAdmin:
    'post school/download-center-delete API_URN_GET_REPORT_CENTER_LIST_ADMIN_DELETE',
  generateReportCenterAdmin:
    'post school/download-center-add API_URN_GET_REPORT_CENTER_GENERATE_REPORT_ADMIN',
  getReportCenterDropdownAdmin:
    'get school/download-center-module-dropdown API_URN_GET_REPORT_CENTER_ADMIN_REPORT_DROPDOWN',
  getReportCenterReportDetailAdmin:
    'get school/download-center-module-detail API_URN_GET_REPORT_CENTER_ADMIN_REPORT_DETAIL',
  getReportCenterListFranchise:
    'get franchise/download-center-table-data API_URN_GET_REPORT_CENTER_LIST_FRANCHISE',
  deleteReportCenterListFranchise:
    'post franchise/download-center-delete API_URN_GET_REPORT_CENTER_LIST_FRANCHISE_DELETE',
  generateReportCenterFranchise:
    'post franchise/download-center-add API_URN_GET_REPORT_CENTER_GENERATE_REPORT_FRANCHISE',
  getReportCenterDropdownFranchise:
    'get franchise/download-center-module-dropdown API_URN_GET_REPORT_CENTER_FRANCHISE_REPORT_DROPDOWN',
  getReportCenterReportDetailFranchise:
    'get franchise/download-center-module-detail API_URN_GET_REPORT_CENTER_FRANCHISE_REPORT_DETAIL',
} satisfies Endpoints
